import type { ReactNode } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { FullWindowOverlay } from 'react-native-screens'

interface WindowOverlayProps {
  /** Nothing below can be reached, by screen readers either. */
  isModal?: boolean
  children: ReactNode
}

/** A layer above the app's screens; on iOS above its modals and sheets too. */
export function WindowOverlay({ isModal = false, children }: WindowOverlayProps) {
  const layer = (
    <GestureHandlerRootView style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </GestureHandlerRootView>
  )
  if (Platform.OS !== 'ios') return layer
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{layer}</FullWindowOverlay>
}

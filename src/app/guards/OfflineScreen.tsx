/*
 * Covers the app with the offline message and a button that calls onCheck. OfflineScreen supplies
 * the content, while TopLayer puts it above everything else in the way each platform needs.
 */
import { type PropsWithChildren, useLayoutEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { Keyboard, Modal, Platform, StyleSheet, View } from 'react-native'

import { WindowOverlay } from '@ui/platform/WindowOverlay'

import { GuardLayout } from './GuardLayout'

export function OfflineScreen({ onCheck }: { onCheck: () => void }) {
  const { t } = useTranslation()

  // A field in the app below may still have the focus when the connection goes, and its keyboard
  // would cover part of this screen.
  useLayoutEffect(() => Keyboard.dismiss(), [])

  return (
    <TopLayer>
      <GuardLayout
        header={t('You are offline')}
        subheader={t('In order to use the app enable data on your device or connect to a WiFi.')}
        detailText={t('After doing so wait a while until the app detects you are online.')}
        primaryButtonLabel={t('Check manually')}
        primaryButtonOnPressAction={onCheck}
      />
    </TopLayer>
  )
}

/** Above open sheets too, and out of the reach of Android's back button. */
function TopLayer({ children }: PropsWithChildren) {
  // The modal is closed only by unmounting it: a request to close is answered with nothing.
  if (Platform.OS === 'android') {
    return (
      <Modal statusBarTranslucent navigationBarTranslucent onRequestClose={() => undefined}>
        {children}
      </Modal>
    )
  }
  return (
    <WindowOverlay isModal>
      <View style={styles.layer}>{children}</View>
    </WindowOverlay>
  )
}

/**
 * The layer fills the overlay and takes touches itself, so that they don't fall through to the
 * app.
 */
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'auto' } })

import type { ReactNode } from 'react'
import { Platform, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'

export interface ActivatableViewProps {
  /** Said anew when it changes. */
  'aria-label': string
  onActivate: () => void
  onLayout?: ViewProps['onLayout']
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Fingers draw or drag in it; a screen reader's double tap, or the Space key, activates it. */
export function ActivatableView({ onActivate, ...props }: ActivatableViewProps) {
  return (
    <View
      accessible
      role="button"
      aria-live="polite"
      // Android has the action, an iPhone the tap: there VoiceOver would offer the action beside it, by this name.
      accessibilityActions={Platform.OS === 'android' ? ACTIONS : undefined}
      onAccessibilityAction={onActivate}
      onAccessibilityTap={onActivate}
      {...props}
    />
  )
}

const ACTIONS = [{ name: 'activate' }]

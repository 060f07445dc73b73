import type { Insets, ViewProps } from 'react-native'

/** What a pressable takes over, on phones and in a browser. */
export type TouchArea = {
  onLayout?: ViewProps['onLayout']
  hitSlop?: Insets
  dataSet?: Record<string, string>
}

import type { ReactNode } from 'react'
import type { Insets, ViewProps } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

// What the phone's half and the browser's half have in common.

export interface Keyboard {
  /** What the soft keyboard covers of the window's lower end, frame by frame; 0 while it is hidden. */
  keyboardHeight: Readonly<SharedValue<number>>
  /** The window's height as if no keyboard were there. */
  windowHeight: number
}

/** What a pressable takes over, on phones and in a browser. */
export type TouchArea = {
  onLayout?: ViewProps['onLayout']
  hitSlop?: Insets
  dataSet?: Record<string, string>
}

export interface VideoEvents {
  onEnd: () => void
}

export interface Video {
  /** Fills its container and has controls of its own. */
  view: ReactNode
  /** False while it waits for data. */
  isPlaying: boolean
  hasFailed: boolean
  /** In seconds. */
  getCurrentTime: () => number
  retry: () => void
}

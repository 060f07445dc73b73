import type { SharedValue } from 'react-native-reanimated'

export interface Keyboard {
  /** What the soft keyboard covers of the window's lower end, frame by frame; 0 while it is hidden. */
  keyboardHeight: Readonly<SharedValue<number>>
  /** The window's height as if no keyboard were there. */
  windowHeight: number
}

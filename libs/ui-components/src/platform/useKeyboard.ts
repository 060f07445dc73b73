import { useWindowDimensions } from 'react-native'
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller'
import { useDerivedValue } from 'react-native-reanimated'

import type { Keyboard } from './types'

export const useKeyboard = (): Keyboard => {
  const { height } = useReanimatedKeyboardAnimation()
  const { height: windowHeight } = useWindowDimensions()
  // The library counts the keyboard's height downwards: -300 is a keyboard 300 high.
  const keyboardHeight = useDerivedValue(() => -height.get())

  return { keyboardHeight, windowHeight }
}

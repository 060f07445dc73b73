export type KeyboardBehavior = 'padding' | 'height' | 'position'

interface Frame {
  y: number
  height: number
}

interface KeyboardLiftInput {
  keyboardHeight: number
  windowHeight: number
  keyboardVerticalOffset: number
  /** The view's frame in its parent; absent before the first layout. */
  frame: Frame | undefined
}

/** How far a view's content has to rise to stay clear of the keyboard. */
export const getKeyboardLift = ({
  keyboardHeight,
  windowHeight,
  keyboardVerticalOffset,
  frame,
}: KeyboardLiftInput) => {
  'worklet'
  if (!frame) return 0
  const overlap = frame.y + frame.height - (windowHeight - keyboardHeight)
  return Math.max(overlap - keyboardVerticalOffset, keyboardHeight - keyboardVerticalOffset, 0)
}

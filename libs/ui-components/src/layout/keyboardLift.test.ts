/*
 * Runs `getKeyboardLift` through a table of layouts, from an unmeasured view to a tab bar higher
 * than the keyboard.
 */
import { getKeyboardLift } from './keyboardLift'

/**
 * The view fills the window exactly, so without an offset the lift equals the keyboard's height.
 */
const phone = { windowHeight: 800, keyboardVerticalOffset: 0, frame: { y: 0, height: 800 } }

// The view below the window overlaps by 100 + 800 - (800 - 300) = 400. The one ending at 100
// overlaps by -400, so the keyboard's 300 wins.
it.each([
  ['before the first layout', { ...phone, frame: undefined, keyboardHeight: 300 }, 0],
  ['with the keyboard hidden', { ...phone, keyboardHeight: 0 }, 0],
  ['with the keyboard up', { ...phone, keyboardHeight: 300 }, 300],
  [
    'above the safe area that the keyboard covers first',
    { ...phone, keyboardHeight: 300, keyboardVerticalOffset: 34 },
    266,
  ],
  [
    'for a view that ends above the keyboard',
    { ...phone, keyboardHeight: 300, frame: { y: 0, height: 100 } },
    300,
  ],
  [
    'for a view that reaches below the window',
    { ...phone, keyboardHeight: 300, frame: { y: 100, height: 800 } },
    400,
  ],
  [
    'under a tab bar higher than the keyboard',
    { ...phone, keyboardHeight: 40, keyboardVerticalOffset: 80 },
    0,
  ],
])('content rises %s', (_, input, lift) => expect(getKeyboardLift(input)).toBe(lift))

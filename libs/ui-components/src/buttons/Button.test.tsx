/*
 * Checks the button at two levels: the colours straight from getButtonLook, then the rendered
 * button for blocked presses and for a label that gives way on narrow screens.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Dimensions } from 'react-native'

import { COLORS } from '@ui/theme/colors'

import { Button } from './Button'
import { getButtonLook } from './buttonLooks'

// The last two columns are the expected text colour and background; undefined stands for a look
// without a background colour.
it.each([
  ['filled', 'primary', false, COLORS.white, COLORS.primary[500]],
  ['filled', 'primary', true, COLORS.secondary[400], COLORS.gray[200]],
  ['bezeled', 'danger', false, COLORS.danger[500], COLORS.danger[200]],
  ['bezeled', 'gray', false, COLORS.gray[900], COLORS.gray[100]],
  ['bezeled', 'secondary', false, COLORS.secondary[500], undefined],
  ['subtle', 'secondary', false, COLORS.blacks[500], COLORS.neutralAlpha[500]],
  ['subtle', 'secondary', true, COLORS.blacks[400], COLORS.neutralAlpha[500]],
  ['link', 'danger', false, COLORS.danger[500], undefined],
  ['link', 'danger', true, COLORS.secondary[400], undefined],
] as const)(
  'colours of a %s %s button, disabled: %s',
  (variant, schema, disabled, color, backgroundColor) => {
    // Compares just these two colours, so other parts of the look can change without touching the
    // table.
    expect(getButtonLook(variant, schema, disabled)).toMatchObject({ color, rowStyle: { backgroundColor } })
  },
)

it.each(['loading', 'disabled'] as const)(
  'ignores presses while it is %s and keeps its name',
  async state => {
    const handlePress = jest.fn()
    render(
      <Button {...{ [state]: true }} onPress={handlePress}>
        Book
      </Button>,
    )
    // Finding the button by name is a check in itself. While it loads no label is drawn, so the
    // name has to come from the accessibilityLabel that the button derives from its text.
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Book' })))
    expect(handlePress).not.toHaveBeenCalled()
  },
)

it.each([
  [375, false],
  [376, true],
])('in a window %d wide the label shows: %s', (width, isShown) => {
  // Set before rendering, since the button reads the window's width as it renders. The two rows
  // sit on either side of the limit of 375.
  Dimensions.set({ window: { width, height: 800, scale: 2, fontScale: 1 } })
  render(
    <Button hideTextOnSmallScreen accessibilityLabel="Book">
      Book
    </Button>,
  )
  // A query for all matches gives an empty list instead of throwing, so one line serves both
  // cases.
  expect(screen.queryAllByText('Book')).toHaveLength(isShown ? 1 : 0)
})

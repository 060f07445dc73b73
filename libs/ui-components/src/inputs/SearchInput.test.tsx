/*
 * Follows the clear button through one focus: absent at first, present once focused, gone after
 * the press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'

import { SearchInput } from './SearchInput'

it('offers to clear the text while it is focused', () => {
  const handleChange = jest.fn()
  render(<SearchInput value="yoga" onChangeText={handleChange} />)
  const queryClear = () => screen.queryByRole('button', { name: 'Clear' })

  expect(queryClear()).toBeNull()
  fireEvent(screen.getByLabelText('Search'), 'focus')
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }))
  // Exactly one change, to an empty text, may be reported.
  expect(handleChange.mock.calls).toEqual([['']])
  expect(queryClear()).toBeNull()
})

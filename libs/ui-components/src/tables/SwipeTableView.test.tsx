/*
 * Renders the swipeable table with two rows inside a gesture root and checks deletion from the
 * outside: it works through the accessibility action alone, and it is absent when swiping is
 * disabled.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

import { SwipeTableView } from './SwipeTableView'

const renderTable = (props: { disableSwipe?: boolean }) => {
  const onRowDelete = jest.fn()
  const items = ['Ada', 'Robin'].map((text, index) => ({
    key: String(index),
    text,
    onPress: () => undefined,
  }))
  render(
    <GestureHandlerRootView>
      <SwipeTableView items={items} onRowDelete={onRowDelete} {...props} />
    </GestureHandlerRootView>,
  )
  return onRowDelete
}

it('lets VoiceOver delete the row that it names, without a swipe', () => {
  const onRowDelete = renderTable({})
  fireEvent(screen.getByLabelText('Delete Robin'), 'accessibilityTap')
  // Keys are the indexes as strings, so Robin, second in the list, is '1'.
  expect(onRowDelete).toHaveBeenCalledWith('1')
})

it('offers nobody the deletion of rows that must stay', () => {
  renderTable({ disableSwipe: true })
  expect(screen.getByText('Robin')).toBeOnTheScreen()
  expect(screen.queryByLabelText(/Delete/)).toBeNull()
})

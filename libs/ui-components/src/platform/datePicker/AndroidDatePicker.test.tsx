/*
 * Runs the picker for a day and a time against a mocked Android dialog that the test answers by
 * hand. The first round is dismissed at the time, the second is completed.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { act, render } from '@testing-library/react-native'

import { AndroidDatePicker } from './AndroidDatePicker'

jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: jest.fn() } }))

const open = jest.mocked(DateTimePickerAndroid.open)
/**
 * Answers the dialog opened last. The async `act` lets the picker go on and open its next dialog
 * before the following answer looks for it.
 */
const answer = (date?: Date) =>
  act(async () => {
    const dialog = open.mock.lastCall?.[0]
    const timestamp = date?.getTime() ?? 0
    if (date) dialog?.onValueChange?.({ nativeEvent: { timestamp, utcOffset: 0 } }, date)
    else dialog?.onDismiss?.()
  })

it('asks for the day, then for the time, and reports nothing before both are chosen', async () => {
  const handleConfirm = jest.fn()
  const handleCancel = jest.fn()
  const picker = (isOpen: boolean) => (
    <AndroidDatePicker
      isOpen={isOpen}
      mode="datetime"
      date={new Date(2025, 0, 1, 8)}
      onConfirm={handleConfirm}
      onCancel={handleCancel}
    />
  )
  const day = new Date(2025, 4, 2, 8)
  const dayAndTime = new Date(2025, 4, 2, 14, 30)

  const { rerender } = render(picker(true))
  await answer(day)
  await answer()
  // Dismissing the time drops the day chosen before it and counts as one cancel.
  expect([handleConfirm.mock.calls.length, handleCancel.mock.calls.length]).toEqual([0, 1])

  // The picker asks when `isOpen` turns true, so it has to close before it can ask again.
  rerender(picker(false))
  rerender(picker(true))
  await answer(day)
  await answer(dayAndTime)
  expect(handleConfirm.mock.calls).toEqual([[dayAndTime]])
  // Month 4 shows that the time dialog starts from the chosen day in May; month 0 in the second
  // round shows that the dropped day wasn't kept.
  expect(open.mock.calls.map(([{ mode, value }]) => [mode, value.getMonth()])).toEqual([
    ['date', 0],
    ['time', 4],
    ['date', 0],
    ['time', 4],
  ])
})

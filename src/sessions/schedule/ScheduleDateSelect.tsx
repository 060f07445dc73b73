/*
 * Offers the days from the start of the opening week on, and marks the opening day while no date
 * is chosen.
 */
import { DateSelect } from '@ui/dates/DateSelect'

import { useSessionTimeframe } from './SessionTimeframeContext'

export function ScheduleDateSelect() {
  const { timeframe, selectDate, openedAt } = useSessionTimeframe()

  return (
    <DateSelect
      minDate={openedAt.startOf('week')}
      selectedDate={timeframe.date ?? openedAt}
      onSelect={day => selectDate(day)}
    />
  )
}

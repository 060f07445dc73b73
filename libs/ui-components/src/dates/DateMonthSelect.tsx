import type { Dayjs } from 'dayjs'
import { selectionAsync } from 'expo-haptics'
import { useEffect, useState } from 'react'

import { Box, type BoxProps } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { DateSelect } from './DateSelect'
import { MonthSelect } from './MonthSelect'

export interface DateMonthSelectOptions {
  /** The first moment that can be chosen. */
  startDate: Dayjs
  /** How many days after the start date can be chosen; 0 sets no end. */
  daysShownInAdvance?: number
  isDateDisabled?: (date: Dayjs) => boolean
  /** Another month takes the chosen day away instead of moving it there. */
  clearDateOnMonthChange?: boolean
  backgroundColor?: string
}

interface MonthCardProps extends DateMonthSelectOptions {
  endDate?: Dayjs
  value?: Dayjs | null
  /** Must stay the same function between renders where `clearDateOnMonthChange` is on. */
  onChange: (date: Dayjs | undefined) => void
}

export interface DateMonthSelectProps
  extends Omit<MonthCardProps, 'endDate'>, Omit<BoxProps, 'children' | 'backgroundColor'> {}

export function DateMonthSelect({
  startDate,
  value,
  onChange,
  daysShownInAdvance,
  isDateDisabled,
  clearDateOnMonthChange = false,
  backgroundColor = COLORS.white,
  ...box
}: DateMonthSelectProps) {
  const endDate = daysShownInAdvance ? startDate.add(daysShownInAdvance, 'day') : undefined
  // A card that clears begins anew when the months on offer change.
  const cardKey = clearDateOnMonthChange
    ? `${startDate.format('YYYY-MM')} ${endDate?.format('YYYY-MM-DD')}`
    : undefined

  return (
    <Box {...box}>
      <MonthCard
        key={cardKey}
        startDate={startDate}
        endDate={endDate}
        value={value}
        onChange={onChange}
        isDateDisabled={isDateDisabled}
        clearDateOnMonthChange={clearDateOnMonthChange}
        backgroundColor={backgroundColor}
      />
    </Box>
  )
}

function MonthCard({
  startDate,
  endDate,
  value,
  onChange,
  isDateDisabled,
  clearDateOnMonthChange,
  backgroundColor,
}: MonthCardProps) {
  const startMonth = startDate.startOf('month')
  const [chosenMonth, setChosenMonth] = useState(
    value && !clearDateOnMonthChange ? value.startOf('month') : startMonth,
  )
  // While the select is open a month can end.
  const shownMonth = chosenMonth.isBefore(startMonth) ? startMonth : chosenMonth

  useEffect(() => {
    if (clearDateOnMonthChange) onChange(undefined)
  }, [clearDateOnMonthChange, onChange])

  const handleMonthPress = (month: Dayjs) => () => {
    void selectionAsync()
    setChosenMonth(month)
    if (!value || value.isSame(month, 'month')) return
    if (clearDateOnMonthChange) onChange(undefined)
    else onChange(month.isBefore(startDate) ? startDate : month)
  }

  return (
    <VStack
      gap={SPACES[8]}
      padding={SPACES[8]}
      borderRadius={RADIUS_PX['2xl']}
      backgroundColor={backgroundColor}
    >
      <MonthSelect
        startDate={startMonth}
        endDate={endDate}
        selectedMonthDate={shownMonth}
        onSelect={handleMonthPress}
      />
      <DateSelect
        minDate={shownMonth.isSame(startDate, 'month') ? startDate : shownMonth}
        maxDate={endDate?.isSame(shownMonth, 'month') ? endDate : shownMonth.endOf('month')}
        selectedDate={value ?? undefined}
        onSelect={onChange}
        isDateDisabled={isDateDisabled}
      />
    </VStack>
  )
}

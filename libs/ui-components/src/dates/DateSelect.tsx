/*
 * Shows a strip of days to choose one from, or a skeleton until its width is known. The measured
 * width gives the cell size, the hook gives the days, and each day is drawn with its state worked
 * out here. Days are compared as the milliseconds of local midnight, so the bounds and the
 * selected date are brought to that form first. Reaching an end of the strip asks the hook for
 * more weeks.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'

import { repeat } from '@ui/lists/repeat'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { DateSelectItem } from './DateSelectItem'
import { DayStrip } from './DayStrip'
import { toLocalDay } from './generateDays'
import { useDays } from './useDays'

/** Without enlarged texts. */
export const DATE_SELECT_HEIGHT = 56

interface DateSelectProps {
  minDate?: Dayjs
  maxDate?: Dayjs
  selectedDate?: Dayjs
  /** Gets the pressed day at local midnight. */
  onSelect?: (date: Dayjs) => void
  isDateDisabled?: (date: Dayjs) => boolean
}

export function DateSelect({ minDate, maxDate, selectedDate, onSelect, isDateDisabled }: DateSelectProps) {
  const { stripKey, days, loadNext, loadPrevious } = useDays({ minDate, maxDate, selectedDate })
  const [width, setWidth] = useState(0)
  // Seven cells fill the width but for the rounding: 375 gives 54 each, 378 in all. Zero keeps the
  // skeleton in place.
  const cellWidth = Math.round(width / 7)

  const activeDay = selectedDate && toLocalDay(selectedDate).valueOf()
  // A missing bound becomes an infinity, so the comparisons below need no extra case.
  const firstDay = minDate ? toLocalDay(minDate).valueOf() : -Infinity
  const lastDay = maxDate ? toLocalDay(maxDate).valueOf() : Infinity

  // A browser measures a covered screen as nothing: the strip would begin anew.
  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setWidth(shown => nativeEvent.layout.width || shown)

  // The strip holds whole weeks, so days outside the bounds are drawn too, but disabled. The
  // callback is asked only about days within them. Without a selected date every day is a tab
  // stop.
  const renderDay = (day: number) => (
    <DateSelectItem
      timestamp={day}
      isActive={day === activeDay}
      isDisabled={day < firstDay || day > lastDay || Boolean(isDateDisabled?.(dayjs(day)))}
      isTabStop={activeDay === undefined || day === activeDay}
      width={cellWidth}
      onSelect={onSelect}
    />
  )

  return (
    <View role="radiogroup" style={styles.frame} onLayout={handleLayout}>
      {cellWidth > 0 && days.length > 0 ? (
        <DayStrip
          key={stripKey}
          days={days}
          cellWidth={cellWidth}
          openingDay={activeDay}
          renderDay={renderDay}
          onStartReached={loadPrevious}
          onEndReached={loadNext}
        />
      ) : (
        <DateSkeleton />
      )}
    </View>
  )
}

function DateSkeleton() {
  return <HStack justifyContent="space-evenly">{repeat(<DateSkeletonItem />, 7)}</HStack>
}

function DateSkeletonItem() {
  return (
    <VStack alignItems="center" justifyContent="center" width={44} height={52} gap={SPACES[4]}>
      <Skeleton width={26} height={8} borderRadius={RADIUS_PX.sm} />
      <Skeleton width={19} height={22} borderRadius={RADIUS_PX.sm} />
    </VStack>
  )
}

const styles = createStyles({
  frame: { width: '100%', maxHeight: 60, paddingBottom: SPACES[4] },
})

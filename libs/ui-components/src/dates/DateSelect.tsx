import dayjs, { type Dayjs } from 'dayjs'
import { memo, useState } from 'react'
import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

import { DateSelectItem } from './DateSelectItem'
import { DateSkeleton } from './DateSkeleton'
import { DayStrip } from './DayStrip'
import { toLocalDay } from './generateDays'
import { useDays } from './useDays'

interface DateSelectProps {
  minDate?: Dayjs
  maxDate?: Dayjs
  selectedDate?: Dayjs
  /** Gets the pressed day at local midnight. */
  onSelect?: (date: Dayjs) => void
  isDateDisabled?: (date: Dayjs) => boolean
}

export const DateSelect = memo(function DateSelect({
  minDate,
  maxDate,
  selectedDate,
  onSelect,
  isDateDisabled,
}: DateSelectProps) {
  const { stripKey, days, loadNext, loadPrevious } = useDays({ minDate, maxDate, selectedDate })
  const [width, setWidth] = useState(0)
  const cellWidth = Math.round(width / 7)

  const activeDay = selectedDate && toLocalDay(selectedDate).valueOf()
  const firstDay = minDate ? toLocalDay(minDate).valueOf() : -Infinity
  const lastDay = maxDate ? toLocalDay(maxDate).valueOf() : Infinity

  const drawDay = (day: number) => (
    <DateSelectItem
      timestamp={day}
      isActive={day === activeDay}
      isDisabled={day < firstDay || day > lastDay || Boolean(isDateDisabled?.(dayjs(day)))}
      width={cellWidth}
      onSelect={onSelect}
    />
  )

  return (
    <View style={styles.frame} onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      {cellWidth > 0 && days.length > 0 ? (
        <DayStrip
          key={stripKey}
          days={days}
          cellWidth={cellWidth}
          openingDay={activeDay}
          renderDay={drawDay}
          onStartReached={loadPrevious}
          onEndReached={loadNext}
        />
      ) : (
        <DateSkeleton />
      )}
    </View>
  )
})

const styles = createStyles({
  frame: { width: '100%', maxHeight: 60, paddingBottom: SPACES[4] },
})

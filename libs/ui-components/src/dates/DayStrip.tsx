/*
 * Lays days out in a horizontal list that opens at a chosen week, snaps to week starts and asks
 * for more days near either end. All positions are computed from the index and one cell width, so
 * nothing has to be measured.
 */
import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics'
import { useState } from 'react'

import { ListView } from '@ui/platform/scroll/ListView'

interface DayStripProps {
  days: number[]
  /**
   * Each rendered day must be exactly this wide, or offsets and snapping drift from what is shown.
   */
  cellWidth: number
  /** The strip opens at the week of this day. */
  openingDay?: number
  renderDay: (day: number) => React.ReactNode
  onStartReached: () => void
  onEndReached: () => void
}

/** Days side by side that come to rest at the beginning of a week. */
export function DayStrip({
  days,
  cellWidth,
  openingDay,
  renderDay,
  onStartReached,
  onEndReached,
}: DayStripProps) {
  // Taken once, so weeks added in front later don't move it. Index 17 gives 17 - 3 = 14; a day not
  // found gives 0.
  const [openingIndex] = useState(() => {
    const index = openingDay === undefined ? -1 : days.indexOf(openingDay)
    return Math.max(0, index - (index % 7))
  })
  // Holds only while the days come in whole weeks: cells of 50 snap at 0, 350, 700.
  const weekStarts = days.flatMap((_, index) => (index % 7 === 0 ? [index * cellWidth] : []))

  return (
    <ListView
      horizontal
      data={days}
      keyExtractor={String}
      renderItem={({ item }) => renderDay(item)}
      getItemLayout={(_, index) => ({ length: cellWidth, offset: index * cellWidth, index })}
      initialScrollIndex={openingIndex}
      initialNumToRender={7}
      maxToRenderPerBatch={21}
      updateCellsBatchingPeriod={25}
      onStartReached={onStartReached}
      onStartReachedThreshold={1}
      onEndReached={onEndReached}
      onEndReachedThreshold={1}
      maintainVisibleContentPosition={HOLD_FIRST_VISIBLE}
      snapToOffsets={weekStarts}
      snapToStart={false}
      snapToEnd={false}
      pagingEnabled
      disableIntervalMomentum
      decelerationRate="fast"
      onMomentumScrollBegin={() => void impactAsync(ImpactFeedbackStyle.Light)}
      // Presses belong to the days.
      onStartShouldSetResponderCapture={() => false}
      disableScrollViewPanResponder
      showsHorizontalScrollIndicator={false}
      automaticallyAdjustContentInsets={false}
    />
  )
}

/**
 * Keeps the visible days in place when weeks are added in front of them.
 */
const HOLD_FIRST_VISIBLE = { minIndexForVisible: 0 }

/*
 * Draws the strip of months from which a page of one special kind takes its timeframe. The entries
 * are built from openedAt, so they stay put as long as the page lives, and the chosen position is
 * worked out from the timeframe rather than stored. A press goes through selectDate into the
 * context, and the new timeframe comes back to move the highlight.
 */
import type { Dayjs } from 'dayjs'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'

import { MONTH_SHORT_FORMAT } from '@/api/core/dateFormats'
import { haptics } from '@/platform/haptics/haptics'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'
import { useActiveTabInView } from '@ui/tabs/useActiveTabInView'

import {
  generateMonthSelectEntries,
  type MonthSelectEntry,
  MonthSelectItemType,
} from './generateMonthSelectEntries'
import { HorizontalSelectItem } from './HorizontalSelectItem'
import { getMonthTimeframeKey } from './sessionTimeframe'
import { useSessionTimeframe } from './SessionTimeframeContext'

const MONTHS_ON_STRIP = 24

export function SessionMonthSelect() {
  const { openedAt, timeframe } = useSessionTimeframe()
  const entries = generateMonthSelectEntries({ startDate: openedAt, monthCountToGenerate: MONTHS_ON_STRIP })
  const chosenPosition = entries.findIndex(entry => isChosen(entry, timeframe.date))
  // The hook gets positions in entries, so the year dividers report their layout too; left out,
  // they would shift the count.
  const { scrollView, handleLayout, handleTabLayout } = useActiveTabInView(chosenPosition)

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      automaticallyAdjustContentInsets={false}
      onLayout={handleLayout}
      style={styles.strip}
      contentContainerStyle={styles.entries}
    >
      {entries.map((entry, position) => (
        <View key={position} onLayout={event => handleTabLayout(position, event)}>
          <MonthSelectItem entry={entry} isActive={position === chosenPosition} />
        </View>
      ))}
    </ScrollView>
  )
}

const isChosen = (entry: MonthSelectEntry, date: Dayjs | null) => {
  const isIn = (month: Dayjs) => date !== null && getMonthTimeframeKey(date) === getMonthTimeframeKey(month)

  switch (entry.type) {
    case MonthSelectItemType.YEAR_DIVIDER:
      return false
    case MonthSelectItemType.ALL:
      return date === null
    case MonthSelectItemType.MONTH:
      return isIn(entry.date)
    // The month alone is enough to tell this entry: opened in January 2027, the strip has months
    // up to December 2028 and this one holds January 2029, which no month entry shares.
    case MonthSelectItemType.MORE:
      return isIn(entry.startingDate)
  }
}

function MonthSelectItem({ entry, isActive }: { entry: MonthSelectEntry; isActive: boolean }) {
  const { t } = useTranslation()
  const { selectDate } = useSessionTimeframe()

  // Returns a handler rather than acting at once. Each choice replaces the whole timeframe, so a
  // month pressed after More... drops includeStartsAfterTimeframe again.
  const choose =
    (...choice: Parameters<typeof selectDate>) =>
    () => {
      haptics.selection()
      selectDate(...choice)
    }

  switch (entry.type) {
    case MonthSelectItemType.YEAR_DIVIDER:
      return <HorizontalSelectItem label={String(entry.year)} isActive={false} isDisabled />
    case MonthSelectItemType.ALL:
      return <HorizontalSelectItem label={t('All')} isActive={isActive} onSelect={choose(null)} />
    case MonthSelectItemType.MONTH:
      return (
        <HorizontalSelectItem
          label={entry.date.format(MONTH_SHORT_FORMAT)}
          isActive={isActive}
          onSelect={choose(entry.date)}
        />
      )
    case MonthSelectItemType.MORE:
      return (
        <HorizontalSelectItem
          label={t('More...')}
          isActive={isActive}
          onSelect={choose(entry.startingDate, { includeStartsAfterTimeframe: true })}
        />
      )
  }
}

/**
 * A React Native ScrollView grows into spare height by default; flexGrow 0 keeps the strip as high
 * as its entries.
 */
const styles = createStyles({
  strip: { flexGrow: 0 },
  entries: { paddingHorizontal: SPACES[16], paddingBottom: SPACES[8] },
})

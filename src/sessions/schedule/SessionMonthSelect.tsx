import type { Dayjs } from 'dayjs'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'

import { MONTH_SHORT_FORMAT } from '@/api/core/dateFormats'
import { haptics } from '@/platform/haptics/haptics'
import { createStyles, SPACES } from '@ui'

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
  const { openedAt } = useSessionTimeframe()

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      automaticallyAdjustContentInsets={false}
      style={styles.strip}
      contentContainerStyle={styles.entries}
    >
      {generateMonthSelectEntries({ startDate: openedAt, monthCountToGenerate: MONTHS_ON_STRIP }).map(
        (entry, position) => (
          <MonthSelectItem key={position} entry={entry} />
        ),
      )}
    </ScrollView>
  )
}

function MonthSelectItem({ entry }: { entry: MonthSelectEntry }) {
  const { t } = useTranslation()
  const { timeframe, selectDate } = useSessionTimeframe()

  const isShown = (month: Dayjs) =>
    timeframe.date !== null && getMonthTimeframeKey(timeframe.date) === getMonthTimeframeKey(month)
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
      return (
        <HorizontalSelectItem label={t('All')} isActive={timeframe.date === null} onSelect={choose(null)} />
      )
    case MonthSelectItemType.MONTH:
      return (
        <HorizontalSelectItem
          label={entry.date.format(MONTH_SHORT_FORMAT)}
          isActive={isShown(entry.date)}
          onSelect={choose(entry.date)}
        />
      )
    case MonthSelectItemType.MORE:
      return (
        <HorizontalSelectItem
          label={t('More...')}
          isActive={isShown(entry.startingDate)}
          onSelect={choose(entry.startingDate, { includeStartsAfterTimeframe: true })}
        />
      )
  }
}

const styles = createStyles({
  strip: { flexGrow: 0 },
  entries: { paddingHorizontal: SPACES[16], paddingBottom: SPACES[8] },
})

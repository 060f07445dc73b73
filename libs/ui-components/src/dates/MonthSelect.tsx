/*
 * Shows a row of months to choose one from, beginning with the start date's month and marking the
 * one that holds the selected date. The months come as their first days, and such a day is what
 * the handler is made for.
 */
import type { Dayjs } from 'dayjs'
import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics'
import { useTranslation } from 'react-i18next'

import { Pressable } from '@ui/buttons/Pressable'
import { ScrollView } from '@ui/platform/scroll/ScrollView'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { generateMonths } from './generateDays'

const MONTH = 'MMM YYYY'

interface MonthSelectProps {
  /**
   * Without an end date twelve months are offered from here.
   */
  startDate: Dayjs
  endDate?: Dayjs
  selectedMonthDate: Dayjs
  /** Gives the press handler of a month. */
  onSelect: (month: Dayjs) => () => void
}

/**
 * The handler maker is called for each month while rendering, so it must only return a function
 * and change nothing itself.
 */
export function MonthSelect({ startDate, endDate, selectedMonthDate, onSelect }: MonthSelectProps) {
  const { i18n } = useTranslation()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      onMomentumScrollBegin={() => void impactAsync(ImpactFeedbackStyle.Light)}
      onStartShouldSetResponderCapture={() => false}
      style={styles.row}
    >
      {generateMonths(startDate, endDate).map(month => {
        // The comparison covers the year too: March 2025 is not marked for a date in March 2026.
        const isShown = month.isSame(selectedMonthDate, 'month')
        // Month names take the app's language explicitly, whatever locale the dates were made
        // with.
        return (
          <Pressable
            key={month.valueOf()}
            onPress={onSelect(month)}
            namedByContent
            role="radio"
            aria-checked={isShown}
            style={[styles.month, isShown && styles.shown]}
          >
            <Text variant="footnote" color={isShown ? COLORS.primary[500] : COLORS.blacks[500]}>
              {month.locale(i18n.language).format(MONTH)}
            </Text>
          </Pressable>
        )
      })}
    </ScrollView>
  )
}

const styles = createStyles({
  row: { flexGrow: 0, maxHeight: SPACES[30] },
  month: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 80,
    paddingVertical: SPACES[6],
    paddingHorizontal: SPACES[9],
    borderRadius: RADIUS_PX.xl,
  },
  shown: { backgroundColor: COLORS.neutralAlpha[500] },
})

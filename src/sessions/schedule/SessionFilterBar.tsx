/*
 * Draws a bar with the name of the timeframe in the middle, a way back to the present at the start
 * and the filter at the end. The parts read the timeframe and the filter from their contexts, so
 * the bar must stand below both. The session type decides whether it thinks in months, for a
 * special kind, or in days, for null.
 */
import type { Dayjs } from 'dayjs'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { MONTH_DAY_FORMAT_LONG, MONTH_YEAR_FORMAT_LONG } from '@/api/core/dateFormats'
import { phoneSystem } from '@/platform/device/device'
import { isFilterItemTypeApplied, type SpecialSessionType } from '@/sessions/filter/filterParams'
import { FilterItemType } from '@/sessions/filter/sessionFilter'
import { useSessionFilter } from '@/sessions/filter/SessionFilterContext'
import { Chip } from '@ui/badges/Chip'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { getMonthTimeframeKey } from './sessionTimeframe'
import { useSessionTimeframe } from './SessionTimeframeContext'
import { useEventsCountTextForSessionType } from './useEventsCountTextForSessionType'

const SMALLEST_BOTTOM_SPACE = 10

interface SessionFilterBarProps {
  /** Absent until the first answer. */
  eventsCount?: number
  specialSessionType: SpecialSessionType
  onFilterIconPress: () => void
}

/** Says which days are shown, and leads back to the present and to the filter. */
export function SessionFilterBar({
  eventsCount,
  specialSessionType,
  onFilterIconPress,
}: SessionFilterBarProps) {
  const { bottom } = useSafeAreaInsets()
  // With an inset of 24 the space below is 34 on Android and 24 elsewhere; with no inset it is 10
  // everywhere.
  const androidSpace = phoneSystem === 'android' ? SMALLEST_BOTTOM_SPACE : 0

  return (
    <View style={[styles.bar, { paddingBottom: bottom ? bottom + androidSpace : SMALLEST_BOTTOM_SPACE }]}>
      <View style={styles.start}>
        <PresentShortcut specialSessionType={specialSessionType} />
      </View>
      <View style={styles.middle}>
        <TimeframeName specialSessionType={specialSessionType} />
        {eventsCount !== undefined && <EventsCount type={specialSessionType} eventsCount={eventsCount} />}
      </View>
      <View style={styles.end}>
        <FilterChip specialSessionType={specialSessionType} onPress={onFilterIconPress} />
      </View>
    </View>
  )
}

type PartProps = Pick<SessionFilterBarProps, 'specialSessionType'>

function PresentShortcut({ specialSessionType }: PartProps) {
  const { t } = useTranslation()
  const { timeframe, selectDate, now } = useSessionTimeframe()

  // On 8 March a date of 20 March is present for a special kind, which goes by month, but not for
  // the schedule, which goes by day.
  const isPresent = (date: Dayjs) =>
    specialSessionType ? getMonthTimeframeKey(date) === getMonthTimeframeKey(now) : date.isSame(now, 'day')
  // The chosen date stays while now moves on, so on a day schedule left open overnight the
  // shortcut turns up. It also shows when no date is chosen.
  if (timeframe.date && isPresent(timeframe.date)) return null

  return (
    <Chip
      state={SelectionState.Actionable}
      label={
        specialSessionType
          ? t('host.sessions.filterBar.thisMonthButton.label')
          : t('host.sessions.filterBar.todayButton.label')
      }
      labelVariant="caption1"
      textColor={COLORS.primary[500]}
      style={styles.chip}
      onPress={() => selectDate(now)}
    />
  )
}

function TimeframeName({ specialSessionType }: PartProps) {
  const { t } = useTranslation()
  const {
    timeframe: { date, includeStartsAfterTimeframe },
  } = useSessionTimeframe()
  const format = specialSessionType ? MONTH_YEAR_FORMAT_LONG : MONTH_DAY_FORMAT_LONG

  // No date means all that is to come, which has a name of its own. The prefix goes with the
  // More... entry of the month strip, which sets includeStartsAfterTimeframe.
  return (
    <Text variant="subhead" numberOfLines={1} textAlign="center">
      {date
        ? `${includeStartsAfterTimeframe ? t('After ') : ''}${date.format(format)}`
        : t('host.sessions.filterBar.timeframe.all')}
    </Text>
  )
}

/**
 * A component of its own, so that its hook runs on each of its renders although the bar leaves it
 * out until the count is known. A count of 0 is shown too.
 */
function EventsCount({ type, eventsCount }: { type: SpecialSessionType; eventsCount: number }) {
  return (
    <Text variant="caption1" color={COLORS.gray[500]} numberOfLines={1} textAlign="center">
      {useEventsCountTextForSessionType(type, eventsCount)}
    </Text>
  )
}

function FilterChip({ specialSessionType, onPress }: PartProps & { onPress: () => void }) {
  const { t } = useTranslation()
  const { filter, isLoading } = useSessionFilter()
  // Adds at most one for each kind of filter, however many values are chosen in it.
  const appliedCount = Object.values(FilterItemType).filter(type =>
    isFilterItemTypeApplied(filter, type, specialSessionType),
  ).length

  // While the filter loads, the chip keeps its place with an empty label and no press handler.
  return (
    <Chip
      state={SelectionState.Actionable}
      accessibilityLabel={`${t('host.sessions.filterScreen.title')}: ${appliedCount}`}
      leadingIcon={{ icon: PlavernIcon.FiltersOutline_20, size: 'sm', color: COLORS.primary[500] }}
      label={isLoading ? '' : `| ${appliedCount}`}
      labelVariant="caption1"
      textColor={COLORS.primary[500]}
      style={styles.chip}
      onPress={isLoading ? undefined : onPress}
    />
  )
}

/**
 * Start and end have equal shares, so the middle stays centred even when the shortcut is absent.
 */
const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: SPACES[10],
    paddingHorizontal: SPACES[16],
    backgroundColor: COLORS.white,
    borderTopLeftRadius: RADIUS_PX['2xl'],
    borderTopRightRadius: RADIUS_PX['2xl'],
    boxShadow: `0px -2px 8px ${COLORS.darkGrayAlpha[400]}`,
  },
  start: { flex: 1, alignItems: 'flex-start' },
  middle: { flex: 1.25, alignItems: 'center' },
  end: { flex: 1, alignItems: 'flex-end' },
  chip: { backgroundColor: COLORS.primary[50] },
})

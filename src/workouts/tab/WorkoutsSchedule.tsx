/*
 * Shows one day's workouts as event cards beneath a date picker. The parent owns the selected
 * date: a choice in the picker goes up through `onDateSelect`, and the new `date` comes back down
 * to the list. The list reads that day's workouts and passes on both the query, for its loading
 * state, and the cards made from it.
 */
import type { Dayjs } from 'dayjs'

import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { EmptyEventCard } from '@/bookings/eventCard/EmptyEventCard'
import { EventCard } from '@/bookings/eventCard/EventCard'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { CollapsibleStrip } from '@/host/tabs/CollapsibleStrip'
import { HostTabList } from '@/host/tabs/HostTabList'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { useScrollUpOnEmptyData } from '@ui/collapsing-header/useScrollUpOnEmptyData'
import { DateSelect } from '@ui/dates/DateSelect'
import { Box } from '@ui/primitives/Box'
import { SPACES } from '@ui/theme/spaces'

import { useWorkoutsOfDay } from './useWorkoutsOfDay'

interface WorkoutsScheduleProps {
  date: Dayjs
  onDateSelect: (date: Dayjs) => void
}

/** The workouts of a day, under the strip of days. */
export function WorkoutsSchedule({ date, onDateSelect }: WorkoutsScheduleProps) {
  return (
    <CollapsibleStrip strip={<DateSelect selectedDate={date} onSelect={onDateSelect} />}>
      <Box flex={1} paddingH={SPACES[24]}>
        <WorkoutsScheduleList date={date} />
      </Box>
    </CollapsibleStrip>
  )
}

function WorkoutsScheduleList({ date }: { date: Dayjs }) {
  const { t } = useHostTranslation()
  const { workouts, cards } = useWorkoutsOfDay({ day: date, pageSize: DEFAULT_PAGE_SIZE })
  // `cards` is undefined as long as the query has no data, so a day that is still loading counts
  // as empty here, just as a day without workouts does.
  useScrollUpOnEmptyData(!cards?.length)

  return (
    <HostTabList
      query={workouts}
      items={cards}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <EventCard {...item} />}
      ListEmptyComponent={
        <EmptyEventCard
          label={t('No available workouts for this date', { wording: ['workout'] })}
          note={t('Try a different date')}
        />
      }
      loadingSkeleton={<EventCardSkeleton isShort />}
    />
  )
}

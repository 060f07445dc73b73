import type { Dayjs } from 'dayjs'

import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { EventCard } from '@/bookings/eventCard/EventCard'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { toListPaging } from '@/components/lists/toListPaging'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { EmptyEventCard } from '@/bookings/eventCard/EmptyEventCard'
import { CollapsibleStrip } from '@/host/tabs/CollapsibleStrip'
import { useScrollUpOnEmptyData } from '@ui/collapsing-header/useScrollUpOnEmptyData'
import { DateSelect } from '@ui/dates/DateSelect'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { createStyles } from '@ui/styles/createStyles'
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
      <WorkoutsScheduleList date={date} />
    </CollapsibleStrip>
  )
}

function WorkoutsScheduleList({ date }: { date: Dayjs }) {
  const { t } = useHostTranslation()
  const { ref, ...list } = useHostTabList()
  const { workouts, cards } = useWorkoutsOfDay({ day: date, pageSize: DEFAULT_PAGE_SIZE })
  useScrollUpOnEmptyData(!cards?.length)

  return (
    <InfiniteList
      ref={ref}
      {...list}
      {...toListPaging(workouts)}
      data={cards}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <EventCard {...item} />}
      ListHeaderComponent={CollapsibleListPaddingHeader}
      ListEmptyComponent={
        workouts.isLoadingError ? (
          <LoadFailed onRetry={() => void workouts.refetch()} />
        ) : (
          <EmptyEventCard
            label={t('No available workouts for this date', { wording: ['workout'] })}
            note={t('Try a different date')}
          />
        )
      }
      loadingSkeleton={<EventCardSkeleton />}
      style={styles.list}
      safeAreaBottom
    />
  )
}

const styles = createStyles({ list: { paddingHorizontal: SPACES[24] } })

import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useLayoutEffect } from 'react'

import { MONTH_DAY_FORMAT_LONG, TIME_FORMAT } from '@/api/core/dateFormats'
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { MemberEventType } from '@/api/enumerations/wire'
import { getWorkoutScorings } from '@/api/operations/workouts'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
import { QUERY_MEMBER_HOST_WORKOUT_SCORINGS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import type { WorkoutScoringEntry } from '@/api/records/workouts'
import { EventCard } from '@/bookings/eventCard/EventCard'
import type { EventCardProps } from '@/bookings/eventCard/eventCardProps'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { toListPaging } from '@/components/lists/toListPaging'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

type CompletedWorkoutCard = {
  workoutScoring: WorkoutScoringEntry
  onCardPress: (workoutId: number) => void
}

const mapWorkoutScoringToEventCard = ({
  workoutScoring: { id, workoutId, workoutName, image, date },
  onCardPress,
}: CompletedWorkoutCard): EventCardProps => ({
  id,
  type: MemberEventType.WORKOUT,
  title: workoutName,
  eventImageUri: image,
  dateTimeProps: {
    hasFixedLayout: true,
    line1: dayjs(date).format(MONTH_DAY_FORMAT_LONG),
    line2: dayjs(date).format(TIME_FORMAT),
  },
  onCardPress: () => onCardPress(workoutId),
})

/** The workouts that the member has scored at the host. */
export function CompletedWorkoutList() {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  const scorings = usePlavernInfiniteQuery(
    [QUERY_MEMBER_HOST_WORKOUT_SCORINGS, hostId],
    getWorkoutScorings({ hostId, pageSize: DEFAULT_PAGE_SIZE }),
    { getNextPageParam: getNextPaginationParam },
  )

  const title = t('Completed workouts', { wording: ['workout'] })
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])

  if (scorings.isLoadingError) return <LoadFailed onRetry={() => void scorings.refetch()} />
  return (
    <InfiniteList
      {...toListPaging(scorings)}
      data={scorings.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: workoutScoring }) => (
        <EventCard
          {...mapWorkoutScoringToEventCard({
            workoutScoring,
            onCardPress: workoutId => navigation.navigate(Screens.WORKOUT_DETAIL, { workoutId }),
          })}
        />
      )}
      itemSpacing={16}
      loadingSkeleton={<EventCardSkeleton />}
      emptyComponentText={t('No completed workouts yet', { wording: ['workout'] })}
      style={styles.list}
      safeAreaBottom
    />
  )
}

const styles = createStyles({ list: { paddingHorizontal: SPACES[24] } })

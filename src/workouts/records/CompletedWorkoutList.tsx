/*
 * Shows the scored workouts as event cards, loaded page by page. The pages of the query are
 * flattened into one list, and each scoring is mapped to the props of the card that bookings use
 * too. A press leads to the detail screen of the workout.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'

import { MONTH_DAY_FORMAT_LONG, TIME_FORMAT } from '@/api/core/dateFormats'
import { MemberEventType } from '@/api/enumerations/wire'
import type { WorkoutScoringEntry } from '@/api/records/workouts'
import { EventCard } from '@/bookings/eventCard/EventCard'
import type { EventCardProps } from '@/bookings/eventCard/eventCardProps'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { PagedList } from '@/components/lists/PagedList'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { useScreenTitle } from '@/navigation/useScreenTitle'
import { useScoredWorkouts } from '@/workouts/workoutReads'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/**
 * Carries the handler along with the entry, so that the mapping stays a plain function without
 * navigation.
 */
type CompletedWorkoutCard = {
  workoutScoring: WorkoutScoringEntry
  onCardPress: (workoutId: number) => void
}

/**
 * The card's id is that of the scoring, while a press hands on the id of the workout: scoring 7 of
 * workout 3 becomes card 7 and opens workout 3. The date fills two lines, the day above the time.
 */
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
  // Binds the workout's id here, since the card's own id would lead to the wrong workout.
  onCardPress: () => onCardPress(workoutId),
})

/** The workouts that the member has scored at the host. */
export function CompletedWorkoutList() {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  // Before the first page arrives there is no data, so the list gets undefined items and not an
  // empty array.
  const scorings = useScoredWorkouts()

  useScreenTitle(t('Completed workouts', { wording: ['workout'] }))

  return (
    <Box flex={1} paddingH={SPACES[24]} backgroundColor={COLORS.gray[100]}>
      <PagedList
        query={scorings}
        items={scorings.data?.pages.flatMap(({ payload }) => payload)}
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
        loadingSkeleton={<EventCardSkeleton noButtonSection />}
        emptyComponentText={t('No completed workouts yet', { wording: ['workout'] })}
      />
    </Box>
  )
}

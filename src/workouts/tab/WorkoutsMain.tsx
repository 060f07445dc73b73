/*
 * Lays out the overview tab: a short list of today's workouts and, below it, the card with the
 * number of completed ones. The two parts have separate queries, so one can appear while the other
 * still loads. Pulling down refreshes both. The button for more workouts leads to the schedule
 * tab, the card to the screen of completed workouts.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs, { type Dayjs } from 'dayjs'
import { RefreshControl } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { MINI_PAGE_SIZE } from '@/api/core/paging'
import { QUERY_HOST_WORKOUTS, QUERY_MEMBER_HOST_WORKOUT_SCORINGS_COUNT } from '@/api/queries/queryKeys'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { useRefreshOnPull } from '@/components/lists/useRefreshOnPull'
import { Loaded } from '@/components/states/Loaded'
import { useHostContext } from '@/host/context/HostContext'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { HostWorkoutsTabs } from '@/navigation/hostTabs'
import { Screens } from '@/navigation/screens'
import { useScoredWorkoutsCount } from '@/workouts/workoutReads'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { CompletedWorkouts } from './CompletedWorkouts'
import { useWorkoutsOfDay } from './useWorkoutsOfDay'
import { WorkoutOfTheDayList } from './WorkoutOfTheDayList'

interface WorkoutsMainProps {
  /** The day of the schedule. */
  setDate: (date: Dayjs) => void
  /**
   * Takes a tab's key, one of HostWorkoutsTabs.
   */
  jumpTo: (tab: string) => void
}

/** Today's workouts, and how many the member has completed. */
export function WorkoutsMain({ setDate, jumpTo }: WorkoutsMainProps) {
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const { hostId } = useHostContext()
  // The offset belongs to the refresh control, so it is taken out here; the other props go to the
  // scrolling content.
  const { progressViewOffset, ...list } = useHostTabList()
  // A small page is enough, as only the first few workouts are shown. The total for the button
  // comes from the pagination of the first page.
  const { workouts, cards } = useWorkoutsOfDay({ pageSize: MINI_PAGE_SIZE })
  // A count of zero hides the card altogether, without an empty state in its place.
  const scoringsCount = useScoredWorkoutsCount()
  // The keys of both queries on this tab, narrowed to the current host. A further query shown here
  // needs its key in this list to be refreshed by a pull. The type is taken from the hook's own
  // parameter.
  const shown: Parameters<typeof useRefreshOnPull>[0]['stale'] = [
    [QUERY_HOST_WORKOUTS, hostId],
    [QUERY_MEMBER_HOST_WORKOUT_SCORINGS_COUNT, hostId],
  ]
  const refresh = useRefreshOnPull({ stale: shown, awaited: shown })

  // Opens the schedule on today. The day is shared with that tab and may still be one picked
  // earlier, so it is set anew before the jump.
  const showAll = () => {
    setDate(dayjs())
    jumpTo(HostWorkoutsTabs.SCHEDULE)
  }

  return (
    <ScrolledScreenContent
      {...list}
      refreshControl={<RefreshControl {...refresh} progressViewOffset={progressViewOffset} />}
    >
      <CollapsibleListPaddingHeader>
        <VStack gap={SPACES[16]} padding={SPACES[16]} paddingBottom={bottom + SPACE_BELOW}>
          <WorkoutOfTheDayList
            query={workouts}
            cards={cards}
            totalCount={workouts.data?.pages[0]?.pagination.totalCount}
            onShowMorePress={showAll}
          />
          <Loaded
            query={scoringsCount}
            skeleton={<Skeleton height={70} borderRadius={RADIUS_PX['2xl']} />}
            isEmpty={({ count }) => !count}
            empty={null}
          >
            {({ count }) => (
              <CompletedWorkouts
                workoutsCount={count}
                onPress={() => navigation.navigate(Screens.HOST_WORKOUTS_COMPLETED)}
              />
            )}
          </Loaded>
        </VStack>
      </CollapsibleListPaddingHeader>
    </ScrolledScreenContent>
  )
}

/**
 * Added to the safe area's inset at the bottom: an inset of 34 gives a padding of 50, and without
 * an inset 16 remain.
 */
const SPACE_BELOW = 16

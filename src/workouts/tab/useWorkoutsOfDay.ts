import { useNavigation } from '@react-navigation/native'
import type { Dayjs } from 'dayjs'

import { API_DATE_FORMAT } from '@/api/core/dateFormats'
import { getWorkouts } from '@/api/operations/workouts'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
import { QUERY_HOST_WORKOUTS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useNowByDay } from '@/bookings/calendar/useNowByDay'
import { useHostContext } from '@/host/context/HostContext'
import { Screens } from '@/navigation/screens'

import { mapWorkoutToEventCard } from './mapWorkoutToEventCard'

/** The workouts that the host has planned for a day, today unless told, and their cards. */
export const useWorkoutsOfDay = ({ day, pageSize }: { day?: Dayjs; pageSize: number }) => {
  const today = useNowByDay()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  const date = (day ?? today).format(API_DATE_FORMAT)
  const workouts = usePlavernInfiniteQuery(
    [QUERY_HOST_WORKOUTS, hostId, { date, pageSize }],
    getWorkouts({ hostId, dateFrom: date, dateTo: date, pageSize }),
    { getNextPageParam: getNextPaginationParam },
  )

  const cards = workouts.data?.pages.flatMap(({ payload }) =>
    payload.map(workout =>
      mapWorkoutToEventCard({
        workout,
        today,
        onButtonPress: workoutId => navigation.navigate(Screens.WORKOUT_WIZARD, { workoutId }),
        onCardPress: workoutId => navigation.navigate(Screens.WORKOUT_DETAIL, { workoutId }),
      }),
    ),
  )
  return { workouts, cards }
}

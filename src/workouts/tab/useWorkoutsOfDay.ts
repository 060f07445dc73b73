/*
 * Reads a day's workouts in pages and flattens the pages into one list of event cards, whose
 * presses lead to the wizard or to the detail screen. The query is returned beside the cards, so
 * that a list can follow its state.
 */
import { useNavigation } from '@react-navigation/native'
import type { Dayjs } from 'dayjs'

import { API_DATE_FORMAT } from '@/api/core/dateFormats'
import { useNowByDay } from '@/bookings/calendar/useNowByDay'
import { Screens } from '@/navigation/screens'
import { useWorkoutsOn } from '@/workouts/workoutReads'

import { mapWorkoutToEventCard } from './mapWorkoutToEventCard'

/** The workouts that the host has planned for a day, today unless told, and their cards. */
export const useWorkoutsOfDay = ({ day, pageSize }: { day?: Dayjs; pageSize: number }) => {
  // Needed even when `day` is given, because the mapper compares each workout's date with the
  // current day.
  const today = useNowByDay()
  const navigation = useNavigation()
  const date = (day ?? today).format(API_DATE_FORMAT)
  const workouts = useWorkoutsOn(date, pageSize)

  // Stays undefined, rather than an empty array, while there is no data.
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

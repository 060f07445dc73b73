/*
 * Registers the workout screens: the parameters their routes take, the components that load on
 * demand, and the list that ties each route name to its component and look. A new screen with
 * parameters needs an entry in each of the three.
 */
import { lazyScreens } from '@/components/screens/lazyScreens'
import type { HostScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'

/**
 * Merges into the interface of the params module. It exists for the type checker only and adds
 * nothing at runtime.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.WORKOUT_DETAIL]: { workoutId: number }
    [Screens.WORKOUT_WIZARD]: {
      workoutId: number
      /** The member changes scores that are saved already. */
      isScoringEdit?: boolean
    }
    /**
     * Identifies an exercise, whereas the leaderboard below takes the id of one step of a workout.
     */
    [Screens.WORKOUT_COMPONENT_DETAIL]: {
      workoutComponentItemId: number
      workoutComponentItemName: string
    }
    [Screens.WORKOUT_COMPONENT_LEADERBOARD]: {
      workoutComponentId: number
      workoutComponentItemName: string
    }
  }
}

/**
 * The import sits inside a function, so loading this module doesn't load the screen's. The picked
 * name must match an export there.
 */
const WorkoutDetail = lazyScreens(() => import('./detail/WorkoutDetail')).pick('WorkoutDetail')
const WorkoutWizardScreen = lazyScreens(() => import('./wizard/WorkoutWizard')).pick('WorkoutWizardScreen')
const CompletedWorkoutList = lazyScreens(() => import('./records/CompletedWorkoutList')).pick(
  'CompletedWorkoutList',
)
const WorkoutComponentScoringsList = lazyScreens(() => import('./records/WorkoutComponentScoringsList')).pick(
  'WorkoutComponentScoringsList',
)
const WorkoutComponentLeaderboardList = lazyScreens(
  () => import('./records/WorkoutComponentLeaderboardList'),
).pick('WorkoutComponentLeaderboardList')

/**
 * The wizard alone turns off the navigator's header.
 */
export const workoutHostScreens: HostScreen[] = [
  { name: Screens.WORKOUT_DETAIL, look: 'detail', component: WorkoutDetail },
  {
    name: Screens.WORKOUT_WIZARD,
    look: 'page',
    component: WorkoutWizardScreen,
    options: { headerShown: false },
  },
  { name: Screens.HOST_WORKOUTS_COMPLETED, look: 'page', component: CompletedWorkoutList },
  { name: Screens.WORKOUT_COMPONENT_DETAIL, look: 'page', component: WorkoutComponentScoringsList },
  { name: Screens.WORKOUT_COMPONENT_LEADERBOARD, look: 'page', component: WorkoutComponentLeaderboardList },
]

/*
 * Declares the params of the session screens and lists the screens for the host's navigation, each
 * with its look. The param types are merged into the RouteParams of the whole app, so a new screen
 * needs its params in the declaration as well as its entry in the list. The components come
 * through lazyScreens, which is handed a function around each import.
 */
import type { BookedForMember } from '@/bookings/memberEvents/getEventCardPressParams'
import { lazyScreens } from '@/components/screens/lazyScreens'
import type { HostScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'

import type { SpecialSessionType } from './filter/filterParams'

declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.SESSION_DETAIL]: {
      /** Of a hybrid class the in-person half. */
      sessionId: number
      hybridOnlineSessionId?: number
      showHeroImageSkeleton?: boolean
      /** The booking that the member opened. */
      bookedForMember?: BookedForMember
    }
    [Screens.SESSION_DETAIL_FEATURED_MEMBERSHIP_SELECT]: { sessionId: number }
    [Screens.SESSION_DETAIL_WORKOUT_PARTICIPANTS]: { sessionId: number }
    [Screens.WORKOUT_RELATED_SESSIONS]: { workoutId: number }
    /**
     * The filter has screens of its own, so its params name the inner screen and carry the params
     * for it. SESSION_FILTER_ROOT is typed below for that reason but has no entry in
     * sessionHostScreens.
     */
    [Screens.SESSION_FILTER]: {
      screen: typeof Screens.SESSION_FILTER_ROOT
      params: { specialSessionType: SpecialSessionType }
    }
    [Screens.SESSION_FILTER_ROOT]: { specialSessionType: SpecialSessionType }
  }
}

/**
 * The import stands inside a function, so evaluating this module doesn't by itself start it. The
 * picked name must be one that the imported module exports.
 */
const SessionDetail = lazyScreens(() => import('./detail/SessionDetail')).pick('SessionDetail')
const SessionWorkoutParticipantsList = lazyScreens(
  () => import('./detail/people/SessionWorkoutParticipantsList'),
).pick('SessionWorkoutParticipantsList')
const SessionDetailFeaturedMembershipsSelection = lazyScreens(
  () => import('./detail/memberships/SessionDetailFeaturedMembershipsSelection'),
).pick('SessionDetailFeaturedMembershipsSelection')
const WorkoutRelatedSessionsList = lazyScreens(() => import('./list/WorkoutRelatedSessionsList')).pick(
  'WorkoutRelatedSessionsList',
)
const SessionFilterNavigator = lazyScreens(() => import('./filter/screens/SessionFilterNavigator')).pick(
  'SessionFilterNavigator',
)

export const sessionHostScreens: HostScreen[] = [
  { name: Screens.SESSION_DETAIL, look: 'detail', component: SessionDetail },
  {
    name: Screens.SESSION_DETAIL_WORKOUT_PARTICIPANTS,
    look: 'page',
    component: SessionWorkoutParticipantsList,
  },
  {
    name: Screens.SESSION_DETAIL_FEATURED_MEMBERSHIP_SELECT,
    look: 'modal',
    component: SessionDetailFeaturedMembershipsSelection,
  },
  { name: Screens.WORKOUT_RELATED_SESSIONS, look: 'page', component: WorkoutRelatedSessionsList },
  { name: Screens.SESSION_FILTER, look: 'modal', component: SessionFilterNavigator },
]

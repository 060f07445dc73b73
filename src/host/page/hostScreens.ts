/*
 * Lists the screens that open within a host as plain data: a name, a component, a look and, where
 * needed, stack options. The entries built with lazyScreens reach their module through a dynamic
 * import and pick one named export from it, while HostRoot and StandInScreen are imported
 * directly. The array registers nothing by itself. The look is only a word, which the code that
 * builds the stack has to turn into header options.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'

import { lazyScreens } from '@/components/screens/lazyScreens'
import { HostRoot } from './root/HostRoot'
import { Screens } from '@/navigation/screens'

import { StandInScreen } from '@/components/standIn/StandInScreen'

/**
 * One entry of the list. The component type has no required props, so a screen that needs
 * parameters can't ask for them as props here and has to get them in another way, such as from its
 * route. A new look must be added to the union below and also handled wherever looks are turned
 * into options.
 */
export type HostScreen = {
  name: Screens
  component: ComponentType
  /** `page` has the stack's header; `detail` a see-through one over its picture; `modal` draws its own. */
  look: 'page' | 'detail' | 'modal'
  /**
   * Native stack options for this one screen. Only the checkout sets them, to switch off the
   * gesture that would close it.
   */
  options?: NativeStackNavigationOptions
}

/**
 * Shared by two entries, since the upcoming and the attended list are exports of the same module:
 * each picks its own by name. The name given to pick has to match the export, so renaming a list
 * there means changing it here too.
 */
const bookingLists = lazyScreens(() => import('@/bookings/lists/HostBookingLists'))

/** The screens that open within a host. */
export const hostScreens: HostScreen[] = [
  { name: Screens.HOST_ROOT, look: 'page', component: HostRoot },
  { name: Screens.HOST_APPOINTMENT_WIZZARD, look: 'modal', component: StandInScreen },
  {
    name: Screens.ALL_MEMBER_RANKINGS_LIST,
    look: 'modal',
    component: lazyScreens(() => import('./rankings/AllMemberCustomerRankingsList')).pick(
      'AllMemberCustomerRankingsList',
    ),
  },
  {
    name: Screens.TEACHER_BIO,
    look: 'modal',
    component: lazyScreens(() => import('@/host/teachers/TeacherBio')).pick('TeacherBio'),
  },
  {
    name: Screens.HOST_UPCOMING_EVENTS_LIST,
    look: 'modal',
    component: bookingLists.pick('AllHostUpcomingEventsList'),
  },
  {
    name: Screens.HOST_ATTENDED_EVENTS_LIST,
    look: 'modal',
    component: bookingLists.pick('AllHostAttendedEventsList'),
  },
  { name: Screens.VIDEO_LIST, look: 'modal', component: StandInScreen },
  { name: Screens.MEMBERSHIP_DETAIL, look: 'modal', component: StandInScreen },
  {
    name: Screens.CUSTOMER_RANKING_DETAIL,
    look: 'detail',
    component: lazyScreens(() => import('./rankings/CustomerRankingDetail')).pick('CustomerRankingDetail'),
  },
  { name: Screens.BOUGHT_MEMBERSHIP_DETAIL, look: 'modal', component: StandInScreen },
  { name: Screens.APPOINTMENT_DETAIL, look: 'modal', component: StandInScreen },
  {
    name: Screens.HOST_CHECKOUT,
    look: 'modal',
    component: StandInScreen,
    // A swipe must not throw away what the member has filled in.
    options: { gestureEnabled: false },
  },
  {
    name: Screens.SESSION_DETAIL,
    look: 'detail',
    component: lazyScreens(() => import('@/sessions/detail/SessionDetail')).pick('SessionDetail'),
  },
  {
    name: Screens.SESSION_DETAIL_WORKOUT_PARTICIPANTS,
    look: 'page',
    component: lazyScreens(() => import('@/sessions/detail/people/SessionWorkoutParticipantsList')).pick(
      'SessionWorkoutParticipantsList',
    ),
  },
  {
    name: Screens.SESSION_DETAIL_FEATURED_MEMBERSHIP_SELECT,
    look: 'modal',
    component: lazyScreens(
      () => import('@/sessions/detail/memberships/SessionDetailFeaturedMembershipsSelection'),
    ).pick('SessionDetailFeaturedMembershipsSelection'),
  },
  {
    name: Screens.SESSION_FILTER,
    look: 'modal',
    component: lazyScreens(() => import('@/sessions/filter/screens/SessionFilterNavigator')).pick(
      'SessionFilterNavigator',
    ),
  },
  { name: Screens.COLLECTION_VIDEO_DETAIL, look: 'modal', component: StandInScreen },
  { name: Screens.COURSE_DETAIL, look: 'modal', component: StandInScreen },
  { name: Screens.ACTIVE_MEMBERSHIPS, look: 'modal', component: StandInScreen },
  {
    name: Screens.HOST_LOCATION_SELECT,
    look: 'modal',
    component: lazyScreens(() => import('@/host/locations/HostLocationSelect')).pick('HostLocationSelect'),
  },
  {
    name: Screens.HOST_CHILD_SELECT,
    look: 'modal',
    component: lazyScreens(() => import('@/account/children/HostChildSelect')).pick('HostChildSelect'),
  },
  {
    name: Screens.HOST_MEMBER_KEY,
    look: 'modal',
    component: lazyScreens(() => import('./memberKey/HostMemberKey')).pick('HostMemberKey'),
  },
  { name: Screens.WORKOUT_DETAIL, look: 'modal', component: StandInScreen },
]

/*
 * Gathers the screens of a host into one list, from which the navigator builds its stack. Screens
 * defined here are mostly loaded lazily, while the root is imported directly because the stack
 * starts on it. Other features contribute their own lists, which are spread in at the end. Each
 * entry pairs a route name with a component and a look, and the look selects the header and
 * presentation options.
 */
import { accountHostScreens } from '@/account/accountScreens'
import type { Teacher } from '@/api/records/hosts'
import { appointmentHostScreens } from '@/appointments/appointmentScreens'
import { checkoutHostScreens } from '@/checkout/checkoutScreens'
import { lazyScreens } from '@/components/screens/lazyScreens'
import { membershipHostScreens } from '@/memberships/membershipScreens'
import type { HostScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { ondemandHostScreens } from '@/ondemand/ondemandScreens'
import { sessionHostScreens } from '@/sessions/sessionScreens'
import { workoutHostScreens } from '@/workouts/workoutScreens'

import { HostRoot } from './root/HostRoot'

/**
 * Merges the parameters of these routes into the app-wide type, so navigating to them is checked
 * by the compiler. A new screen that takes parameters needs its entry here.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.ALL_MEMBER_RANKINGS_LIST]: { isActive: boolean }
    [Screens.CUSTOMER_RANKING_DETAIL]: { customerRankingMemberId: number }
    [Screens.TEACHER_BIO]: { teacher: Teacher }
  }
}

/**
 * Kept whole rather than picked at once, because two screens below come from this one module and
 * share its loader.
 */
const bookingLists = lazyScreens(() => import('@/bookings/lists/HostBookingLists'))
/**
 * The name given to `pick` must match an export of the imported module, as with the other lazy
 * screens here.
 */
const AllMemberCustomerRankingsList = lazyScreens(
  () => import('./rankings/AllMemberCustomerRankingsList'),
).pick('AllMemberCustomerRankingsList')
const CustomerRankingDetail = lazyScreens(() => import('./rankings/CustomerRankingDetail')).pick(
  'CustomerRankingDetail',
)
const TeacherBio = lazyScreens(() => import('@/host/teachers/TeacherBio')).pick('TeacherBio')
const HostLocationSelect = lazyScreens(() => import('@/host/locations/HostLocationSelect')).pick(
  'HostLocationSelect',
)
const HostMemberKey = lazyScreens(() => import('./memberKey/HostMemberKey')).pick('HostMemberKey')

/** The screens that open within a host. */
export const hostScreens: HostScreen[] = [
  { name: Screens.HOST_ROOT, look: 'page', component: HostRoot },
  {
    name: Screens.ALL_MEMBER_RANKINGS_LIST,
    look: 'modal',
    component: AllMemberCustomerRankingsList,
  },
  { name: Screens.CUSTOMER_RANKING_DETAIL, look: 'detail', component: CustomerRankingDetail },
  { name: Screens.TEACHER_BIO, look: 'modal', component: TeacherBio },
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
  { name: Screens.HOST_LOCATION_SELECT, look: 'modal', component: HostLocationSelect },
  { name: Screens.HOST_MEMBER_KEY, look: 'modal', component: HostMemberKey },
  ...sessionHostScreens,
  ...checkoutHostScreens,
  ...appointmentHostScreens,
  ...membershipHostScreens,
  ...ondemandHostScreens,
  ...workoutHostScreens,
  ...accountHostScreens,
]

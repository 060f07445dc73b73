/*
 * Registers the home tab's two modal lists and loads their code lazily.
 */
import type { MemberEventsType } from '@/api/enumerations/memberEvents'
import { Screens } from '@/navigation/screens'
import { lazyScreens } from '@/components/screens/lazyScreens'
import type { RootScreen } from '@/navigation/routes'

/**
 * Merging into the shared interface is what types the parameter wherever this screen is opened or
 * read.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.ALL_MEMBER_EVENTS_LIST]: { type: MemberEventsType }
  }
}

/**
 * The picked name has to match the export of the imported module.
 */
const AllMemberEventsList = lazyScreens(() => import('./AllMemberEventsList')).pick('AllMemberEventsList')
const AllFavoriteVideosList = lazyScreens(() => import('./favorites/AllFavoriteVideosList')).pick(
  'AllFavoriteVideosList',
)

export const homeRootScreens: RootScreen[] = [
  { name: Screens.ALL_MEMBER_EVENTS_LIST, look: 'modal', component: AllMemberEventsList },
  { name: Screens.ALL_MEMBER_FAVORITE_VIDEOS_LIST, look: 'modal', component: AllFavoriteVideosList },
]

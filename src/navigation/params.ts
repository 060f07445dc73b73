import type { EntityType } from '@/api/enumerations/entities'
import type { MemberEventsType } from '@/api/enumerations/memberEvents'
import type { Teacher } from '@/api/records/hosts'
import type { SpecialSessionType } from '@/sessions/filter/filterParams'
import type { BookedForMember } from '@/bookings/rules/getEventCardPressParams'
import type { PictureSource } from '@ui/platform/pictureTypes'

import type { HostTabs } from './hostTabs'
import type { Screens } from './screens'

/**
 * The parameters of each route that takes any. A feature states its own here, with type-only imports:
 * this folder draws nothing.
 */
export interface RouteParams {
  [Screens.LOGIN]: { email?: string } | undefined
  [Screens.FORGOTTEN_PASSWORD_EMAIL_SENT]: { email: string }
  [Screens.FORGOTTEN_PASSWORD_CREATE_PASSWORD]:
    { email?: string; code?: string; isSignUp?: boolean } | undefined
  [Screens.AFTER_SIGN_UP_HOST_DISCOVERY_SUCCESS]: { hostIds: number[] }
  [Screens.ALL_MEMBER_EVENTS_LIST]: { type: MemberEventsType }
  [Screens.HOST_DISCOVERY]: {
    screen: typeof Screens.HOST_DISCOVERY_PERMISSIONS | typeof Screens.HOST_DISCOVERY_SEARCH
  }
  [Screens.HOST_DISCOVERY_SUCCESS]: { hostIds: number[] }
  /** As written in the link. */
  [Screens.CHECKOUT_REDIRECT]: { entityType: string; id: string }
  [Screens.HOST]: {
    hostId: number
    /** The name and logo that the member tapped. */
    hostName?: string
    profileImage?: PictureSource
    /** The tabs to begin with, the most preferred first. */
    initialTab?: HostTabs[]
    /** A screen of the host to open in place of its page, with that screen's parameters. */
    screen?: Screens
    params?: object
  }
  [Screens.INBOX_CHAT]: { hostId: number }
  [Screens.HOST_CHECKOUT]: {
    entityType: EntityType
    id?: number
    /** The online half of a hybrid class. */
    hybridOnlineSessionId?: number
    /** Booked right after the purchase of a membership. */
    autoBookSessionId?: number
    giftCardValue?: number
    spotfillerAttemptId?: number
  }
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
  [Screens.ALL_MEMBER_RANKINGS_LIST]: { isActive: boolean }
  [Screens.CUSTOMER_RANKING_DETAIL]: { customerRankingMemberId: number }
  [Screens.SESSION_FILTER]: {
    screen: typeof Screens.SESSION_FILTER_ROOT
    params: { specialSessionType: SpecialSessionType }
  }
  [Screens.SESSION_FILTER_ROOT]: { specialSessionType: SpecialSessionType }
  [Screens.TEACHER_BIO]: { teacher: Teacher }
  [Screens.MEMBERSHIP_DETAIL]: { membershipId: number }
  [Screens.WORKOUT_DETAIL]: { workoutId: number }
}

/** Every route by name; one without stated parameters takes none. */
export type RootParamList = {
  [Name in Screens]: Name extends keyof RouteParams ? RouteParams[Name] : undefined
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library's way to learn the routes
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RootParams {}
  }
}
type RootParams = RootParamList

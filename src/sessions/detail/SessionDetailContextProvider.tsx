/*
 * Combines the session record with the signed-in member, the chosen children, the host and the
 * current time, and shares the result through the session context. The standing comes first, as it
 * decides whether memberships to pay with are requested. The booked accounts and the end of the
 * session then decide whether a review is read.
 */
import type { PropsWithChildren } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { MemberEventStateType } from '@/api/enumerations/wire'
import { getSessionCompatibleBoughtMemberships } from '@/api/operations/boughtMemberships'
import { QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { BasicSession } from '@/api/records/sessions'
import { getIsBookAgainActiveForSession, getSessionStanding } from '@/bookings/availability/sessionState'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import { isSessionCancellable } from '@/bookings/cancellation/cancellability'
import { useBookingReview } from '@/bookings/review/useBookingReview'
import { useHost } from '@/host/context/useHost'
import type { RouteParams } from '@/navigation/params'
import type { Screens } from '@/navigation/screens'
import { useHostHasBoughtMembershipsWithGuestPasses } from '@/sessions/list/useHostHasBoughtMembershipsWithGuestPasses'

import { getBookedAccounts } from './getBookedAccounts'
import { SessionDetailContext } from './SessionDetailContext'

/**
 * The route's parameters go in as they are, except for the flag that only the loading skeleton
 * needs.
 */
type SessionDetailContextProviderProps = PropsWithChildren<
  Omit<RouteParams[typeof Screens.SESSION_DETAIL], 'showHeroImageSkeleton'> & {
    basicSession: BasicSession
    /** The record is newer than the page, and with it what it tells of bookings. */
    isReadSinceOpened: boolean
    /** The children for whom the member looks at the host. */
    childIds: number[]
  }
>

/** Works out what a session is for the member. */
export function SessionDetailContextProvider({
  sessionId,
  hybridOnlineSessionId,
  bookedForMember,
  basicSession,
  isReadSinceOpened,
  childIds,
  children,
}: SessionDetailContextProviderProps) {
  // The standing, the past check and the cancellability all use this one value, so they can't
  // disagree within a render.
  const now = useNowByMinute()
  const { memberId } = useAuth().user
  const { host } = useHost()
  const { hasActiveGuestPassMemberships = false } = useHostHasBoughtMembershipsWithGuestPasses()

  const { state: sessionState } = getSessionStanding(
    {
      session: basicSession,
      memberId,
      bookAgain: getIsBookAgainActiveForSession({
        isChildSelectorActive: childIds.length > 0,
        host,
        session: basicSession,
        hasActiveGuestPassMemberships,
      }),
    },
    now,
  )
  // The end counts, not the start: a session from 10:00 to 11:00 is still not past at 11:00 sharp,
  // only after it.
  const isInPast = now > Date.parse(basicSession.endsAt)
  // For member 7 with children 8 and 9 the told ids are [7, 8, 9]. They are empty when the record
  // is older than the page or the session is over.
  const accounts = getBookedAccounts({
    session: basicSession,
    sessionId,
    openedBooking: bookedForMember,
    // A visit can't be cancelled any more.
    toldMemberIds: isReadSinceOpened && !isInPast ? [memberId, ...childIds] : [],
  })
  const { bookedForMembers } = accounts
  // The member's own booking goes first, and the first booked account is used only if the member
  // isn't among them. If the member's own entry has no booking id, the result is undefined and the
  // others aren't tried.
  const reviewedBookingId =
    (bookedForMembers.find(({ member }) => member.id === memberId) ?? bookedForMembers[0])
      ?.sessionBookingId ?? undefined

  // The hook has to run in each render, so undefined stands for "no review to read": before the
  // end, or without a booking.
  const review = useBookingReview(
    isInPast && reviewedBookingId ? { sessionBookingId: reviewedBookingId } : undefined,
  )
  const { data: sessionCompatibleMemberships } = useMembershipsToPayWith(sessionId, {
    enabled: sessionState === MemberEventStateType.AVAILABLE,
  })

  // The spreads add the booked and waitlisted accounts and the state of the review.
  // reviewedBookingId is set before the session ends too, so it alone doesn't mean that a review
  // is due.
  return (
    <SessionDetailContext
      value={{
        basicSession,
        sessionState,
        loggedInMemberSessionStatus: basicSession.sessionMemberStatuses.find(
          ({ member }) => member.id === memberId,
        ),
        ...accounts,
        sessionCompatibleMemberships,
        reviewedBookingId,
        ...review,
        isInPast,
        isCancellable: isSessionCancellable({ session: basicSession }, now),
        hostSelectedMemberChildren: childIds,
        hybridOnlineSessionId,
      }}
    >
      {children}
    </SessionDetailContext>
  )
}

/**
 * Asks for memberships that cover one ticket. The session id is part of the key, so each session
 * has its own cached answer.
 */
const useMembershipsToPayWith = (sessionId: number, options: { enabled: boolean }) =>
  usePlavernQuery(
    [QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE, { sessionId }],
    getSessionCompatibleBoughtMemberships({ sessionId, tickets: 1 }),
    options,
  )

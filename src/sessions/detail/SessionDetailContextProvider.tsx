import type { PropsWithChildren } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { MemberEventStateType } from '@/api/enumerations/wire'
import { getSessionCompatibleBoughtMemberships } from '@/api/operations/boughtMemberships'
import { QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { BasicSession } from '@/api/records/sessions'
import { BaseDetailSkeleton } from '@/components/detail/BaseDetailSkeleton'
import { DetailLoadFailed } from '@/components/detail/DetailLoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import type { RouteParams } from '@/navigation/params'
import type { Screens } from '@/navigation/screens'
import { useHostHasBoughtMembershipsWithGuestPasses } from '@/sessions/list/useHostHasBoughtMembershipsWithGuestPasses'
import { useBookingReview } from '@/bookings/review/useBookingReview'
import { isSessionCancellable } from '@/bookings/rules/cancellability'
import { getIsBookAgainActiveForSession, getSessionStanding } from '@/bookings/rules/sessionState'

import { getBookedAccounts } from './getBookedAccounts'
import { SessionDetailContext } from './SessionDetailContext'
import { useBasicSession } from './useBasicSession'

type SessionDetailContextProviderProps = PropsWithChildren<RouteParams[typeof Screens.SESSION_DETAIL]>

/** Loads a session of the current host, and works out what it is for the member. */
export function SessionDetailContextProvider({
  showHeroImageSkeleton,
  ...props
}: SessionDetailContextProviderProps) {
  const { hostId } = useHostContext()
  const childIds = useHostChoices().getHostSelectedMemberChildren(hostId)
  const { basicSession, isError, refetch, judgedAt } = useBasicSession(props.sessionId, childIds)

  if (basicSession) {
    return <LoadedSession {...props} basicSession={basicSession} judgedAt={judgedAt} childIds={childIds} />
  }
  if (isError) return <DetailLoadFailed onRetry={() => void refetch()} />
  return <BaseDetailSkeleton showHeroImage={showHeroImageSkeleton} showProperties />
}

type LoadedSessionProps = SessionDetailContextProviderProps & {
  basicSession: BasicSession
  judgedAt: number
  childIds: number[]
}

function LoadedSession({
  sessionId,
  hybridOnlineSessionId,
  bookedForMember,
  basicSession,
  judgedAt,
  childIds,
  children,
}: LoadedSessionProps) {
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
    judgedAt,
  )
  const accounts = getBookedAccounts({ session: basicSession, sessionId, openedBooking: bookedForMember })
  const { bookedForMembers } = accounts
  const isInPast = judgedAt > Date.parse(basicSession.endsAt)
  const reviewedBookingId =
    (bookedForMembers.find(({ member }) => member.id === memberId) ?? bookedForMembers[0])
      ?.sessionBookingId ?? undefined

  const review = useBookingReview(
    isInPast && reviewedBookingId ? { sessionBookingId: reviewedBookingId } : undefined,
  )
  const { data: sessionCompatibleMemberships } = usePlavernQuery(
    [QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE, { sessionId }],
    getSessionCompatibleBoughtMemberships({ sessionId, tickets: 1 }),
    { enabled: sessionState === MemberEventStateType.AVAILABLE },
  )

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
        isCancellable: isSessionCancellable({ session: basicSession }, judgedAt),
        hostSelectedMemberChildren: childIds,
        hybridOnlineSessionId,
      }}
    >
      {children}
    </SessionDetailContext>
  )
}

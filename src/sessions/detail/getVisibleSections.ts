import { MemberEventStateType } from '@/api/enumerations/wire'
import { getShouldFeatureMemberships } from '@/host/memberships/featured/getShouldFeatureMemberships'

import type { SessionDetailContextValue } from './SessionDetailContext'

/** Which parts of the session's page have something to say to the member, where the record alone can't tell. */
export const getVisibleSections = ({
  basicSession: { room, sessionMemberStatuses },
  sessionState,
  bookedForMembers,
  waitlistMembers,
  sessionCompatibleMemberships,
  existingReview,
  isFetchingReviewData,
  isInPast,
}: SessionDetailContextValue) => {
  const isWaiting = waitlistMembers.length > 0

  return {
    isAddToCalendarVisible: sessionMemberStatuses.length > 0 && !isInPast && !isWaiting,
    isSpotSectionVisible:
      !!room?.spotLabelPairs && sessionMemberStatuses.some(({ roomSpotId }) => roomSpotId),
    // Until it's known what the member has, the host's memberships are worth a look.
    isFeaturedMembershipsSectionVisible:
      sessionState === MemberEventStateType.AVAILABLE &&
      (!sessionCompatibleMemberships || getShouldFeatureMemberships(sessionCompatibleMemberships)),
    isReviewSectionVisible: !!existingReview || isFetchingReviewData,
    isCancelButtonVisible: (bookedForMembers.length > 0 || isWaiting) && !isInPast,
  }
}

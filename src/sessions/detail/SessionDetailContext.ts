import { createContext, use } from 'react'

import type { MemberEventStateType } from '@/api/enumerations/wire'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import type { CustomerReview } from '@/api/records/reviews'
import type { BasicSession, SessionMemberStatus } from '@/api/records/sessions'

import type { BookedAccount } from './getBookedAccounts'

export type SessionDetailContextValue = {
  basicSession: BasicSession
  /** What the session is for the member. */
  sessionState: MemberEventStateType
  /** The signed-in member's own standing. */
  loggedInMemberSessionStatus?: SessionMemberStatus
  bookedForMembers: BookedAccount[]
  waitlistMembers: BookedAccount[]
  /** Asked for only while the session can be booked. */
  sessionCompatibleMemberships?: CompatibleBoughtMembership[]
  /** The booking that the member can review. */
  reviewedBookingId?: number
  existingReview?: CustomerReview
  isFetchingReviewData: boolean
  /** Set after the member's review could not be read. */
  retryReview?: () => void
  isInPast: boolean
  isCancellable: boolean
  /** The children for whom the member looks at the host. */
  hostSelectedMemberChildren: number[]
  hybridOnlineSessionId?: number
}

export const SessionDetailContext = createContext<SessionDetailContextValue | undefined>(undefined)

export const useSessionDetail = () => {
  const value = use(SessionDetailContext)
  if (!value) throw new Error('useSessionDetail hook can be used only inside SessionDetailContextProvider')
  return value
}

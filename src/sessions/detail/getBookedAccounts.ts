import type { MemberChild } from '@/api/records/children'
import type { BasicSession } from '@/api/records/sessions'
import type { CancellableMember } from '@/bookings/cancellation/cancellableMember'
import type { BookedForMember } from '@/bookings/rules/getEventCardPressParams'

/** A booking or a waitlist place that one of the member's accounts has on the session. */
export type BookedAccount = {
  member: MemberChild
  sessionBookingId?: number | null
  sessionBookingWaitlistId?: number | null
  roomSpotId?: number | null
  placeInWaitlist?: number | null
  /** The place is in the streamed half of a hybrid class, or the session is streamed as a whole. */
  isOnlineSession?: boolean
}

type AccountLists = { bookedForMembers: BookedAccount[]; waitlistMembers: BookedAccount[] }

type SessionHalves = Pick<BasicSession, 'id' | 'inPerson' | 'onlineSessionId'>

const getIsOnlineSession = (bookedSessionId: number, { id, inPerson, onlineSessionId }: SessionHalves) =>
  onlineSessionId ? onlineSessionId === bookedSessionId : id === bookedSessionId && !inPerson

type BookedAccountsInput = {
  session: SessionHalves & Pick<BasicSession, 'sessionMemberStatuses'>
  /** The id and the booking that the screen was opened with. */
  sessionId: number
  openedBooking?: BookedForMember
}

/** Who is booked and who waits. A booking from which the screen was opened stands alone in its list. */
export const getBookedAccounts = ({
  session,
  sessionId,
  openedBooking,
}: BookedAccountsInput): AccountLists => {
  const accounts: BookedAccount[] = session.sessionMemberStatuses.map(entry => ({
    ...entry,
    isOnlineSession: getIsOnlineSession(entry.sessionId, session),
  }))
  const opened = openedBooking?.member && { ...openedBooking, member: openedBooking.member }

  return {
    bookedForMembers: opened?.sessionBookingId
      ? [{ ...opened, isOnlineSession: getIsOnlineSession(sessionId, session) }]
      : accounts.filter(account => account.sessionBookingId),
    waitlistMembers: opened?.sessionBookingWaitlistId
      ? [opened]
      : accounts.filter(account => account.sessionBookingWaitlistId),
  }
}

/** What can be cancelled, waitlist places first. An account with both a booking and a place stands for each. */
export const getCancellableAccounts = ({
  bookedForMembers,
  waitlistMembers,
}: AccountLists): CancellableMember[] => [
  ...waitlistMembers.map(({ member, sessionBookingWaitlistId }) => ({ member, sessionBookingWaitlistId })),
  ...bookedForMembers.map(({ member, sessionBookingId, isOnlineSession }) => ({
    member,
    sessionBookingId,
    isOnline: isOnlineSession,
  })),
]

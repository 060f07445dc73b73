import type { MemberChild } from '@/api/records/children'
import type { BasicSession } from '@/api/records/sessions'
import type { CancellableMember } from '@/bookings/cancellation/cancellableMember'
import type { BookedForMember } from '@/bookings/memberEvents/getEventCardPressParams'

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
  /** Whose bookings the session's record tells by now. Of others only the opened one is known. */
  toldMemberIds?: number[]
}

/**
 * Who is booked and who waits. A booking from which the screen was opened stands alone in its list, until the record
 * tells that it was cancelled. Of several bookings that an account has it tells one: only without any is the opened one
 * gone.
 */
export const getBookedAccounts = ({
  session,
  sessionId,
  openedBooking,
  toldMemberIds = [],
}: BookedAccountsInput): AccountLists => {
  const accounts: BookedAccount[] = session.sessionMemberStatuses.map(entry => ({
    ...entry,
    isOnlineSession: getIsOnlineSession(entry.sessionId, session),
  }))
  const { member } = openedBooking ?? {}
  const hasStanding = (account: BookedAccount) =>
    account.member.id === member?.id &&
    (openedBooking?.sessionBookingId ? account.sessionBookingId : account.sessionBookingWaitlistId)
  const isCancelled = member && toldMemberIds.includes(member.id) && !accounts.some(hasStanding)
  const opened = member && !isCancelled ? { ...openedBooking, member } : undefined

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

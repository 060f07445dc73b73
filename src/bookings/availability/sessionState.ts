import { MemberEventStateType, SessionStatus } from '@/api/enumerations/wire'
import type { Host } from '@/api/records/hosts'
import type { SessionMemberStatus } from '@/api/records/sessions'

type EventStateInput = { sessionStatuses: readonly SessionStatus[]; allowWaitlist?: boolean }

// The first status that applies decides.
const STATES_BY_STATUS = [
  [SessionStatus.SESSION_CANCELLED, MemberEventStateType.CANCELED],
  [SessionStatus.SESSION_CLOSED, MemberEventStateType.CLOSED],
  [SessionStatus.SESSION_BOOKED, MemberEventStateType.BOOKED],
  [SessionStatus.WAITLIST_BOOKED, MemberEventStateType.WAITLIST_BOOKED],
  [SessionStatus.WAITLIST_FULL, MemberEventStateType.FULL],
] as const

export const getSessionEventState = ({
  sessionStatuses,
  allowWaitlist,
}: EventStateInput): MemberEventStateType => {
  const decided = STATES_BY_STATUS.find(([status]) => sessionStatuses.includes(status))
  if (decided) return decided[1]
  if (!sessionStatuses.includes(SessionStatus.SESSION_FULL)) return MemberEventStateType.AVAILABLE
  return allowWaitlist ? MemberEventStateType.WAITLIST_AVAILABLE : MemberEventStateType.FULL
}

/** Whether the member can book once more: a free place, or a place on the waitlist. */
export type BookAgainFlags = { normal: boolean; waitlist: boolean }

type BookAgainInput = {
  /** The member has chosen children to book for. */
  isChildSelectorActive: boolean
  host?: Pick<Host, 'memberChildrenSettings'>
  session?: { alwaysShowChildrenWhenBooking?: boolean }
  hasActiveGuestPassMemberships: boolean
}

// Constants, so that a list doesn't render its cards again for an equal answer.
const NOT_AGAIN: BookAgainFlags = { normal: false, waitlist: false }
/** Guests need free places: nobody waits for them. */
const FOR_GUESTS: BookAgainFlags = { normal: true, waitlist: false }
const FOR_CHILDREN: BookAgainFlags = { normal: true, waitlist: true }

export const getIsBookAgainActiveForSession = ({
  isChildSelectorActive,
  host,
  session,
  hasActiveGuestPassMemberships,
}: BookAgainInput): BookAgainFlags => {
  const isForChildren =
    host?.memberChildrenSettings?.alwaysShowChildrenWhenBooking ||
    session?.alwaysShowChildrenWhenBooking ||
    isChildSelectorActive
  if (isForChildren) return FOR_CHILDREN
  return hasActiveGuestPassMemberships ? FOR_GUESTS : NOT_AGAIN
}

type StandingInput = {
  session: {
    sessionStatus: readonly SessionStatus[]
    sessionMemberStatuses: readonly SessionMemberStatus[]
    allowWaitlist: boolean
    endsAt: string
  }
  /** The signed-in member. */
  memberId: number
  bookAgain: BookAgainFlags
}

/** What the session is for the member. Where another booking is possible, the own one doesn't count. */
export const getSessionStanding = ({ session, memberId, bookAgain }: StandingInput, now: number) => {
  const { sessionStatus, sessionMemberStatuses, allowWaitlist } = session
  const { SESSION_CLOSED, SESSION_FULL } = SessionStatus
  const canBookAgain = sessionStatus.includes(SESSION_FULL) ? bookAgain.waitlist : bookAgain.normal
  // Booking closes before the end: until then the own entry says more.
  const isClosedEarly = sessionStatus.includes(SESSION_CLOSED) && now < Date.parse(session.endsAt)
  const own =
    isClosedEarly || !canBookAgain
      ? sessionMemberStatuses.find(({ member }) => member.id === memberId)
      : undefined
  const others = isClosedEarly ? sessionStatus.filter(status => status !== SESSION_CLOSED) : sessionStatus

  return {
    state: getSessionEventState({
      sessionStatuses: own ? [...others, own.sessionStatus] : sessionStatus,
      allowWaitlist,
    }),
    isAlreadyBooked: !own && canBookAgain && sessionMemberStatuses.length > 0,
  }
}

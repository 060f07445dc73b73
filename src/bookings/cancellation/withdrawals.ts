import type { MemberChild } from '@/api/records/children'

import type { CancellableMember } from './cancellableMember'

type WithdrawalKind = 'session-waitlist' | 'session-booking' | 'appointment' | 'appointment-waitlist'

/** One thing to withdraw for one account. */
export type Withdrawal = {
  key: string
  kind: WithdrawalKind
  /** Of the booking or the waitlist place. */
  id: number
  member: MemberChild
  /** Set where the same person could withdraw something else too. */
  distinction?: 'waitlist' | 'online' | 'in-person'
}

// A booking comes first: it is what a button that reads "Cancel" means.
const idsOf = (entry: CancellableMember) =>
  [
    ['session-booking', entry.sessionBookingId],
    ['session-waitlist', entry.sessionBookingWaitlistId],
    ['appointment', entry.appointmentReservationId],
    ['appointment-waitlist', entry.appointmentWaitlistId],
  ] as const

const distinguish = (kind: WithdrawalKind, isOnline?: boolean) => {
  if (isWaitlist(kind)) return 'waitlist'
  return isOnline ? 'online' : 'in-person'
}

/** A person can hold a booking and a waitlist place, or two bookings of one hybrid class: each stands alone. */
export const listWithdrawals = (entries: readonly CancellableMember[]): Withdrawal[] => {
  const withdrawals = entries.flatMap(entry =>
    idsOf(entry).flatMap(([kind, id]) =>
      id ? [{ key: `${entry.member.id}-${kind}-${id}`, kind, id, ...entry }] : [],
    ),
  )
  const countOf = (memberId: number) => withdrawals.filter(({ member }) => member.id === memberId).length

  return withdrawals.map(({ key, kind, id, member, isOnline }) => ({
    key,
    kind,
    id,
    member,
    distinction: countOf(member.id) > 1 ? distinguish(kind, isOnline) : undefined,
  }))
}

export const isWaitlist = (kind?: WithdrawalKind) =>
  kind === 'session-waitlist' || kind === 'appointment-waitlist'

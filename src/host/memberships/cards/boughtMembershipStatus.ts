import type { BoughtMembership } from '@/api/records/memberships'
import { MembershipContractStatus, MembershipStatus } from '@/components/memberships/membershipStatus'

const toMinute = (time: number) => Math.floor(time / 60_000)

/** In a later minute: `now` may be the beginning of this one, and what was bought since then has begun. */
const isLater = (date: string | null | undefined, now: number) =>
  Boolean(date) && toMinute(Date.parse(date ?? '')) > toMinute(now)

type Purchase = { id?: number; startDate?: string | null; renewalCancelled?: boolean }

export const getBoughtMembershipStatus = (
  { id, startDate, renewalCancelled }: Purchase,
  now = Date.now(),
): MembershipStatus | undefined => {
  if (isLater(startDate, now)) return MembershipStatus.NOT_STARTED
  if (renewalCancelled) return MembershipStatus.EXPIRES
  return id ? MembershipStatus.ACTIVE : undefined
}

export const getMembershipContractStatus = (
  bought?: BoughtMembership | null,
  now = Date.now(),
): MembershipContractStatus => {
  if (!bought?.membership.contractAgreement) return MembershipContractStatus.NO_CONTRACT
  if (!bought.isContractAgreementSigned) return MembershipContractStatus.NEEDS_SIGNATURE

  const hasEnded = Boolean(bought.endDate) && !isLater(bought.endDate, now)
  // Nobody signs the new version of a contract that is over.
  return bought.isContractAgreementUpToDate || hasEnded
    ? MembershipContractStatus.SIGNED
    : MembershipContractStatus.NEEDS_RE_SIGNATURE
}

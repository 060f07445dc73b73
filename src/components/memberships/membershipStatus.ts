/**
 * Names the membership and contract statuses as constant objects and derives the union types from
 * their values, so that a value added to an object widens its type too.
 */
export const MembershipStatus = {
  NOT_STARTED: 'not started',
  ACTIVE: 'active',
  EXPIRES: 'expires',
  EXPIRES_SOON: 'expires-soon',
  EXPIRED: 'expired',
  NA: 'n/a',
  NEW: 'new',
} as const
export type MembershipStatus = (typeof MembershipStatus)[keyof typeof MembershipStatus]

export const MembershipContractStatus = {
  NO_CONTRACT: 'no-contract',
  SIGNED: 'signed',
  NEEDS_SIGNATURE: 'needs-signature',
  NEEDS_RE_SIGNATURE: 'needs-re-signature',
} as const
export type MembershipContractStatus =
  (typeof MembershipContractStatus)[keyof typeof MembershipContractStatus]

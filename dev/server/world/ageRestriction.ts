import type { RestrictionCheck } from '@/api/records/payments'

import { ACCOUNT, type Member } from './people'

/** The age that the server knows of an account. New accounts have told none. */
const AGES: Record<number, number> = {
  [ACCOUNT.ROBIN]: 38,
  [ACCOUNT.MILA]: 7,
  [ACCOUNT.THEO]: 12,
  [ACCOUNT.KIM]: 29,
}

type AgeRule = {
  isRestrictedByAge?: boolean
  minEligibleAge?: number | null
  maxEligibleAge?: number | null
}

export const checkAge = (rule: AgeRule, member: Member, accountId: number): RestrictionCheck => {
  const findReason = (id: number): RestrictionCheck['reasonType'] => {
    if (!rule.isRestrictedByAge) return null
    const age = AGES[id]
    if (age === undefined) return 'age-restriction-birthday-missing'
    const isEligible = age >= (rule.minEligibleAge ?? 0) && age <= (rule.maxEligibleAge ?? Infinity)
    return isEligible ? null : 'age-restriction-incompatible-age'
  }
  const reasonType = findReason(accountId)
  return {
    hasRestrictedAccess: reasonType !== null,
    reasonType,
    // A child has no children who could come instead.
    anyChildHasAccess:
      accountId === member.memberId && member.children.some(child => findReason(child.id) === null),
  }
}

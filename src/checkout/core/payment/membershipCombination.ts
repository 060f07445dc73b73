/*
 * Tells whether several chosen credits can pay together, and if not, for which reason. Each
 * membership is compared with the first, which is enough because all have to be equal. The kind is
 * checked before the source, so a mix that differs in both is reported as a mismatch of kind.
 */
import { BoughtMembershipMoneyCreditsType, MembershipTypes } from '@/api/enumerations/wire'
import type { CompatibleBoughtMembership } from '@/api/records/payments'

export const MembershipCombinationIncompatibility = {
  MEMBERSHIP_TYPE_MISMATCH: 'membership-type-mismatch',
  CREDIT_TYPE_MISMATCH: 'credit-type-mismatch',
} as const
export type MembershipCombinationIncompatibility =
  (typeof MembershipCombinationIncompatibility)[keyof typeof MembershipCombinationIncompatibility]

type Credits = Pick<CompatibleBoughtMembership, 'type' | 'moneyCreditsType'>

/**
 * Credits with no source recorded count as real money, so they go together with those marked as
 * such.
 */
const getSource = ({ moneyCreditsType }: Credits) =>
  moneyCreditsType ?? BoughtMembershipMoneyCreditsType.REAL_MONEY

/** Why the chosen credits can't pay for one thing together; nothing when they can. */
export const getMembershipCombinationIncompatibility = (
  memberships: readonly Credits[],
  { enableNonTaxableMoneyCredits = false }: { enableNonTaxableMoneyCredits?: boolean },
): MembershipCombinationIncompatibility | undefined => {
  const [first] = memberships
  // An empty choice has nothing that could clash.
  if (!first) return undefined
  if (memberships.some(({ type }) => type !== first.type)) {
    return MembershipCombinationIncompatibility.MEMBERSHIP_TYPE_MISMATCH
  }
  // The source matters only for money credits and only with the flag on; otherwise promotional and
  // real money may be mixed.
  const isSourceTold = enableNonTaxableMoneyCredits && first.type === MembershipTypes.PACKAGE_MONEY
  return isSourceTold && memberships.some(membership => getSource(membership) !== getSource(first))
    ? MembershipCombinationIncompatibility.CREDIT_TYPE_MISMATCH
    : undefined
}

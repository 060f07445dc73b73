/*
 * Flattens a lock's visit types and the memberships that fit them into single ways to pay, split
 * by whether they can be used now. A choice is kept as a pair of ids and matched against the list
 * again.
 */
import type { LockPurchaseInfo, LockVisitType } from '@/api/records/locks'
import type { CompatibleBoughtMembership } from '@/api/records/payments'

/** One way to pay for a visit through a lock. */
export type LockPaymentMethod = {
  membership: CompatibleBoughtMembership
  visitType: Omit<LockVisitType, 'compatibleMemberships'>
  isAvailable: boolean
}

export type PaymentMethodIds = { selectedBoughtMembershipId: number; selectedVisitTypeId: number }

export const toPaymentMethodIds = ({ membership, visitType }: LockPaymentMethod): PaymentMethodIds => ({
  selectedBoughtMembershipId: membership.id,
  selectedVisitTypeId: visitType.visitTypeId,
})

/**
 * Without ids the first comparison fails, so the second can read them without a check.
 */
export const isSamePaymentMethod = (method: LockPaymentMethod, ids?: PaymentMethodIds) =>
  method.membership.id === ids?.selectedBoughtMembershipId &&
  method.visitType.visitTypeId === ids.selectedVisitTypeId

/** The cheapest first. */
export const createLockPaymentMethods = (lockPurchaseInfo?: LockPurchaseInfo) => {
  // Each visit type yields one method per membership: types with 1, 3 and 1 memberships give five.
  // No info gives two empty lists.
  const methods = (lockPurchaseInfo?.visitTypes ?? []).flatMap(({ compatibleMemberships, ...visitType }) =>
    compatibleMemberships.map((membership): LockPaymentMethod => ({
      membership,
      visitType,
      isAvailable: visitType.isAvailable && !membership.incompatibility,
    })),
  )
  // The filter makes a new array, so sorting it in place leaves the methods untouched.
  return {
    availablePaymentMethodsSorted: methods
      .filter(({ isAvailable }) => isAvailable)
      .sort((one, other) => one.visitType.priceInEventCredits - other.visitType.priceInEventCredits),
    unavailablePaymentMethods: methods.filter(({ isAvailable }) => !isAvailable),
  }
}

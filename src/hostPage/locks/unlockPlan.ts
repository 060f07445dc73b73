import type { GeoPosition, VisitPurchaseDetails } from '@/api/records/locks'

import { isSamePaymentMethod, type PaymentMethodIds } from './lockPaymentMethods'
import type { LockUnlockRequirements } from './useLockUnlockRequirements'

/** How the door would open if the member pressed the button now. */
export type UnlockPlan =
  | { kind: 'free' }
  /** The last paid visit still counts. */
  | { kind: 'retry' }
  | { kind: 'purchase'; visit: VisitPurchaseDetails }

export type UnlockRequest = {
  location: GeoPosition
  isRetry: boolean
  visitPurchaseDetails?: VisitPurchaseDetails
}

type UnlockPlanArgs = {
  /** Absent while it isn't known what the lock takes. */
  unlockRequirements?: LockUnlockRequirements
  isRetry: boolean
  selectedPaymentMethodIds?: PaymentMethodIds
}

/** There is none while a visit has to be paid and nothing is chosen to pay it with. */
export const getUnlockPlan = ({
  unlockRequirements,
  isRetry,
  selectedPaymentMethodIds,
}: UnlockPlanArgs): UnlockPlan | undefined => {
  if (!unlockRequirements) return undefined
  if (!unlockRequirements.purchaseRequired) return { kind: 'free' }
  if (isRetry) return { kind: 'retry' }
  // Paid with anything else it could be paid twice.
  const { visitInDoubt } = unlockRequirements
  if (visitInDoubt) return { kind: 'purchase', visit: visitInDoubt }

  const method = unlockRequirements.availablePaymentMethodsSorted.find(available =>
    isSamePaymentMethod(available, selectedPaymentMethodIds),
  )
  return (
    method && {
      kind: 'purchase',
      visit: {
        priceInEventCredits: method.visitType.priceInEventCredits,
        boughtMembershipId: method.membership.id,
        openAreaVisitTypeId: method.visitType.visitTypeId,
      },
    }
  )
}

/** Only a visit that isn't paid yet names what pays for it. */
export const toUnlockRequest = (plan: UnlockPlan): Omit<UnlockRequest, 'location'> => ({
  isRetry: plan.kind === 'retry',
  visitPurchaseDetails: plan.kind === 'purchase' ? plan.visit : undefined,
})

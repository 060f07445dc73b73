import type { GeoPosition, VisitPurchaseDetails } from '@/api/records/locks'

import { isSamePaymentMethod, type LockPaymentMethod, type PaymentMethodIds } from './lockPaymentMethods'
import type { LockUnlockRequirements } from './useLockUnlockRequirements'

/** How the door would open if the member pressed the button now. */
export type UnlockPlan =
  | { kind: 'free' }
  /** The last paid visit still counts. */
  | { kind: 'retry' }
  | { kind: 'purchase'; method: LockPaymentMethod }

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

  const method = unlockRequirements.availablePaymentMethodsSorted.find(available =>
    isSamePaymentMethod(available, selectedPaymentMethodIds),
  )
  return method && { kind: 'purchase', method }
}

/** Only a visit that isn't paid yet names what pays for it. */
export const toUnlockRequest = (plan: UnlockPlan): Omit<UnlockRequest, 'location'> => ({
  isRetry: plan.kind === 'retry',
  visitPurchaseDetails:
    plan.kind === 'purchase'
      ? {
          priceInEventCredits: plan.method.visitType.priceInEventCredits,
          boughtMembershipId: plan.method.membership.id,
          openAreaVisitTypeId: plan.method.visitType.visitTypeId,
        }
      : undefined,
})

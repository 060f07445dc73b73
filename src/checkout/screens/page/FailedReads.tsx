import { useQueryClient } from '@tanstack/react-query'

import { EntityType } from '@/api/enumerations/entities'
import type { CheckoutContextValue } from '@/checkout/core/checkoutValue'
import { useCheckout } from '@/checkout/core/useCheckout'
import { LoadFailed } from '@/components/states/LoadFailed'

/** Something is missing without which the page would wait for ever, or stay without its button. */
const isPageStuck = ({
  cart,
  isEntityFailed,
  membershipData,
  accessRestrictions,
  priceInfo,
}: CheckoutContextValue) =>
  isEntityFailed ||
  membershipData.isMembershipFetchingFailed ||
  accessRestrictions.isRestrictionFailed ||
  // Only an appointment's price is asked for.
  (cart.entity?.type === EntityType.APPOINTMENT && !priceInfo.isPriceKnown && !priceInfo.isPriceFetching)

export function FailedReads() {
  const queryClient = useQueryClient()
  const isStuck = useCheckout(isPageStuck)
  if (!isStuck) return null

  const askAgain = () =>
    void queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' })
  return <LoadFailed onRetry={askAgain} />
}

import { getMemberAddresses } from '@/api/operations/account'
import { QUERY_MEMBER_ADDRESSES } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { CheckoutDecisions, CheckoutState } from '@/checkout/core/checkoutValue'
import { useAutomaticMemberships } from '@/checkout/core/memberships/useAutomaticMemberships'
import { useCardOnFile } from '@/checkout/core/payment/useCardOnFile'
import { useAutomaticPaymentType, usePaymentTypes } from '@/checkout/core/payment/usePaymentTypes'
import { withSavedCard } from '@/checkout/core/payment/withSavedCard'
import { useAppointmentOverlaps } from '@/checkout/core/recurring/useAppointmentOverlaps'
import { useAccessRestrictions } from '@/checkout/core/restrictions/useAccessRestrictions'
import { useHost } from '@/host/context/useHost'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

import { getCheckoutStructure } from './getCheckoutStructure'

/** What follows from the checkout's state: how to pay, why not to, and what stands on the pages. */
export const useCheckoutDecisions = (state: CheckoutState): CheckoutDecisions => {
  const { host, hostId } = useHost()
  const hostFeatureFlags = useHostFeatureFlags()
  const { memberChildrenLength } = useMemberHosts()
  const { hostStripeAccount } = state.cart

  const hasPaymentAccount = Boolean(hostStripeAccount) && !hostFeatureFlags.enableHideStripe
  const paymentTypes = usePaymentTypes({ state, hasPaymentAccount })
  useAutomaticPaymentType(state, paymentTypes)
  useAutomaticMemberships(state)
  const { data: cardOnFile } = useCardOnFile({ hostId, stripeAccountId: hostStripeAccount?.id })
  const accessRestrictions = useAccessRestrictions({ state, paymentTypes, hasPaymentAccount })

  const { isAppointmentRecurringBookingSet, recurringAppointmentBookingSettings } =
    state.recurringAppointmentBookingState
  const { overlaps } = useAppointmentOverlaps({
    entity: state.cart.entity,
    hostId,
    settings: isAppointmentRecurringBookingSet ? recurringAppointmentBookingSettings : undefined,
  })

  const isInvoiced = Boolean(hostFeatureFlags.enableMoloniPaymentInvoices)
  const addresses = usePlavernQuery(QUERY_MEMBER_ADDRESSES, getMemberAddresses, { enabled: isInvoiced })

  const cart = withSavedCard(state.cart, cardOnFile)
  const structure = getCheckoutStructure({
    ...state,
    cart,
    paymentTypes,
    cardOnFile,
    accessRestrictions,
    overlaps,
    host,
    hostFeatureFlags,
    memberChildrenLength,
    isBillingAddressMissing: isInvoiced && (addresses.isLoading || addresses.data?.addresses.length === 0),
  })
  return { cart, paymentTypes, cardOnFile, accessRestrictions, overlaps, structure }
}

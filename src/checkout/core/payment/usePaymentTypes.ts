import { useEffect } from 'react'

import type { PaymentMethodTypes } from '@/api/enumerations/entities'
import { PaymentType } from '@/api/enumerations/entities'
import { getHostPaymentMethods } from '@/api/operations/hosts'
import { QUERY_HOST_PAYMENT_METHODS } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { CheckoutState, PaymentTypesState } from '@/checkout/core/checkoutValue'
import { isPaidAtBooking } from '@/checkout/core/kinds/entityPayment'
import { pickMembershipType } from '@/checkout/core/memberships/membershipRules'
import { useHostContext } from '@/host/context/HostContext'

import { getAvailablePaymentTypes, getDirectDebitTypes } from './paymentTypes'
import { useIsPlatformPaySupported } from './useIsPlatformPaySupported'

const NONE: PaymentMethodTypes[] = []

type Args = { state: CheckoutState; hasPaymentAccount: boolean }

/** How the member can pay. */
export const usePaymentTypes = ({ state, hasPaymentAccount }: Args): PaymentTypesState => {
  const { cart, derivedData, membershipData, membershipState, offerState } = state
  const { hostId } = useHostContext()
  const {
    data: hostMethodTypes = NONE,
    isFetched,
    isLoading,
    isLoadingError,
  } = usePlavernQuery([QUERY_HOST_PAYMENT_METHODS, hostId], getHostPaymentMethods(hostId), {
    staleTime: STALE_TIME_5MIN,
  })
  const isPlatformPaySupported = useIsPlatformPaySupported(cart.hostStripeAccount?.accountId ?? undefined)

  const availablePaymentTypes = getAvailablePaymentTypes({
    entity: cart.entity,
    hostMethodTypes,
    hasPaymentAccount,
    isPlatformPaySupported,
    membershipTypesLength: membershipData.membershipTypesLength,
    isMembershipPaymentDisabled: membershipState.isMembershipPaymentDisabled,
    offerStatus: offerState.offerStatus,
    derivedData,
  })
  return {
    availablePaymentTypes,
    availableDirectDebitTypes: availablePaymentTypes.includes(PaymentType.DIRECT_DEBIT)
      ? getDirectDebitTypes(hostMethodTypes)
      : NONE,
    arePaymentTypesKnown:
      isFetched &&
      // Also while it is asked again after a failure.
      !isLoading &&
      membershipData.isMembershipFetchingComplete &&
      !state.isEntityFetching &&
      (cart.hostStripeAccount !== undefined || !state.isStripeAccountFetching),
    areHostMethodsFailed: isLoadingError,
  }
}

/** Something is always chosen: the first that is offered, until the member chooses another. */
export const useAutomaticPaymentType = (state: CheckoutState, paymentTypes: PaymentTypesState) => {
  const { cart, derivedData, membershipState, selectPaymentType, selectPaymentMethodType } = state
  const { availablePaymentTypes, availableDirectDebitTypes, arePaymentTypesKnown, areHostMethodsFailed } =
    paymentTypes
  const { entity, paymentType, paymentMethodType } = cart

  const [firstType] = availablePaymentTypes
  const isFree = derivedData.isFreeBooking && !derivedData.isMembershipFreeTrial
  // Another account, or an offer, can take away what was chosen before.
  const isChosen = paymentType !== undefined && availablePaymentTypes.includes(paymentType)
  // Of an incomplete list the member alone chooses: what they would rather use may be missing.
  const isFirstKnown = arePaymentTypesKnown && !areHostMethodsFailed
  const isTypeMissing =
    isFirstKnown && entity !== undefined && isPaidAtBooking(entity) && !isFree && !isChosen

  const [firstDebitType] = availableDirectDebitTypes
  const isDebitTypeMissing =
    paymentType === PaymentType.DIRECT_DEBIT && !paymentMethodType && !derivedData.isFreeBooking

  const { membershipType, selectMembershipType } = membershipState
  const nextMembershipType = pickMembershipType(state.membershipData.membershipTypes, membershipType)
  const isMembershipTypeMissing =
    paymentType === PaymentType.MEMBERSHIP &&
    !derivedData.isFreeBooking &&
    nextMembershipType !== membershipType

  useEffect(() => {
    if (isTypeMissing && firstType) selectPaymentType(firstType)
  }, [isTypeMissing, firstType, selectPaymentType])

  useEffect(() => {
    if (isDebitTypeMissing && firstDebitType) selectPaymentMethodType(firstDebitType)
  }, [isDebitTypeMissing, firstDebitType, selectPaymentMethodType])

  useEffect(() => {
    if (isMembershipTypeMissing && nextMembershipType) selectMembershipType(nextMembershipType)
  }, [isMembershipTypeMissing, nextMembershipType, selectMembershipType])
}

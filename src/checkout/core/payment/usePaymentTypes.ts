import type { PaymentMethodTypes } from '@/api/enumerations/entities'
import { PaymentType } from '@/api/enumerations/entities'
import { getHostPaymentMethods } from '@/api/operations/hosts'
import { QUERY_HOST_PAYMENT_METHODS } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { HostStripeAccount } from '@/api/records/hosts'
import type { CheckoutMembershipData } from '@/checkout/core/memberships/useMembershipData'
import { OfferStatus } from '@/checkout/core/price/offer'
import { useHostContext } from '@/host/context/HostContext'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'

import { getAvailablePaymentTypes, getDirectDebitTypes, type PaymentTypesInput } from './paymentTypes'
import { useIsPlatformPaySupported } from './useIsPlatformPaySupported'

export type PaymentTypesState = {
  /** In the order in which they are offered. */
  availablePaymentTypes: PaymentType[]
  /** In the host's order. */
  availableDirectDebitTypes: PaymentMethodTypes[]
  /** The host has an account at the payment service, and uses it. */
  hasPaymentAccount: boolean
  /** Nothing that decides about them is still on its way. */
  arePaymentTypesKnown: boolean
  /** Nothing can still come before the first: it may be taken for the member. */
  isFirstTypeCertain: boolean
  /** What the host takes could not be read: some ways to pay may be missing. */
  areHostMethodsFailed: boolean
}

const NONE: PaymentMethodTypes[] = []

type Args = Pick<PaymentTypesInput, 'entity' | 'offerStatus' | 'derivedData'> & {
  membershipData: CheckoutMembershipData
  hostStripeAccount?: HostStripeAccount
  isStripeAccountFetching: boolean
  isEntityFetching: boolean
}

/** How the member can pay. */
export const usePaymentTypes = ({
  membershipData,
  hostStripeAccount,
  isStripeAccountFetching,
  isEntityFetching,
  ...input
}: Args): PaymentTypesState => {
  const { hostId } = useHostContext()
  const { enableHideStripe } = useHostFeatureFlags()
  const {
    data: hostMethodTypes = NONE,
    isFetched,
    isLoading,
    isLoadingError,
  } = usePlavernQuery([QUERY_HOST_PAYMENT_METHODS, hostId], getHostPaymentMethods(hostId), {
    staleTime: STALE_TIME_5MIN,
  })
  const isPlatformPaySupported = useIsPlatformPaySupported(hostStripeAccount?.accountId ?? undefined)
  const hasPaymentAccount = Boolean(hostStripeAccount) && !enableHideStripe

  const availablePaymentTypes = getAvailablePaymentTypes({
    ...input,
    hostMethodTypes,
    hasPaymentAccount,
    isPlatformPaySupported,
    membershipTypesLength: membershipData.membershipTypesLength,
  })
  const areHostsMeansKnown =
    isFetched &&
    // Also while it is asked again after a failure.
    !isLoading &&
    (hostStripeAccount !== undefined || !isStripeAccountFetching)

  return {
    availablePaymentTypes,
    availableDirectDebitTypes: availablePaymentTypes.includes(PaymentType.DIRECT_DEBIT)
      ? getDirectDebitTypes(hostMethodTypes)
      : NONE,
    hasPaymentAccount,
    arePaymentTypesKnown:
      areHostsMeansKnown && membershipData.isMembershipFetchingComplete && !isEntityFetching,
    // What was known a moment ago will do here, or the page would lose its card and its price with each change.
    isFirstTypeCertain:
      areHostsMeansKnown &&
      !isLoadingError &&
      membershipData.areMembershipTypesCertain &&
      input.offerStatus !== OfferStatus.LOADING,
    areHostMethodsFailed: isLoadingError,
  }
}

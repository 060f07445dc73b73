/*
 * Carries a checkout through its whole purchase when the returned function is called. It builds
 * the purchase, verifies a card that will be charged later, sends the call, settles the payment,
 * opens the confirmation and then refreshes stale queries. It resolves to false where it stops
 * quietly and throws where a step fails. When an answer is lost, the stale keys are kept in a ref
 * and refreshed once the checkout unmounts.
 */
import { CommonActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { useApp } from '@/api/ipLocation/AppContext'
import {
  QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS,
  QUERY_HOST_MEMBERS_WAIVERS,
  QUERY_MEMBER_ADDRESSES,
  QUERY_MEMBER_HOSTS_FOLLOWING,
} from '@/api/queries/queryKeys'
import type { QueryKeyFilter } from '@/api/queries/queryKey'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { extractCustomerFieldValuesRecord } from '@/bookings/customerFields/customerFieldValues'
import type { CheckoutDecisions, CheckoutState } from '@/checkout/core/checkoutValue'
import { isFreeAppointmentWithRequiredCard } from '@/checkout/core/kinds/entityPayment'
import { toSentCard } from '@/checkout/core/payment/toSentPaymentMethod'
import { useSettlePayment } from '@/checkout/core/payment/useSettlePayment'
import { useCardSetupOperations } from '@/host/cardSetup/useCardSetupOperations'
import { useHost } from '@/host/context/useHost'
import { Screens } from '@/navigation/screens'

import type { ConfirmationParams } from './confirmationParams'
import { getPurchase } from './getPurchase'
import { PurchaseRefusal } from './purchase'
import { LostAnswer, useKeyedCall } from './useKeyedCall'

type Checkout = CheckoutState & CheckoutDecisions

/** Nothing, or not all, is paid now: by tuition, after a trial, or when the member stays away. */
const isCardChargedLater = ({ cart, derivedData, tuitionState }: Checkout) =>
  derivedData.isMembershipFreeTrial ||
  isFreeAppointmentWithRequiredCard(cart.entity) ||
  (tuitionState.isTuitionActive && !tuitionState.hasDueNowRegistrationFee && !derivedData.isFreeBooking)

/** Buys what is in the cart and opens the confirmation; says whether it came to that. */
export const useBuyCart = () => {
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const { host } = useHost()
  const { locationInfo } = useApp()
  const invalidateQueries = useInvalidateQueries()
  const sendCall = useKeyedCall()
  const settlePayment = useSettlePayment()
  const { setupExistingCard } = useCardSetupOperations()
  const openConfirmation = useOpenConfirmation()
  const refreshOnLeaving = useRefreshOnLeaving()

  /** A card that is charged later has to be good for it, before anything is bought. */
  const verifyCard = async (checkout: Checkout, hostId: number) => {
    const card = toSentCard(checkout.cart.paymentMethod)
    // Nothing to verify without a card, or when it is charged right away, as the payment itself
    // then tests it.
    if (!card || !isCardChargedLater(checkout)) return

    const { hostStripeAccount: stripeConnectedAccount } = checkout.cart
    // Becomes a PurchaseRefusal because the purchase call hasn't been sent yet at this point; the
    // original error stays in its cause.
    await setupExistingCard({ paymentMethodId: card.id, hostId, stripeConnectedAccount }).catch(cause => {
      throw new PurchaseRefusal('Your card could not be verified', { cause })
    })
  }

  return async (checkout: Checkout) => {
    if (!host) return false
    const { fields = [], formProps } = checkout.customerFields
    // The form is read at the moment of the press, so the request has the answers as they stand
    // then.
    const purchase = getPurchase({
      ...checkout,
      user,
      host,
      customerFieldAnswers: extractCustomerFieldValuesRecord(fields, formProps.getValues()),
      customerLocation: locationInfo,
    })
    if (!purchase) return false
    // Must stay ahead of sendCall: a card that fails here then stops the purchase before it is
    // made.
    await verifyCard(checkout, host.id)

    // With a lost answer the purchase may or may not have happened, so its keys are noted for
    // later. The failure is thrown on in either case, for the caller to handle.
    const answer = await sendCall(purchase.call).catch(failure => {
      if (failure instanceof LostAnswer) refreshOnLeaving(purchase.staleKeys)
      throw failure
    })
    const payment = await settlePayment({ answer, purchaseType: purchase.type, checkout })
    if (payment.status !== 'paid') return false

    // Drops keys noted by an earlier try whose answer was lost, since opening the confirmation can
    // unmount the checkout. The full list is refreshed below.
    refreshOnLeaving([])
    openConfirmation(await purchase.getConfirmation(payment)({ api, user }))
    // Runs after the confirmation has been opened, so the checkout doesn't change under the
    // member's hands. It isn't awaited: the result doesn't depend on it.
    void invalidateQueries(
      ...purchase.staleKeys,
      QUERY_MEMBER_HOSTS_FOLLOWING,
      QUERY_MEMBER_ADDRESSES,
      [QUERY_HOST_MEMBERS_WAIVERS, { hostId: host.id }],
      QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS,
    )
    return true
  }
}

/**
 * Nobody knows yet whether these are still true. The checkout itself must not change meanwhile: a second press
 * would be another purchase.
 */
const useRefreshOnLeaving = () => {
  const invalidateQueries = useInvalidateQueries()
  // A ref, so noting keys doesn't render the checkout again.
  const doubtful = useRef<QueryKeyFilter[]>([])
  // An effect event sees the latest invalidateQueries, which lets the effect below keep an empty
  // dependency list and clean up on unmount instead of after every render.
  const refresh = useEffectEvent(() => void invalidateQueries(...doubtful.current))
  useEffect(() => () => refresh(), [])

  return (keys: QueryKeyFilter[]) => {
    doubtful.current = keys
  }
}

/** Puts the confirmation in the place of the checkout's pages: nothing that was paid stays beneath it. */
const useOpenConfirmation = () => {
  const navigation = useNavigation()
  const { key } = useRoute()

  return (params: ConfirmationParams) => {
    // Finds this page's own route in the navigator around it. The state nested in that route
    // belongs to the checkout's inner navigator, and its key aims the reset there, leaving the
    // outer pages alone.
    const checkout = navigation.getState()?.routes.find(route => route.key === key)
    navigation.dispatch({
      ...CommonActions.reset({ index: 0, routes: [{ name: Screens.HOST_CHECKOUT_CONFIRMATION, params }] }),
      target: checkout?.state?.key,
    })
  }
}

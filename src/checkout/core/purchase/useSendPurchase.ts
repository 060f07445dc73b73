import { useAuth } from '@/api/auth/AuthContext'
import { createKeyedCall, LostAnswer, restoreKeyedCall, type SentCall } from '@/api/clients/keyedCall'
import { ResponseStatus } from '@/api/enumerations/wire'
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
import type { PaymentResponse } from '@/api/records/payments'
import { extractCustomerFieldValuesRecord } from '@/bookings/customerFields/customerFieldValues'
import type { CheckoutDecisions, CheckoutState } from '@/checkout/core/checkoutValue'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import { doOnce } from '@/checkout/core/payment/doOnce'
import { toSentCard } from '@/checkout/core/payment/toSentPaymentMethod'
import { type SettledPayment, useSettlePayment } from '@/checkout/core/payment/useSettlePayment'
import { useCardSetupOperations } from '@/host/cardSetup/useCardSetupOperations'
import { useHost } from '@/host/context/useHost'

import type { ConfirmationParams } from './confirmationParams'
import { getBoughtDetails, getPurchase } from './getPurchase'
import { type Purchase, PurchaseRefusal } from './purchase'

type Checkout = CheckoutState & CheckoutDecisions

/** A purchase as it was when the member pressed. */
export type SentPurchase = {
  /** Gone with the app that was closed meanwhile. */
  checkout?: Checkout
  /** Goes on from where the last try ended. */
  finish: () => Promise<ConfirmationParams>
}

/** Kept until it's known how it ended, also after the app was closed. */
export type SentPurchaseCall = SentCall & { confirmation: ConfirmationParams }

const KNOWN_ANSWERS: readonly unknown[] = Object.values(ResponseStatus)

/** An answer that lacks something tells nobody what became of the money. */
const readAnswer = (data: unknown, { isOnWaitlist }: ConfirmationParams): PaymentResponse => {
  const answer = data as Partial<PaymentResponse> | undefined
  // An appointment's waitlist takes none, and answers with the number of the entry.
  if (isOnWaitlist && !answer?.status) return { status: ResponseStatus.SUCCESS_RESPONSE_STATUS }

  const isComplete =
    KNOWN_ANSWERS.includes(answer?.status) &&
    (answer?.status === ResponseStatus.SUCCESS_RESPONSE_STATUS || isTransaction(answer?.payload))
  if (!isComplete) throw new LostAnswer('Invalid payment response')
  return answer as PaymentResponse
}

const isTransaction = (payload: unknown) =>
  typeof payload === 'object' && payload !== null && 'paymentTransactionId' in payload

/** Once the server has answered, only a refusal ends a payment: any other failure says nothing about the money. */
const keepInDoubt = (failure: unknown): never => {
  throw failure instanceof PurchaseRefusal ? failure : new LostAnswer('Unsettled payment', { cause: failure })
}

/** Nothing, or not all, is paid now: by tuition, after a trial, or when the member stays away. */
const isCardChargedLater = ({ cart, derivedData, tuitionState }: Checkout) =>
  derivedData.isMembershipFreeTrial ||
  derivedData.isPaidLater ||
  Boolean(describeEntity(cart.entity)?.isOnlyCardTaken) ||
  (tuitionState.isTuitionActive && !tuitionState.hasDueNowRegistrationFee && !derivedData.isFreeBooking)

/** Makes a purchase of the checkout as it is now, to be sent as often as it takes. */
export const useSendPurchase = () => {
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const { host, hostId } = useHost()
  const { locationInfo: customerLocation } = useApp()
  const invalidateQueries = useInvalidateQueries()
  const { setupExistingCard } = useCardSetupOperations()
  const { getConsent, getVerdict } = useSettlePayment()

  const toPurchase = (checkout: Checkout): Purchase => {
    const { fields = [], formProps } = checkout.customerFields
    const customerFieldAnswers = extractCustomerFieldValuesRecord(fields, formProps.getValues())
    const { entity } = checkout.cart
    if (!host || !entity) throw new PurchaseRefusal('Something went wrong. Please try again later.')
    return getPurchase(entity, { ...checkout, user, host, customerFieldAnswers, customerLocation })
  }

  /** A card that is charged later has to be good for it, before anything is bought. */
  const verifyCard = async (checkout: Checkout) => {
    const card = toSentCard(checkout.cart.paymentMethod)
    if (!card || !host || !isCardChargedLater(checkout)) return

    const { hostStripeAccount: stripeConnectedAccount } = checkout.cart
    await setupExistingCard({ paymentMethodId: card.id, hostId: host.id, stripeConnectedAccount }).catch(
      cause => {
        throw new PurchaseRefusal('Your card could not be verified', { cause })
      },
    )
  }

  const refreshAfterPurchase = (staleKeys: QueryKeyFilter[]) =>
    void invalidateQueries(
      ...staleKeys,
      QUERY_MEMBER_HOSTS_FOLLOWING,
      QUERY_MEMBER_ADDRESSES,
      [QUERY_HOST_MEMBERS_WAIVERS, { hostId }],
      QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS,
    )

  const getConfirmation = async (
    known: ConfirmationParams,
    { entityType }: Checkout,
    { isProcessing, ...bought }: SettledPayment,
  ) => {
    // It is bought, also where nothing more can be read about it.
    const details = await getBoughtDetails(entityType, bought, hostId)({ api, user }).catch(() => ({}))
    return { ...known, ...details, isProcessing }
  }

  const toSentPurchase = (checkout: Checkout, onSend: (call: SentPurchaseCall) => void): SentPurchase => {
    const prepare = doOnce(async () => {
      const { call, staleKeys, confirmation } = toPurchase(checkout)
      await verifyCard(checkout)
      const send = createKeyedCall(keyedApi => call.send({ api: keyedApi, user }), {
        onSend: sent => onSend({ ...sent, confirmation }),
      })
      return { send, staleKeys, confirmation }
    })
    const ask = doOnce(async () => {
      const { send, confirmation } = await prepare()
      return readAnswer(await send(api), confirmation)
    })
    const agree = doOnce(async () => getConsent(await ask(), checkout))

    const finish = async () => {
      const { staleKeys, confirmation } = await prepare()
      const answer = await ask()
      const payment = await agree()
        .then(() => getVerdict(answer, checkout))
        .catch(keepInDoubt)
      refreshAfterPurchase(staleKeys)
      return getConfirmation(confirmation, checkout, payment)
    }
    return { checkout, finish }
  }

  /** What was sent before the app was closed. What the member had to agree to was asked then. */
  const toRestoredPurchase = (
    { confirmation, ...call }: SentPurchaseCall,
    checkout: Checkout,
  ): SentPurchase => {
    const send = restoreKeyedCall(call)
    const ask = doOnce(async () => readAnswer(await send(api), confirmation))

    const finish = async () => {
      const payment = await getVerdict(await ask(), checkout).catch(keepInDoubt)
      refreshAfterPurchase([[]])
      return getConfirmation(confirmation, checkout, payment)
    }
    return { finish }
  }

  return { toSentPurchase, toRestoredPurchase }
}

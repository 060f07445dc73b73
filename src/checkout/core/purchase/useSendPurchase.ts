import { useAuth } from '@/api/auth/AuthContext'
import { createKeyedCall, LostAnswer } from '@/api/clients/keyedCall'
import { ResponseStatus } from '@/api/enumerations/wire'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { useApp } from '@/api/ipLocation/AppContext'
import {
  QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS,
  QUERY_HOST_MEMBERS_WAIVERS,
  QUERY_MEMBER_ADDRESSES,
  QUERY_MEMBER_HOSTS_FOLLOWING,
} from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import type { PaymentResponse } from '@/api/records/payments'
import { extractCustomerFieldValuesRecord } from '@/bookings/customerFields/customerFieldValues'
import type { CheckoutDecisions, CheckoutState } from '@/checkout/core/checkoutValue'
import { isFreeAppointmentWithRequiredCard } from '@/checkout/core/kinds/entityPayment'
import { doOnce } from '@/checkout/core/payment/doOnce'
import { toSentCard } from '@/checkout/core/payment/toSentPaymentMethod'
import { useSettlePayment } from '@/checkout/core/payment/useSettlePayment'
import { useCardSetupOperations } from '@/host/cardSetup/useCardSetupOperations'
import { useHost } from '@/host/context/useHost'

import type { ConfirmationParams } from './confirmationParams'
import { getPurchase } from './getPurchase'
import { type Purchase, PurchaseRefusal } from './purchase'

type Checkout = CheckoutState & CheckoutDecisions

/** A purchase as it was when the member pressed. */
export type SentPurchase = {
  checkout: Checkout
  /** Goes on from where the last try ended. */
  finish: () => Promise<ConfirmationParams>
}

const KNOWN_ANSWERS: readonly unknown[] = Object.values(ResponseStatus)

/** An answer that lacks something tells nobody what became of the money. */
const readAnswer = (answer?: Partial<PaymentResponse>) => {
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
  isFreeAppointmentWithRequiredCard(cart.entity) ||
  (tuitionState.isTuitionActive && !tuitionState.hasDueNowRegistrationFee && !derivedData.isFreeBooking)

/** Makes a purchase of the checkout as it is now, to be sent as often as it takes. */
export const useSendPurchase = () => {
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const { host } = useHost()
  const { locationInfo: customerLocation } = useApp()
  const invalidateQueries = useInvalidateQueries()
  const { setupExistingCard } = useCardSetupOperations()
  const { getConsent, getVerdict } = useSettlePayment()

  const toPurchase = (checkout: Checkout): Purchase => {
    const { fields = [], formProps } = checkout.customerFields
    const customerFieldAnswers = extractCustomerFieldValuesRecord(fields, formProps.getValues())
    const purchase = host && getPurchase({ ...checkout, user, host, customerFieldAnswers, customerLocation })
    if (!purchase) throw new PurchaseRefusal('Something went wrong. Please try again later.')
    return purchase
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

  return (checkout: Checkout): SentPurchase => {
    const prepare = doOnce(async () => {
      const purchase = toPurchase(checkout)
      await verifyCard(checkout)
      return { purchase, send: createKeyedCall(keyedApi => purchase.call.send({ api: keyedApi, user })) }
    })
    const ask = doOnce(async () => readAnswer(await (await prepare()).send(api)))
    const agree = doOnce(async () => getConsent(await ask(), checkout))

    const finish = async () => {
      const { purchase } = await prepare()
      const answer = await ask()
      const payment = await agree()
        .then(() => getVerdict(answer, checkout, purchase.type))
        .catch(keepInDoubt)
      const confirmation = await purchase
        .getConfirmation(payment)({ api, user })
        // It is bought, also where nothing more can be read about it.
        .catch(() => ({}))

      void invalidateQueries(
        ...purchase.staleKeys,
        QUERY_MEMBER_HOSTS_FOLLOWING,
        QUERY_MEMBER_ADDRESSES,
        [QUERY_HOST_MEMBERS_WAIVERS, { hostId: host?.id }],
        QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS,
      )
      return { ...confirmation, isProcessing: payment.isProcessing }
    }
    return { checkout, finish }
  }
}

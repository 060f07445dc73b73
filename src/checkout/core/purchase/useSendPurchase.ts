import { useAuth } from '@/api/auth/AuthContext'
import {
  createKeyedCall,
  type KeyedCall,
  LostAnswer,
  restorePayment,
  type SentCall,
} from '@/api/clients/keyedCall'
import { type PaymentInDoubt, paymentsInDoubt } from '@/api/clients/paymentsInDoubt'
import { DEFAULT_CURRENCY } from '@/api/enumerations/entities'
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
import { getPaymentToConfirm } from '@/checkout/core/payment/getPaymentToConfirm'
import { toSentCard } from '@/checkout/core/payment/toSentPaymentMethod'
import {
  purchaseTypes,
  type SettledPayment,
  type SettlementPlan,
  useSettlePayment,
} from '@/checkout/core/payment/useSettlePayment'
import { IS_GENERIC_APP } from '@/config/whitelabel'
import { useCardSetupOperations } from '@/host/cardSetup/useCardSetupOperations'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'

import type { ConfirmationParams } from './confirmationParams'
import { getBoughtDetails, getPurchase } from './getPurchase'
import { getPurchaseName } from './getPurchaseName'
import { type Purchase, PurchaseRefusal } from './purchase'

type Checkout = CheckoutState & CheckoutDecisions

/** A purchase as it was when the member pressed. */
export type SentPurchase = {
  /** Gone with its page. */
  checkout?: Checkout
  /** Goes on from where the last try ended. */
  finish: () => Promise<ConfirmationParams>
}

type PurchasePlan = SettlementPlan & { confirmation: ConfirmationParams }

/** Kept until it's known how it ended. */
type SentPurchaseCall = SentCall & { plan: PurchasePlan }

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
  derivedData.isAllDueLater ||
  Boolean(describeEntity(cart.entity)?.isOnlyCardTaken) ||
  (tuitionState.isTuitionActive && !tuitionState.hasDueNowRegistrationFee && !derivedData.isFreeBooking)

/** The number of a bank account stays with the form in which it was typed. */
const toKeptPlan = ({ consent, ...plan }: PurchasePlan): PurchasePlan =>
  consent?.method === 'becs' ? plan : { ...plan, consent }

/** Keeps the payment with all that is known of it by now: the phone may close the app while the bank's one is open. */
const createNote = (known: PaymentInDoubt) => {
  let kept = known
  return (news: Partial<PaymentInDoubt>) => {
    kept = { ...kept, ...news }
    paymentsInDoubt.keep(kept)
  }
}

/** Makes a purchase of the checkout as it is now, to be sent as often as it takes. */
export const useSendPurchase = () => {
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const { host, hostId } = useHost()
  const { timezone } = useHostContext()
  const { locationInfo: customerLocation } = useApp()
  const invalidateQueries = useInvalidateQueries()
  const { setupExistingCard } = useCardSetupOperations()
  const settlePayment = useSettlePayment()

  const toPurchase = (checkout: Checkout): Purchase => {
    const { fields = [], formProps } = checkout.customerFields
    const customerFieldAnswers = extractCustomerFieldValuesRecord(fields, formProps.getValues())
    const { entity } = checkout.cart
    if (!host || !entity) throw new PurchaseRefusal('Something went wrong. Please try again later.')
    return getPurchase(entity, { ...checkout, user, host, customerFieldAnswers, customerLocation })
  }

  const toPlan = ({ cart, priceInfo, entityType }: Checkout, { confirmation }: Purchase): PurchasePlan => ({
    entityType,
    paymentType: cart.paymentType,
    paymentMethodType: cart.paymentMethodType,
    consent: getPaymentToConfirm({
      cart,
      total: priceInfo.priceFinalWithFeesTaxesDiscount,
      currency: host?.currency ?? DEFAULT_CURRENCY,
      merchantName: host?.originalName ?? '',
      isHostsOwnApp: !IS_GENERIC_APP,
      payer: user,
    }),
    accountId: cart.hostStripeAccount?.accountId ?? undefined,
    confirmation,
  })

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
    { confirmation, entityType }: PurchasePlan,
    { isProcessing, ...bought }: SettledPayment,
  ) => {
    // It is bought, also where nothing more can be read about it.
    const details = await getBoughtDetails(entityType, bought, hostId)({ api, user }).catch(() => ({}))
    return { ...confirmation, ...details, isProcessing }
  }

  type Sent = {
    send: KeyedCall<unknown>
    plan: PurchasePlan
    staleKeys: QueryKeyFilter[]
    note: (news: Partial<PaymentInDoubt>) => void
    /** The member may have agreed to it already: the server's answer was there. */
    isAskedAgain?: boolean
  }

  const createFinish = ({ send, plan, staleKeys, note, isAskedAgain = false }: Sent) => {
    const ask = doOnce(async () => {
      const answer = readAnswer(await send(api), plan.confirmation)
      if (answer.status !== ResponseStatus.SUCCESS_RESPONSE_STATUS) {
        const { paymentTransactionId } = answer.payload
        note({ transaction: { paymentTransactionId, purchaseType: purchaseTypes[plan.entityType] } })
      }
      return answer
    })

    return async () => {
      const answer = await ask()
      const settled = settlePayment(answer, plan, isAskedAgain)
      isAskedAgain = true
      const payment = await settled.catch(keepInDoubt)
      refreshAfterPurchase(staleKeys)
      return getConfirmation(plan, payment)
    }
  }

  const toSentPurchase = (checkout: Checkout): SentPurchase => {
    const prepare = doOnce(async () => {
      const purchase = toPurchase(checkout)
      await verifyCard(checkout)
      const { call, staleKeys } = purchase
      const plan = toPlan(checkout, purchase)
      const { cart, derivedData } = checkout
      const note = createNote({
        memberId: user.memberId,
        hostId,
        kind: 'purchase',
        sentAt: Date.now(),
        ...getPurchaseName(checkout, { timezone, currency: host?.currency }),
        isFree: derivedData.isFreeBooking || derivedData.isWaitlistJoin,
        startsAt: describeEntity(cart.entity)?.startsAt,
      })
      const send = createKeyedCall(keyedApi => call.send({ api: keyedApi, user }), {
        isPayment: true,
        onSend: sent => {
          const sentCall: SentPurchaseCall = { ...sent, plan: toKeptPlan(plan) }
          note({ call: sentCall })
        },
      })
      return createFinish({ send, plan, staleKeys, note })
    })
    return { checkout, finish: async () => (await prepare())() }
  }

  /** What was sent from a page that is gone. */
  const toFoundPurchase = (found: PaymentInDoubt): SentPurchase | undefined => {
    if (!found.call) return undefined
    // Kept under this kind only here.
    const { plan, ...sent } = found.call as SentPurchaseCall
    const confirmation = {
      ...plan.confirmation,
      earlierPurchase: { name: found.name, details: found.details },
    }
    return {
      finish: createFinish({
        send: restorePayment(sent),
        plan: { ...plan, confirmation },
        // Whatever it was.
        staleKeys: [[]],
        note: createNote(found),
        isAskedAgain: found.transaction !== undefined,
      }),
    }
  }

  return { toSentPurchase, toFoundPurchase }
}

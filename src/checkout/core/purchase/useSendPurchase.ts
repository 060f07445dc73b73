import { useAuth } from '@/api/auth/AuthContext'
import { createKeyedCall, restorePayment, type SentCall } from '@/api/clients/keyedCall'
import { type PaymentInDoubt, paymentsInDoubt } from '@/api/clients/paymentsInDoubt'
import { DEFAULT_CURRENCY } from '@/api/enumerations/entities'
import { useApp } from '@/api/ipLocation/AppContext'
import { extractCustomerFieldValuesRecord } from '@/bookings/customerFields/customerFieldValues'
import type { CheckoutDecisions, CheckoutState } from '@/checkout/core/checkoutValue'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import { doOnce } from '@/checkout/core/payment/doOnce'
import { getPaymentToConfirm } from '@/checkout/core/payment/getPaymentToConfirm'
import { toSentCard } from '@/checkout/core/payment/toSentPaymentMethod'
import { IS_GENERIC_APP } from '@/config/whitelabel'
import { useCardSetupOperations } from '@/host/cardSetup/useCardSetupOperations'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'

import type { ConfirmationParams } from './confirmationParams'
import { getPurchase } from './getPurchase'
import { getPurchaseName, isFreeNow } from './getPurchaseName'
import { type Purchase, PurchaseRefusal } from './purchase'
import { type PurchasePlan, useFinishPurchase } from './useFinishPurchase'

type Checkout = CheckoutState & CheckoutDecisions

/** A purchase as it was when the member pressed. */
export type SentPurchase = {
  /** Gone with its page. */
  checkout?: Checkout
  /** Goes on from where the last try ended. */
  finish: () => Promise<ConfirmationParams>
}

/** Kept until it's known how it ended. */
type SentPurchaseCall = SentCall & { plan: PurchasePlan }

/** Nothing, or not all, is paid now: by tuition, after a trial, or when the member stays away. */
const isCardChargedLater = ({ cart, derivedData, tuitionState }: Checkout) =>
  derivedData.isMembershipFreeTrial ||
  derivedData.isAllDueLater ||
  Boolean(describeEntity(cart.entity)?.isOnlyCardTaken) ||
  tuitionState.isNothingDueNow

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
  const { host, hostId } = useHost()
  const { timezone } = useHostContext()
  const { locationInfo: customerLocation } = useApp()
  const { setupExistingCard } = useCardSetupOperations()
  const createFinish = useFinishPurchase()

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

  const toSentPurchase = (checkout: Checkout): SentPurchase => {
    const prepare = doOnce(async () => {
      const purchase = toPurchase(checkout)
      await verifyCard(checkout)
      const { call, staleKeys } = purchase
      const plan = toPlan(checkout, purchase)
      const note = createNote({
        memberId: user.memberId,
        hostId,
        kind: 'purchase',
        sentAt: Date.now(),
        ...getPurchaseName(checkout, { timezone, currency: host?.currency }),
        isFree: isFreeNow(checkout),
        startsAt: describeEntity(checkout.cart.entity)?.startsAt,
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

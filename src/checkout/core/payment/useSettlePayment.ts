import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { DEFAULT_CURRENCY, EntityType } from '@/api/enumerations/entities'
import { PurchaseTypes } from '@/api/enumerations/payments'
import { ResponseStatus } from '@/api/enumerations/wire'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getPaymentTransactionStatus } from '@/api/operations/payments'
import type { PaymentResponse } from '@/api/records/payments'
import type { CheckoutContextValue } from '@/checkout/core/checkoutValue'
import { PurchaseRefusal } from '@/checkout/core/purchase/purchase'
import { IS_GENERIC_APP } from '@/config/whitelabel'
import { useHost } from '@/host/context/useHost'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { payments } from '@/platform/payments/payments'

import { getPaymentToConfirm } from './getPaymentToConfirm'
import { initialisePayments } from './initialisePayments'
import { pollTransaction, toVerdict } from './pollTransaction'
import { usePaymentFailureText } from './usePaymentFailureText'

const SECOND_MS = 1000
const waitASecond = () => new Promise<void>(resolve => setTimeout(resolve, SECOND_MS))

/** Addresses that run something here in place of opening a page. */
const NO_PAGE = /^\s*(javascript|data|file):/i

export type SettledPayment = {
  /** What was bought, where the answer brought it. */
  record?: unknown
  /** Its id, where a look-up found it. */
  id?: number
  /** The bank takes longer than anybody waits. */
  isProcessing?: boolean
}

type Checkout = Pick<CheckoutContextValue, 'cart' | 'priceInfo' | 'entityType'>

const purchaseTypes: Record<EntityType, PurchaseTypes> = {
  [EntityType.SESSION]: PurchaseTypes.SESSION,
  [EntityType.APPOINTMENT]: PurchaseTypes.APPOINTMENT,
  [EntityType.MEMBERSHIP]: PurchaseTypes.MEMBERSHIP,
  [EntityType.ONDEMAND_VIDEO]: PurchaseTypes.VIDEO,
  [EntityType.ONDEMAND_COURSE]: PurchaseTypes.COURSE,
  [EntityType.PRODUCT]: PurchaseTypes.PRODUCT,
  [EntityType.GIFT_CARD]: PurchaseTypes.GIFT_CARD,
}

/**
 * Takes a payment from the server's answer to its end, in two steps: the member's consent, on the device or on the
 * bank's page, and the verdict. Both fail with a `PurchaseRefusal` when nothing was paid.
 */
export const useSettlePayment = () => {
  const { t } = useTranslation()
  const { host } = useHost()
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const getFailureText = usePaymentFailureText()

  const readStatus = (paymentTransactionId: number, entityType: EntityType) =>
    getPaymentTransactionStatus({ paymentTransactionId, purchaseType: purchaseTypes[entityType] })({
      api,
      user,
    })

  const openPage = async (address: string) => {
    // Other apps have addresses of their own kinds, so only these are refused.
    const isOpened =
      !NO_PAGE.test(address) &&
      (await payments.openPage(address).then(
        () => true,
        () => false,
      ))
    if (!isOpened) {
      throw new PurchaseRefusal(t('We couldn’t open the payment page. You haven’t been charged.'))
    }
  }

  const confirm = async (
    { clientSecret, paymentTransactionId }: { clientSecret: string; paymentTransactionId: number },
    { cart, priceInfo, entityType }: Checkout,
  ) => {
    const payment = getPaymentToConfirm({
      cart,
      total: priceInfo.priceFinalWithFeesTaxesDiscount,
      currency: host?.currency ?? DEFAULT_CURRENCY,
      merchantName: host?.originalName ?? '',
      isHostsOwnApp: !IS_GENERIC_APP,
      payer: user,
    })
    if (!payment) return

    await initialisePayments(cart.hostStripeAccount?.accountId ?? undefined)
    const outcome = await payments.confirmPayment(clientSecret, payment)
    if (outcome.status === 'confirmed') return

    const { status, message } = outcome
    errorReporting.addBreadcrumb({
      category: 'checkout',
      level: 'warning',
      message: `Payment ${status} on the device`,
      data: { method: payment.method, message },
    })
    // The bank may have said yes before the member closed its page.
    if (toVerdict(await readStatus(paymentTransactionId, entityType))?.status === 'paid') return
    if (payment.method === 'platform-pay') throw new PurchaseRefusal(message)
    throw new PurchaseRefusal(status === 'cancelled' ? t('Payment cancelled') : getFailureText(cart))
  }

  return {
    getConsent: async (answer: PaymentResponse, checkout: Checkout) => {
      if (answer.status === ResponseStatus.SUCCESS_RESPONSE_STATUS) return
      if (answer.status === ResponseStatus.REQUIRES_PAYMENT_METHOD_STATUS) {
        await confirm(answer.payload, checkout)
      } else if (answer.payload.redirectToUrl) {
        await openPage(answer.payload.redirectToUrl)
      }
    },

    getVerdict: async (answer: PaymentResponse, { cart, entityType }: Checkout): Promise<SettledPayment> => {
      if (answer.status === ResponseStatus.SUCCESS_RESPONSE_STATUS) return { record: answer.payload }

      const { paymentTransactionId } = answer.payload
      const verdict = await pollTransaction({
        ask: () => readStatus(paymentTransactionId, entityType),
        wait: waitASecond,
      })
      switch (verdict.status) {
        case 'failed':
          throw new PurchaseRefusal(getFailureText(cart))
        case 'processing':
          return { isProcessing: true }
        case 'paid':
          return { id: verdict.items?.[0]?.id }
      }
    },
  }
}

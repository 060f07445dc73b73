import { useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { DEFAULT_CURRENCY } from '@/api/enumerations/entities'
import type { PurchaseTypes } from '@/api/enumerations/payments'
import { ResponseStatus } from '@/api/enumerations/wire'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getPaymentTransactionStatus } from '@/api/operations/payments'
import type { PaymentResponse } from '@/api/records/payments'
import type { CheckoutContextValue } from '@/checkout/core/checkoutValue'
import { IS_GENERIC_APP } from '@/config/whitelabel'
import { useHost } from '@/host/context/useHost'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { payments } from '@/platform/payments/payments'
import { useToast } from '@ui/toast/toastContext'

import { getPaymentToConfirm } from './getPaymentToConfirm'
import { initialisePayments } from './initialisePayments'
import { pollTransaction } from './pollTransaction'
import { usePaymentFailureText } from './usePaymentFailureText'

const SECOND_MS = 1000
const waitASecond = () => new Promise<void>(resolve => setTimeout(resolve, SECOND_MS))

/** Addresses that run something here in place of opening a page. */
const NO_PAGE = /^\s*(javascript|data|file):/i

type SettledPayment =
  /** `record` is what was bought, where the answer brought it; `id` is its id, where a look-up found it. */
  | { status: 'paid'; record?: unknown; id?: number }
  /** The member has been told why. */
  | { status: 'refused' }
  | { status: 'left' }

type SettleArgs = {
  answer: PaymentResponse
  purchaseType: PurchaseTypes
  checkout: Pick<CheckoutContextValue, 'cart' | 'priceInfo'>
}

/** Takes a payment from the server's answer to its end: the member's consent, the bank's page, the verdict. */
export const useSettlePayment = () => {
  const { t } = useTranslation()
  const { showToast, showError } = useToast()
  const { host } = useHost()
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const getFailureText = usePaymentFailureText()

  const isLeft = useRef(false)
  useEffect(() => {
    isLeft.current = false
    return () => {
      isLeft.current = true
    }
  }, [])

  const openPage = async (address: string) => {
    // Other apps have addresses of their own kinds, so only these are refused.
    if (NO_PAGE.test(address)) return false
    return payments.openPage(address).then(
      () => true,
      () => false,
    )
  }

  const confirm = async (clientSecret: string, { cart, priceInfo }: SettleArgs['checkout']) => {
    const payment = getPaymentToConfirm({
      cart,
      total: priceInfo.priceFinalWithFeesTaxesDiscount,
      currency: host?.currency ?? DEFAULT_CURRENCY,
      merchantName: host?.originalName ?? '',
      isHostsOwnApp: !IS_GENERIC_APP,
      payer: user,
    })
    if (!payment) return true

    await initialisePayments(cart.hostStripeAccount?.accountId ?? undefined)
    const outcome = await payments.confirmPayment(clientSecret, payment)
    if (outcome.status === 'confirmed') return true

    const { status, message } = outcome
    errorReporting.addBreadcrumb({
      category: 'checkout',
      level: 'warning',
      message: `Payment ${status} on the device`,
      data: { method: payment.method, message },
    })
    if (payment.method === 'platform-pay') showError(message)
    else showError(status === 'cancelled' ? t('Payment cancelled') : getFailureText(cart))
    return false
  }

  return async ({ answer, purchaseType, checkout }: SettleArgs): Promise<SettledPayment> => {
    if (answer.status === ResponseStatus.SUCCESS_RESPONSE_STATUS)
      return { status: 'paid', record: answer.payload }

    const { paymentTransactionId } = answer.payload
    if (answer.status === ResponseStatus.REQUIRES_PAYMENT_METHOD_STATUS) {
      const isConfirmed = await confirm(answer.payload.clientSecret, checkout)
      if (!isConfirmed) return { status: 'refused' }
    } else if (answer.payload.redirectToUrl && !(await openPage(answer.payload.redirectToUrl))) {
      showError(t('The payment page could not be opened. You have not paid yet.'))
      return { status: 'refused' }
    }

    const verdict = await pollTransaction({
      ask: () => getPaymentTransactionStatus({ paymentTransactionId, purchaseType })({ api, user }),
      wait: waitASecond,
      isLeft: () => isLeft.current,
    })
    switch (verdict.status) {
      case 'left':
        return verdict
      case 'failed':
        showError(getFailureText(checkout.cart))
        return { status: 'refused' }
      case 'processing':
        showToast({
          text: t(
            'Your payment is still processing. It may take some time before it appears among your bookings.',
          ),
        })
        return { status: 'paid' }
      case 'paid':
        return { status: 'paid', id: verdict.items[0]?.id }
    }
  }
}

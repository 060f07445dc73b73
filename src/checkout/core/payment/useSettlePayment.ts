import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { EntityType, PaymentMethodTypes } from '@/api/enumerations/entities'
import { PurchaseTypes } from '@/api/enumerations/payments'
import { ResponseStatus } from '@/api/enumerations/wire'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getPaymentTransactionStatus } from '@/api/operations/payments'
import type { PaymentResponse } from '@/api/records/payments'
import type { CheckoutCart } from '@/checkout/core/cart/cartTypes'
import { PurchaseRefusal } from '@/checkout/core/purchase/purchase'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { payments } from '@/platform/payments/payments'
import type { PaymentToConfirm } from '@/platform/payments/types'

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

/** What the way to the end takes, beside the server's answer. */
export type SettlementPlan = Pick<CheckoutCart, 'paymentType' | 'paymentMethodType'> & {
  entityType: EntityType
  /** What the member has to agree to on the device, if the server asks for it. */
  consent?: PaymentToConfirm
  /** The connected account that is paid. */
  accountId?: string
}

export const purchaseTypes: Record<EntityType, PurchaseTypes> = {
  [EntityType.SESSION]: PurchaseTypes.SESSION,
  [EntityType.APPOINTMENT]: PurchaseTypes.APPOINTMENT,
  [EntityType.MEMBERSHIP]: PurchaseTypes.MEMBERSHIP,
  [EntityType.ONDEMAND_VIDEO]: PurchaseTypes.VIDEO,
  [EntityType.ONDEMAND_COURSE]: PurchaseTypes.COURSE,
  [EntityType.PRODUCT]: PurchaseTypes.PRODUCT,
  [EntityType.GIFT_CARD]: PurchaseTypes.GIFT_CARD,
}

/**
 * Takes a payment from the server's answer to its end: the member's consent, on the device or on the bank's page, and
 * the verdict. Fails with a `PurchaseRefusal` when nothing was paid.
 */
export const useSettlePayment = () => {
  const { t } = useTranslation()
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const getFailureText = usePaymentFailureText()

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

  return async (
    answer: PaymentResponse,
    plan: SettlementPlan,
    /** The member may have agreed before. */
    isAskedAgain: boolean,
  ): Promise<SettledPayment> => {
    if (answer.status === ResponseStatus.SUCCESS_RESPONSE_STATUS) return { record: answer.payload }

    const { paymentTransactionId } = answer.payload
    const ask = () =>
      getPaymentTransactionStatus({ paymentTransactionId, purchaseType: purchaseTypes[plan.entityType] })({
        api,
        user,
      })

    const confirm = async (payment: PaymentToConfirm, clientSecret: string) => {
      await initialisePayments(plan.accountId)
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
      if (toVerdict(await ask())?.status === 'paid') return
      // What was agreed to before can't be agreed to again: only the verdict tells.
      if (isAskedAgain && status === 'refused') return
      if (payment.method === 'platform-pay') throw new PurchaseRefusal(message)
      throw new PurchaseRefusal(status === 'cancelled' ? t('Payment cancelled') : getFailureText(plan))
    }

    const getConsent = async () => {
      if (answer.status === ResponseStatus.REQUIRES_PAYMENT_METHOD_STATUS) {
        if (plan.consent) return confirm(plan.consent, answer.payload.clientSecret)
        // The number of the account has gone with its form, and nobody can agree without it.
        const isAccountGone = plan.paymentMethodType === PaymentMethodTypes.BECS && !isAskedAgain
        if (isAccountGone) throw new PurchaseRefusal(getFailureText(plan))
      } else if (answer.payload.redirectToUrl) {
        await openPage(answer.payload.redirectToUrl)
      }
    }

    const knownVerdict = isAskedAgain ? toVerdict(await ask()) : undefined
    if (!knownVerdict) await getConsent()
    const verdict = knownVerdict ?? (await pollTransaction({ ask, wait: waitASecond }))
    switch (verdict.status) {
      case 'failed':
        throw new PurchaseRefusal(getFailureText(plan))
      case 'processing':
        return { isProcessing: true }
      case 'paid':
        return { id: verdict.items?.[0]?.id }
    }
  }
}

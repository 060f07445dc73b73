/*
 * Ties the checkout to a payment run. A press turns the current checkout into a purchase and
 * starts it; the run calls its finish, and what that resolves to becomes the params of the
 * confirmation that replaces the checkout's pages. The same run takes up payments in doubt: they
 * can be restored as purchases, or reported in a toast once their transaction has a verdict.
 */
import { CommonActions, useNavigation, useRoute } from '@react-navigation/native'
import { isCancel } from 'axios'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import type { PaymentInDoubt } from '@/api/clients/paymentsInDoubt'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getPaymentTransactionStatus } from '@/api/operations/payments'
import { getFailureText } from '@/api/queries/failureText'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import type { CheckoutDecisions, CheckoutState } from '@/checkout/core/checkoutValue'
import { toVerdict } from '@/checkout/core/payment/pollTransaction'
import { usePaymentRun } from '@/checkout/core/payment/usePaymentRun'
import { Screens } from '@/navigation/screens'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { useToast } from '@ui/toast/toastContext'

import type { ConfirmationParams } from './confirmationParams'
import { PurchaseRefusal } from './purchase'
import { type SentPurchase, useSendPurchase } from './useSendPurchase'

/** Buys what is in the cart, and opens the confirmation. Whatever goes wrong the member hears of it. */
export const usePurchase = (checkout: CheckoutState & CheckoutDecisions) => {
  const openConfirmation = useOpenConfirmation()
  const tellRefusal = useTellRefusal()
  const tellIfSettled = useTellIfSettled()
  const { toSentPurchase, toFoundPurchase } = useSendPurchase()
  const { run, start, tryAgain, forget } = usePaymentRun<SentPurchase>({
    kind: 'purchase',
    // A restored purchase comes through here too, without a checkout, so this may rely on finish
    // alone. If finish rejects, no confirmation opens.
    pay: async purchase => {
      const confirmation = await purchase.finish()
      openConfirmation(confirmation)
      return confirmation
    },
    restore: toFoundPurchase,
    tellIfSettled,
    onRefused: failure => {
      // The login has ended, and nothing was sent.
      if (!isCancel(failure)) tellRefusal(failure, checkout)
    },
  })

  return {
    purchaseStage: run?.stage,
    earlierPurchase: run?.found,
    /** While it is paid, and afterwards, the checkout stays as it was when the member pressed. */
    sentCheckout: run?.payment?.checkout,
    // A press does nothing until the checkout's data is ready. toSentPurchase itself sends
    // nothing: building the request, verifying the card and paying all wait for finish, so their
    // failures come up within the run and not here.
    payCart: () => {
      if (checkout.isCheckoutDataReady) void start(toSentPurchase(checkout))
    },
    tryPaymentAgain: tryAgain,
    forgetPayment: forget,
  }
}

/** What has been settled since needs no page: a word says how it ended. */
const useTellIfSettled = () => {
  const { t } = useTranslation()
  const { showToast, showError } = useToast()
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const invalidateQueries = useInvalidateQueries()

  // Resolves to true once the member has been told, and to false while the end is still unknown.
  return async ({ name, transaction }: PaymentInDoubt) => {
    // Without a transaction no request goes out and the verdict stays undefined, just as for a
    // status from which toVerdict makes none.
    const verdict = transaction && toVerdict(await getPaymentTransactionStatus(transaction)({ api, user }))
    if (!verdict) return false

    // Not awaited, so the member is told without waiting for fresh data.
    void invalidateQueries([])
    if (verdict.status === 'paid') showToast({ text: `${name}: ${t('You are all set!')}` })
    else showError(`${name}: ${t('Payment unsuccessful - an error has occurred.')}`)
    return true
  }
}

/** Puts the confirmation in the place of the checkout's pages: nothing that was paid stays beneath it. */
const useOpenConfirmation = () => {
  const navigation = useNavigation()
  const { key } = useRoute()

  return (params: ConfirmationParams) => {
    // The route that holds this hook carries the state of the navigator nested in it. The key of
    // that state aims the reset at the checkout's own pages; aimed at the outer navigator it would
    // also clear the screens beneath the checkout.
    const checkout = navigation.getState()?.routes.find(route => route.key === key)
    navigation.dispatch({
      ...CommonActions.reset({ index: 0, routes: [{ name: Screens.HOST_CHECKOUT_CONFIRMATION, params }] }),
      target: checkout?.state?.key,
    })
  }
}

const useTellRefusal = () => {
  const { t } = useTranslation()
  const { showError } = useToast()

  return (failure: unknown, { entityType, cart }: CheckoutState) => {
    const { paymentType, paymentMethodType } = cart
    // Only the kinds of entity and payment are noted, not the payment method itself.
    errorReporting.addBreadcrumb({
      category: 'booking',
      level: 'error',
      message: failure instanceof Error ? failure.message : 'Payment failed',
      data: { entityType, paymentType, paymentMethodType },
    })
    // The message of a PurchaseRefusal is a translation key; other failures get their text from
    // getFailureText.
    showError(failure instanceof PurchaseRefusal ? t(failure.message) : getFailureText(failure))
  }
}

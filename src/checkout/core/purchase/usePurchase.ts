import { CommonActions, useNavigation, useRoute } from '@react-navigation/native'
import { isCancel } from 'axios'
import { useTranslation } from 'react-i18next'

import { getFailureText } from '@/api/queries/failureText'
import type { CheckoutDecisions, CheckoutState } from '@/checkout/core/checkoutValue'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import { usePaymentRun } from '@/checkout/core/payment/usePaymentRun'
import { Screens } from '@/navigation/screens'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { useToast } from '@ui/toast/toastContext'

import type { ConfirmationParams } from './confirmationParams'
import { PurchaseRefusal } from './purchase'
import { type SentPurchase, type SentPurchaseCall, useSendPurchase } from './useSendPurchase'

type PurchaseArgs = {
  /** Names what is bought. */
  thing: string
  checkout: CheckoutState & CheckoutDecisions
  onBegin: () => void
  /** The login has ended, and nothing was sent. */
  onSignedOut: () => void
}

/** Buys what is in the cart, and opens the confirmation. Whatever goes wrong the member hears of it. */
export const usePurchase = ({ thing, checkout, onBegin, onSignedOut }: PurchaseArgs) => {
  const { toSentPurchase, toRestoredPurchase } = useSendPurchase()
  const openConfirmation = useOpenConfirmation()
  const tellRefusal = useTellRefusal()
  const { run, start, tryAgain, noteSent } = usePaymentRun<SentPurchase, SentPurchaseCall>({
    thing,
    startsAt: describeEntity(checkout.cart.entity)?.startsAt,
    pay: async purchase => {
      const confirmation = await purchase.finish()
      openConfirmation(confirmation)
      return confirmation
    },
    restore: call => toRestoredPurchase(call, checkout),
    onBegin,
    onRefused: failure => {
      if (isCancel(failure)) onSignedOut()
      else tellRefusal(failure, checkout)
    },
  })

  return {
    purchaseStage: run?.stage,
    /** While it is paid, and afterwards, the checkout stays as it was when the member pressed. */
    sentCheckout: run?.payment.checkout,
    payCart: () => {
      if (checkout.isCheckoutDataReady) void start(toSentPurchase(checkout, noteSent))
    },
    tryPaymentAgain: tryAgain,
  }
}

/** Puts the confirmation in the place of the checkout's pages: nothing that was paid stays beneath it. */
const useOpenConfirmation = () => {
  const navigation = useNavigation()
  const { key } = useRoute()

  return (params: ConfirmationParams) => {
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
    errorReporting.addBreadcrumb({
      category: 'booking',
      level: 'error',
      message: failure instanceof Error ? failure.message : 'Payment failed',
      data: { entityType, paymentType, paymentMethodType },
    })
    showError(failure instanceof PurchaseRefusal ? t(failure.message) : getFailureText(failure))
  }
}

import { isCancel } from 'axios'
import { useLayoutEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'

import { useFailureText } from '@/api/queries/useFailureText'
import type { CheckoutDecisions, CheckoutState } from '@/checkout/core/checkoutValue'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { useToast } from '@ui/toast/toastContext'

import { PurchaseRefusal } from './purchase'
import { useBuyCart } from './useBuyCart'
import { LostAnswer } from './useKeyedCall'

/** What a flushed field has reported is in the state once React has rendered it. */
const untilRendered = () => new Promise<void>(resolve => setTimeout(resolve))

type Args = {
  state: CheckoutState & CheckoutDecisions
  setIsPaymentPending: (isPending: boolean) => void
  flushLateInputs: () => void
}

/** Pays, once at a time. Whatever goes wrong the member hears of it, and finds the checkout as it was. */
export const usePayCart = ({ state, setIsPaymentPending, flushLateInputs }: Args) => {
  const { t } = useTranslation()
  const { showError } = useToast()
  const getFailureText = useFailureText()
  const buyCart = useBuyCart()

  const getText = (failure: unknown) => {
    if (failure instanceof PurchaseRefusal) return t(failure.message)
    return failure instanceof LostAnswer
      ? t('We can’t tell yet whether your payment went through. Press again: you never pay twice.')
      : getFailureText(failure)
  }
  const tell = (failure: unknown) => {
    // Never sent: the member has signed out.
    if (isCancel(failure)) return
    const { paymentType, paymentMethodType } = state.cart
    errorReporting.addBreadcrumb({
      category: 'booking',
      level: 'error',
      message: failure instanceof Error ? failure.message : 'Payment failed',
      data: { entityType: state.entityType, paymentType, paymentMethodType },
    })
    showError(getText(failure))
  }

  const isRunning = useRef(false)
  const latest = useRef({ state, buyCart, tell })
  useLayoutEffect(() => {
    latest.current = { state, buyCart, tell }
  })

  return async () => {
    if (isRunning.current) return
    isRunning.current = true
    flushLateInputs()
    await untilRendered()

    const checkout = latest.current
    // A late input can have changed the price: the member must see it first.
    if (checkout.state.isCheckoutDataReady) {
      setIsPaymentPending(true)
      const isBought = await checkout.buyCart(checkout.state).catch(checkout.tell)
      // Beneath its confirmation a checkout stays as it was paid.
      if (!isBought) setIsPaymentPending(false)
    }
    isRunning.current = false
  }
}

import { type PropsWithChildren, useEffect, useLayoutEffect, useState } from 'react'

import { payments } from '@/platform/payments/payments'

import type { HostCheckoutParams } from './checkoutParams'
import type { CheckoutContextValue } from './checkoutValue'
import { usePayCart } from './purchase/usePayCart'
import { useCheckoutDecisions } from './sections/useCheckoutDecisions'
import { type CheckoutStore, CheckoutStoreContext } from './useCheckout'
import { useCheckoutState } from './useCheckoutState'
import { useLateInputs } from './useLateInputs'

const createStore = (firstValue: CheckoutContextValue) => {
  let value = firstValue
  const listeners = new Set<() => void>()
  const store: CheckoutStore = {
    getValue: () => value,
    subscribe: onChange => {
      listeners.add(onChange)
      return () => void listeners.delete(onChange)
    },
  }
  const publish = (nextValue: CheckoutContextValue) => {
    value = nextValue
    listeners.forEach(listener => listener())
  }
  return { store, publish }
}

type CheckoutContextProviderProps = PropsWithChildren<{ params: HostCheckoutParams }>

/** Holds one checkout, from its opening until the member leaves it. Its screens hear only of what they read. */
export function CheckoutContextProvider({ params, children }: CheckoutContextProviderProps) {
  const [isPaymentPending, setIsPaymentPending] = useState(false)
  const lateInputs = useLateInputs()
  const state = useCheckoutState(params, isPaymentPending)
  const decisions = useCheckoutDecisions(state)
  const payCart = usePayCart({
    state: { ...state, ...decisions },
    setIsPaymentPending,
    flushLateInputs: lateInputs.flushAll,
  })
  const value: CheckoutContextValue = {
    ...state,
    ...decisions,
    payCart,
    registerLateInput: lateInputs.register,
    flushLateInputs: lateInputs.flushAll,
  }

  const [{ store, publish }] = useState(() => createStore(value))
  useLayoutEffect(() => publish(value))

  // A bank's page leads back into the app while the checkout is open.
  useEffect(() => payments.followReturnLinks(), [])

  return <CheckoutStoreContext value={store}>{children}</CheckoutStoreContext>
}

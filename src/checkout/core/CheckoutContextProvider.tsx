import { replaceEqualDeep } from '@tanstack/react-query'
import { type PropsWithChildren, useEffect, useLayoutEffect, useState } from 'react'

import { payments } from '@/platform/payments/payments'

import type { HostCheckoutParams } from './checkoutParams'
import type { CheckoutContextValue } from './checkoutValue'
import { usePayCart } from './purchase/usePayCart'
import { useCheckoutDecisions } from './sections/useCheckoutDecisions'
import { type CheckoutStore, CheckoutStoreContext } from './useCheckout'
import { useCheckoutState } from './useCheckoutState'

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
    // What has stayed equal stays the same object, so that its readers aren't rendered again.
    value = replaceEqualDeep(value, nextValue)
    listeners.forEach(listener => listener())
  }
  return { store, publish }
}

/** The fields that report what was typed only after a pause. */
const createLateInputs = () => {
  const flushes = new Set<() => void>()
  return {
    register: (flush: () => void) => {
      flushes.add(flush)
      return () => void flushes.delete(flush)
    },
    flushAll: () => flushes.forEach(flush => flush()),
  }
}

type CheckoutContextProviderProps = PropsWithChildren<{ params: HostCheckoutParams }>

/** Holds one checkout, from its opening until the member leaves it. Its screens hear only of what they read. */
export function CheckoutContextProvider({ params, children }: CheckoutContextProviderProps) {
  const [isPaymentPending, setIsPaymentPending] = useState(false)
  const [lateInputs] = useState(createLateInputs)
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

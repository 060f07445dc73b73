import { replaceEqualDeep } from '@tanstack/react-query'
import { type PropsWithChildren, useEffect, useLayoutEffect, useState } from 'react'

import { payments } from '@/platform/payments/payments'
import { createListeners } from '@shared/createListeners'

import type { CheckoutStart } from './checkoutParams'
import type { CheckoutContextValue } from './checkoutValue'
import { usePurchase } from './purchase/usePurchase'
import { useCheckoutDecisions } from './sections/useCheckoutDecisions'
import { type CheckoutStore, CheckoutStoreContext } from './useCheckout'
import { useCheckoutState } from './useCheckoutState'

const createStore = (firstValue: CheckoutContextValue) => {
  let value = firstValue
  const { tell, subscribe } = createListeners()
  const store: CheckoutStore = { getValue: () => value, subscribe }
  const publish = (nextValue: CheckoutContextValue) => {
    // What has stayed equal stays the same object, so that its readers aren't rendered again.
    value = replaceEqualDeep(value, nextValue)
    tell()
  }
  return { store, publish }
}

type CheckoutContextProviderProps = PropsWithChildren<{ params: CheckoutStart }>

/** Holds one checkout, from its opening until the member leaves it. Its screens hear only of what they read. */
export function CheckoutContextProvider({ params, children }: CheckoutContextProviderProps) {
  const state = useCheckoutState(params)
  const decisions = useCheckoutDecisions(state)
  const checkout = { ...state, ...decisions }
  const { sentCheckout, ...purchase } = usePurchase(checkout)
  const value: CheckoutContextValue = { ...(sentCheckout ?? checkout), ...purchase }

  const [{ store, publish }] = useState(() => createStore(value))
  useLayoutEffect(() => publish(value))

  // A bank's page leads back into the app while the checkout is open.
  useEffect(() => payments.followReturnLinks(), [])

  return <CheckoutStoreContext value={store}>{children}</CheckoutStoreContext>
}

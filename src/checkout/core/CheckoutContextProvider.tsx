import { replaceEqualDeep } from '@tanstack/react-query'
import { type PropsWithChildren, useEffect, useLayoutEffect, useState } from 'react'

import { holdMember } from '@/api/auth/memberHold'
import { useHostContext } from '@/host/context/HostContext'
import { payments } from '@/platform/payments/payments'
import { createListeners } from '@shared/createListeners'

import type { CheckoutStart } from './checkoutParams'
import type { CheckoutContextValue } from './checkoutValue'
import { getThingId } from './kinds/getThingId'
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
  const { hostId } = useHostContext()
  const state = useCheckoutState(params)
  const decisions = useCheckoutDecisions(state)
  const checkout = { ...state, ...decisions }

  // Who has begun to pay, here or for credits, is led nowhere else before they have left.
  const [isMemberHeld, setIsMemberHeld] = useState(false)
  const holdUntilLeft = () => setIsMemberHeld(true)
  useEffect(() => (isMemberHeld ? holdMember() : undefined), [isMemberHeld])

  const { sentCheckout, ...purchase } = usePurchase({
    thing: `${hostId}/${getThingId(params, state.cart.entity)}`,
    checkout,
    onBegin: holdUntilLeft,
    onSignedOut: () => setIsMemberHeld(false),
  })
  const value: CheckoutContextValue = { ...(sentCheckout ?? checkout), ...purchase, holdUntilLeft }

  const [{ store, publish }] = useState(() => createStore(value))
  useLayoutEffect(() => publish(value))

  // A bank's page leads back into the app while the checkout is open.
  useEffect(() => payments.followReturnLinks(), [])

  return <CheckoutStoreContext value={store}>{children}</CheckoutStoreContext>
}

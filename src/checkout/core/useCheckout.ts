import { createContext, use, useSyncExternalStore } from 'react'

import type { CheckoutContextValue } from './checkoutValue'

/** Holds the checkout's latest value for readers that want to hear only of their part. */
export type CheckoutStore = {
  getValue: () => CheckoutContextValue
  subscribe: (onChange: () => void) => () => void
}

export const CheckoutStoreContext = createContext<CheckoutStore | undefined>(undefined)

const selectAll = (value: CheckoutContextValue) => value

export function useCheckout(): CheckoutContextValue
/** Renders its reader again only when the selected part is another one: select a field, don't build a record. */
export function useCheckout<Part>(select: (value: CheckoutContextValue) => Part): Part
export function useCheckout(select: (value: CheckoutContextValue) => unknown = selectAll) {
  const store = use(CheckoutStoreContext)
  if (!store) throw new Error('useCheckout hook can be used only inside CheckoutContextProvider')

  const getPart = () => select(store.getValue())
  return useSyncExternalStore(store.subscribe, getPart, getPart)
}

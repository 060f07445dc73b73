import type { RefObject } from 'react'

/** The element behind a reference of React Native; nothing without a browser. */
export const getScrollerNode = (ref: RefObject<unknown>): HTMLElement | undefined =>
  typeof HTMLElement !== 'undefined' && ref.current instanceof HTMLElement ? ref.current : undefined

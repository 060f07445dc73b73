import type { RefObject } from 'react'

/** The element behind a reference of the toolkit; nothing where no browser draws. */
export const getScrollerNode = (ref: RefObject<unknown>): HTMLElement | undefined =>
  typeof HTMLElement !== 'undefined' && ref.current instanceof HTMLElement ? ref.current : undefined

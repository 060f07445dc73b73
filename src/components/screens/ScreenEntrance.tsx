import type { PropsWithChildren } from 'react'

export type ScreenEntranceProps = PropsWithChildren<{
  /** Nothing for the first screen of a navigator: it comes with that. One in place of others doesn't move. */
  from?: 'side' | 'below' | 'place'
}>

/** Phones move their screens themselves. */
export function ScreenEntrance({ children }: ScreenEntranceProps) {
  return children
}

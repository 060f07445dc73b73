/*
 * Turns a list slot into an element: elements pass through, components are rendered, empty slots
 * give null.
 */
import { isValidElement, type ReactElement } from 'react'

import type { ListSlot } from './listViewTypes'

export const renderSlot = (slot: ListSlot | undefined): ReactElement | null => {
  if (!slot || isValidElement(slot)) return slot ?? null
  const Slot = slot
  return <Slot />
}

import type { ReactNode } from 'react'

import { ItemFaultContext } from '@ui/lists/ListItemBoundary'
import { listenToControlKeys } from '@ui/platform/controlKeys'
import { letMouseDragRows } from '@ui/platform/mouseDrag'
import { registerFonts } from '@ui/platform/registerFonts'

registerFonts()
listenToControlKeys()
letMouseDragRows()

interface UIComponentsProviderProps {
  /** Hears of each fault that cost a list one of its items. */
  onItemFault: (fault: unknown) => void
  children: ReactNode
}

/** Stands above everything that the library renders. The theme is a constant and needs no provider. */
export function UIComponentsProvider({ onItemFault, children }: UIComponentsProviderProps) {
  return <ItemFaultContext value={onItemFault}>{children}</ItemFaultContext>
}

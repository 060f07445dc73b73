import type { ReactNode } from 'react'

import { listenToControlKeys } from '@ui/platform/controlKeys'
import { registerFonts } from '@ui/platform/registerFonts'

registerFonts()
listenToControlKeys()

/** Stands above everything that the library renders. The theme is a constant and needs no provider. */
export function UIComponentsProvider({ children }: { children: ReactNode }) {
  return children
}

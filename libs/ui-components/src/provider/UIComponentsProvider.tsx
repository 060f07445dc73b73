import type { ReactNode } from 'react'

import { registerFonts } from '@ui/platform/registerFonts'

registerFonts()

/** Stands above everything that the library draws. The theme is a constant and needs no holder. */
export function UIComponentsProvider({ children }: { children: ReactNode }) {
  return children
}

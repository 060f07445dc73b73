import { NavigationContext } from '@react-navigation/native'
import { type ReactNode, use, useLayoutEffect, useState } from 'react'
import { SheetProvider } from 'react-native-actions-sheet'

import type { SheetProviderContexts } from '@/navigation/sheets'
import { addSheetHost, nextLibraryContext } from '@/navigation/sheetHosts'

interface SheetHostProps {
  context: SheetProviderContexts
  children: ReactNode
}

/** Sheets of `context` appear above `children`, while this host's screen has the focus. */
export function SheetHost({ context, children }: SheetHostProps) {
  const [libraryContext] = useState(() => nextLibraryContext(context))

  // Outside the screens there is none: what stands there is always shown.
  const navigation = use(NavigationContext)

  useLayoutEffect(
    () => addSheetHost({ context, libraryContext, isFocused: () => navigation?.isFocused() ?? true }),
    [context, libraryContext, navigation],
  )

  return <SheetProvider context={libraryContext}>{children}</SheetProvider>
}

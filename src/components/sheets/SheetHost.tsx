import type { ReactNode } from 'react'
import { useLayoutEffect, useState } from 'react'
import { SheetProvider } from 'react-native-actions-sheet'

import type { SheetProviderContexts } from '@/navigation/sheets'
import { addSheetHost, nextLibraryContext } from '@/navigation/sheetHosts'

type SheetHostProps = { context: SheetProviderContexts; children: ReactNode }

/** Sheets of `context` appear above `children`, as long as this host is the topmost one of its context. */
export function SheetHost({ context, children }: SheetHostProps) {
  const [libraryContext] = useState(() => nextLibraryContext(context))

  useLayoutEffect(() => addSheetHost(context, libraryContext), [context, libraryContext])

  return <SheetProvider context={libraryContext}>{children}</SheetProvider>
}

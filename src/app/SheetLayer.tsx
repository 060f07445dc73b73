import { ActionSheetProvider } from '@expo/react-native-action-sheet'
import { type ReactNode, Suspense } from 'react'

import { SheetHost } from '@/components/sheets/SheetHost'
import { SheetProviderContexts } from '@/navigation/sheets'

import './registerSheets'

/** Sheets and option lists of one state of the app; they go with it. */
export function SheetLayer({ children }: { children: ReactNode }) {
  return (
    <SheetHost context={SheetProviderContexts.GLOBAL}>
      <ActionSheetProvider>
        <Suspense fallback={null}>{children}</Suspense>
      </ActionSheetProvider>
    </SheetHost>
  )
}

import { SheetHost } from '@/components/sheets/SheetHost'
import { SheetProviderContexts } from '@/navigation/sheets'

import '@/app/registerSheets'
import { useOldVersionChecker } from './useOldVersionChecker'
import { useUnsupportedVersionWarningChecker } from './useUnsupportedVersionWarningChecker'

/** Signed out these checks stand alone, with sheets of their own; signed in they begin the chain of prompts. */
export function SignedOutVersionChecks() {
  return (
    <SheetHost context={SheetProviderContexts.GLOBAL}>
      <Checks />
    </SheetHost>
  )
}

function Checks() {
  const { isLoading, isShowingSheet } = useUnsupportedVersionWarningChecker()
  useOldVersionChecker({ canShowSheet: !isLoading && !isShowingSheet })
  return null
}

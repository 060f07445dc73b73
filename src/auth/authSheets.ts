/*
 * Types the sign-up's host selection sheet and registers its view when this module is imported.
 */
import type { HostSearchResult } from '@/api/records/hostSearch'
import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

declare module '@/navigation/sheetTypes' {
  interface SheetTypes {
    'signup-host-selector': {
      payload: { hosts?: HostSearchResult[]; safeAreaBottom?: boolean }
      result: { hosts: HostSearchResult[] }
    }
  }
}

// The view's code is imported only when this function is called.
registerSheetView(
  Sheets.SIGN_UP_HOST_SELECTOR,
  async () => (await import('./hostDiscovery/SignUpHostSelectionSheet')).SignUpHostSelectionSheet,
)

/*
 * Registers the host sheets by name when imported, and adds the selector's payload and result to
 * the sheet types. Each view is imported only when its loader is called.
 */
import type { TappedHost } from './selector/useListedHosts'
import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

declare module '@/navigation/sheetTypes' {
  interface SheetTypes {
    'single-host-selector': { payload: { title?: string; subtitle?: string }; result: TappedHost }
  }
}

registerSheetView(
  Sheets.SINGLE_HOST_SELECTOR,
  async () => (await import('./selector/HostSelectionSheet')).HostSelectionSheet,
)
registerSheetView(
  Sheets.REGION_SELECTION,
  async () => (await import('./regions/HostManagementSheet')).HostManagementSheet,
)

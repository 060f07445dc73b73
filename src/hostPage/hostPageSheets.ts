/*
 * Registers the host page's sheets as a side effect of being imported, so the import must run
 * before one is opened. Each view's code loads on demand.
 */
import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

declare module '@/navigation/sheetTypes' {
  interface SheetTypes {
    'unlock-kisi-lock': { payload: { lockId: number; lockName: string }; result: undefined }
  }
}

registerSheetView(Sheets.HOST_INFO, async () => (await import('./info/HostInfoSheet')).HostInfoSheet)
registerSheetView(
  Sheets.UNLOCK_KISI_LOCK,
  async () => (await import('./locks/UnlockKisiLockSheet')).UnlockKisiLockSheet,
)

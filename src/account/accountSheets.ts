/*
 * Registers two account sheets when imported; each view's module is loaded by a dynamic import
 * inside its callback.
 */
import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

registerSheetView(
  Sheets.REFER_AND_EARN,
  async () => (await import('./referrals/ReferAndEarnSheet')).ReferAndEarnSheet,
)
registerSheetView(
  Sheets.ACCOUNT_DELETION_CONFIRMATION,
  async () => (await import('./support/AccountDeletionConfirmationSheet')).AccountDeletionConfirmationSheet,
)

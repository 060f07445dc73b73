/*
 * Registers a loader for each of six sheet views when the module is imported, so it has to be
 * imported for that effect. A loader imports its view only when it is called, which keeps the
 * sheets' code out of the start.
 */
import type { MissingCardInfo } from '@/api/records/cards'
import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

/**
 * Merges these keys into the interface of the other module, which types what a sheet is given and
 * what it answers; the two version warnings answer with nothing.
 */
declare module '@/navigation/sheetTypes' {
  interface SheetTypes {
    'missing-card-info': { payload: { missingCards: MissingCardInfo[] }; result: 'add' | 'dismiss' }
    'unsupported-version-warning': { payload: { minVersion: string }; result: undefined }
    'old-version-warning': { payload: { storeUrl: string }; result: undefined }
  }
}

registerSheetView(
  Sheets.UNSUPPORTED_VERSION_WARNING,
  async () => (await import('./versionChecks/UnsupportedVersionWarningSheet')).UnsupportedVersionWarningSheet,
)
registerSheetView(
  Sheets.OLD_VERSION_WARNING,
  async () => (await import('./versionChecks/OldVersionWarningSheet')).OldVersionWarningSheet,
)
registerSheetView(
  Sheets.TERMS_AGREEMENT,
  async () => (await import('./prompts/AndroidTermsAgreementSheet')).AndroidTermsAgreementSheet,
)
registerSheetView(
  Sheets.PUSH_NOTIFICATIONS_PROMPT,
  async () => (await import('./push/PushNotificationsPromptSheet')).PushNotificationsPromptSheet,
)
registerSheetView(
  Sheets.ADD_PHONE_NUMBER,
  async () => (await import('./prompts/AddPhoneNumberSheet')).AddPhoneNumberSheet,
)
registerSheetView(
  Sheets.MISSING_CARD_INFO,
  async () => (await import('./prompts/MissingCardInfoSheet')).MissingCardInfoSheet,
)

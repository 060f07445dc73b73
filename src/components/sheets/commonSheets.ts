/*
 * Declares what the description and confirmation sheets take and answer, and registers a loader
 * for each. The declaration merges into `SheetTypes` and exists only for the type checker, while
 * the registrations run as a side effect of importing this module.
 */
import type { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

declare module '@/navigation/sheetTypes' {
  interface SheetTypes {
    description: { payload: { name?: string; description?: string }; result: undefined }
    confirmation: {
      payload: {
        name?: string
        description?: string
        confirmButtonLabel?: string
        confirmButtonVariant?: ButtonVariant
        /** Red: what is confirmed can't be taken back. */
        isDestructive?: boolean
        cancelButtonLabel?: string
        cancelButtonVariant?: ButtonVariant
        safeAreaBottom?: boolean
      }
      result: boolean
    }
  }
}

// The import inside the function puts off loading the sheet's module until the loader is called.
registerSheetView(Sheets.DESCRIPTION, async () => (await import('./DescriptionSheet')).DescriptionSheet)
registerSheetView(Sheets.CONFIRMATION, async () => (await import('./ConfirmationSheet')).ConfirmationSheet)

/*
 * Adds two checkout sheets to the app's sheet types and registers their views. Registration
 * happens as a side effect of importing this module, so it must be imported before either sheet is
 * opened.
 */
import type { Room } from '@/api/records/sessions'
import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

declare module '@/navigation/sheetTypes' {
  interface SheetTypes {
    'selected-spot': {
      payload: { room: Room; hostId: number; roomSpotId?: number; spotName?: string }
      result: undefined
    }
    /** Answers true when the member agrees to pay. */
    'membership-overbooking': { payload: { formattedPrice: string }; result: boolean }
  }
}

// The view's module is loaded when this function is called, not at registration.
registerSheetView(
  Sheets.SELECTED_SPOT,
  async () => (await import('./screens/spots/SelectedSpotSheet')).SelectedSpotSheet,
)
registerSheetView(
  Sheets.MEMBERSHIP_OVERBOOKING,
  async () => (await import('./screens/memberships/MembershipOverbookingSheet')).MembershipOverbookingSheet,
)

import type { Room } from '@/api/records/sessions'
import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

declare module '@/navigation/sheetTypes' {
  interface SheetTypes {
    'selected-spot': {
      payload: { room: Room; hostId: number; roomSpotId?: number; spotName?: string }
      result: undefined
    }
  }
}

registerSheetView(
  Sheets.SELECTED_SPOT,
  async () => (await import('./screens/spots/SelectedSpotSheet')).SelectedSpotSheet,
)

import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

registerSheetView(
  Sheets.ADD_CHILD_ACCOUNT,
  async () => (await import('@/components/standIn/StandInSheet')).StandInSheet,
)
registerSheetView(
  Sheets.REFER_AND_EARN,
  async () => (await import('@/components/standIn/StandInSheet')).StandInSheet,
)

import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

registerSheetView(
  Sheets.REFER_AND_EARN,
  async () => (await import('@/components/standIn/StandInSheet')).StandInSheet,
)

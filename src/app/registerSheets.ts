import { registerSheet } from 'react-native-actions-sheet'

import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

import { SheetView } from './SheetView'

Object.values(Sheets).forEach(name => registerSheet(name, SheetView))

// Each sheet's view, loaded when it's first shown.
registerSheetView(Sheets.DESCRIPTION, () =>
  import('@/components/sheets/DescriptionSheet').then(({ DescriptionSheet }) => DescriptionSheet),
)
registerSheetView(Sheets.CONFIRMATION, () =>
  import('@/components/sheets/ConfirmationSheet').then(({ ConfirmationSheet }) => ConfirmationSheet),
)
registerSheetView(Sheets.SIGN_UP_HOST_SELECTOR, () =>
  import('@/auth/hostDiscovery/selection/SignUpHostSelectionSheet').then(
    ({ SignUpHostSelectionSheet }) => SignUpHostSelectionSheet,
  ),
)
registerSheetView(Sheets.BOOKING_CANCELLATION, () =>
  import('@/sessions/cancellation/BookingCancellationSheet').then(
    ({ BookingCancellationSheet }) => BookingCancellationSheet,
  ),
)

import { registerSheet } from 'react-native-actions-sheet'

// Each file joins its sheets' names to their views, which are loaded when they are first shown.
import '@/account/accountSheets'
import '@/appointments/appointmentSheets'
import '@/auth/authSheets'
import '@/bookings/bookingSheets'
import '@/checkout/checkoutSheets'
import '@/components/sheets/commonSheets'
import '@/host/hostSheets'
import '@/hostPage/hostPageSheets'
import { Sheets } from '@/navigation/sheets'

import './appSheets'
import { SheetView } from './SheetView'

Object.values(Sheets).forEach(name => registerSheet(name, SheetView))

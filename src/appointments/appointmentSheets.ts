/*
 * Adds the payload and result types of the appointment sheets to the shared SheetTypes and
 * registers a loader for each of their views. Importing it for its side effects is enough; the
 * registrations run once, when the module is first evaluated.
 */
import type { AppointmentAttendeeAddon, AppointmentStaff } from '@/api/records/appointments'
import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

import type { TimeStaffPayload } from './wizard/time/TimeStaffSheet'

type Category = { id: number; name: string }

declare module '@/navigation/sheetTypes' {
  // The result is what the opener gets back from the sheet; undefined stands for a sheet that just
  // informs.
  interface SheetTypes {
    'apts-time-slot-staff': { payload: TimeStaffPayload; result: { selectedStaff: AppointmentStaff[] } }
    'apts-addons': {
      payload: { attendeeName: string; attendeeAddons: AppointmentAttendeeAddon[] }
      result: undefined
    }
    /** Without a chosen id: all categories. */
    'apts-service-categories': {
      payload: { selectedCategoryId?: number; categories: Category[] }
      result: { selectedCategoryId?: number }
    }
  }
}

// TimeStaffPayload above is a type import and vanishes at build time, so the view's module is
// loaded by this function alone.
registerSheetView(
  Sheets.APTS_TIME_SLOT_STAFF,
  async () => (await import('./wizard/time/TimeStaffSheet')).TimeStaffSheet,
)
registerSheetView(
  Sheets.APTS_ADDONS,
  async () => (await import('./detail/AttendeeAddonsSheet')).AttendeeAddonsSheet,
)
registerSheetView(
  Sheets.APTS_SERVICE_CATEGORIES,
  async () => (await import('./wizard/service/ServiceCategorySheet')).ServiceCategorySheet,
)

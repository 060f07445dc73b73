import type { CustomerReview } from '@/api/records/reviews'
import type { BookingCancellationPayload } from './cancellation/cancellableMember'
import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

declare module '@/navigation/sheetTypes' {
  interface SheetTypes {
    'booking-cancellation': { payload: BookingCancellationPayload; result: true }
    'add-edit-review': {
      /** One of the two ids, and the member's earlier review of the same thing. */
      payload: {
        sessionBookingId?: number
        appointmentReservationId?: number
        existingReview?: Pick<CustomerReview, 'grade' | 'comment'> | null
        /** Nobody has looked for an earlier one yet: the sheet does. */
        isReviewUnknown?: boolean
      }
      result: { didSubmitReview: boolean }
    }
    /** Answers whether the member has chosen a way to add a child. */
    'add-child-account': { payload: undefined; result: boolean }
  }
}

registerSheetView(
  Sheets.BOOKING_CANCELLATION,
  async () => (await import('./cancellation/BookingCancellationSheet')).BookingCancellationSheet,
)
registerSheetView(
  Sheets.ADD_EDIT_REVIEW,
  async () => (await import('./review/AddEditReviewSheet')).AddEditReviewSheet,
)
registerSheetView(
  Sheets.ADD_CHILD_ACCOUNT,
  async () => (await import('./childAccounts/AddChildAccountSheet')).AddChildAccountSheet,
)

import { SheetProviderContexts, Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import type { BookingCancellationPayload } from '@/bookings/cancellation/cancellableMember'

const askAbovePage = (payload: BookingCancellationPayload) =>
  void showSheet(Sheets.BOOKING_CANCELLATION, { payload })

const askAboveModalList = (payload: BookingCancellationPayload) =>
  void showSheet(Sheets.BOOKING_CANCELLATION, {
    payload: { ...payload, safeAreaBottom: true },
    context: SheetProviderContexts.LIST_MODAL,
  })

/**
 * Asks the member to confirm a withdrawal. Above a modal list the sheet needs the list's own sheet host.
 * The answer is always the same function, so that a list doesn't render its cards again.
 */
export const useEventCardCancelPressHandler = ({ isFromModal = false } = {}) =>
  isFromModal ? askAboveModalList : askAbovePage

import { SheetProviderContexts, Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import type { CancellableMember } from '@/sessions/cancellation/cancellableMember'

type Withdrawal = { cancellableMembers: CancellableMember[]; hostId: number }

const askAbovePage = async (withdrawal: Withdrawal) => {
  await showSheet(Sheets.BOOKING_CANCELLATION, { payload: withdrawal })
}

const askAboveModalList = async (withdrawal: Withdrawal) => {
  await showSheet(Sheets.BOOKING_CANCELLATION, {
    payload: { ...withdrawal, safeAreaBottom: true },
    context: SheetProviderContexts.LIST_MODAL,
  })
}

/**
 * Asks the member to confirm a withdrawal. Above a modal list the sheet needs the list's own sheet host.
 * The answer is always the same function, so that a list doesn't draw its cards again.
 */
export const useEventCardCancelPressHandler = ({ isFromModal = false } = {}) =>
  isFromModal ? askAboveModalList : askAbovePage

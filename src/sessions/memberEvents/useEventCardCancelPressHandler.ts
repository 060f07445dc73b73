import { SheetProviderContexts, Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import type { CancellableMember } from '@/sessions/cancellation/cancellableMember'

type Withdrawal = { cancellableMembers: CancellableMember[]; hostId: number }

/** Asks the member to confirm a withdrawal. Above a modal list the sheet needs the list's own sheet host. */
export const useEventCardCancelPressHandler =
  ({ isFromModal = false } = {}) =>
  async ({ cancellableMembers, hostId }: Withdrawal) => {
    await showSheet(Sheets.BOOKING_CANCELLATION, {
      payload: { hostId, cancellableMembers, safeAreaBottom: isFromModal },
      context: isFromModal ? SheetProviderContexts.LIST_MODAL : undefined,
    })
  }

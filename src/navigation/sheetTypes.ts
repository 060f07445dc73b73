import type { MissingCardInfo } from '@/api/records/cards'
import type { HostSearchResult } from '@/api/records/hostSearch'
import type { CustomerReview } from '@/api/records/reviews'
import type { Room } from '@/api/records/sessions'
import type { TappedHost } from '@/host/selector/useListedHosts'
import type { BookingCancellationPayload } from '@/bookings/cancellation/cancellableMember'
import type { ButtonVariant } from '@ui/buttons/buttonLooks'

/**
 * What a sheet is opened with and what it answers when it closes. A sheet closed by a tap outside it
 * or by the back button answers nothing, so every answer may be absent.
 *
 * A feature states its sheet's types here, with type-only imports: this folder draws nothing.
 */
export interface SheetTypes {
  'booking-cancellation': { payload: BookingCancellationPayload; result: true }
  'add-edit-review': {
    /** One of the two ids, and the member's earlier review of the same thing. */
    payload: {
      sessionBookingId?: number
      appointmentReservationId?: number
      existingReview?: Pick<CustomerReview, 'grade' | 'comment'> | null
    }
    result: { didSubmitReview: boolean }
  }
  'selected-spot': {
    payload: { room: Room; hostId: number; roomSpotId?: number; spotName?: string }
    result: undefined
  }
  description: { payload: { name?: string; description?: string }; result: undefined }
  confirmation: {
    payload: {
      name?: string
      description?: string
      confirmButtonLabel?: string
      confirmButtonVariant?: ButtonVariant
      cancelButtonLabel?: string
      cancelButtonVariant?: ButtonVariant
      safeAreaBottom?: boolean
    }
    result: boolean
  }
  'signup-host-selector': {
    payload: { hosts?: HostSearchResult[]; safeAreaBottom?: boolean }
    result: { hosts: HostSearchResult[] }
  }
  'missing-card-info': { payload: { missingCards: MissingCardInfo[] }; result: 'add' | 'dismiss' }
  'single-host-selector': { payload: { title?: string; subtitle?: string }; result: TappedHost }
  'unlock-kisi-lock': { payload: { lockId: number; lockName: string }; result: undefined }
  'unsupported-version-warning': { payload: { minVersion: string }; result: undefined }
  'old-version-warning': { payload: { storeUrl: string }; result: undefined }
}

type UntypedSheet = { payload: undefined; result: undefined }

export type SheetPayload<Name extends string> = Name extends keyof SheetTypes
  ? SheetTypes[Name]['payload']
  : UntypedSheet['payload']

export type SheetResult<Name extends string> = Name extends keyof SheetTypes
  ? SheetTypes[Name]['result']
  : UntypedSheet['result']

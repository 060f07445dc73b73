/*
 * Asks the server which times of a planned appointment series are already taken. The typed
 * settings first come to rest, then form a request together with the chosen appointment, and that
 * request is part of the query key, so a changed choice is asked anew. Results are handed out only
 * while they belong to the settings now typed.
 */
import { EntityType } from '@/api/enumerations/entities'
import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import { getAppointmentReservationOverlaps } from '@/api/operations/appointments'
import { QUERY_APPOINTMENT_RESERVATIONS_OVERLAPS } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { RecurringAppointmentBookingSettings } from '@/api/records/appointmentBookings'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { useDebouncedValue } from '@/components/lists/useDebouncedValue'

type OverlapsArgs = {
  entity?: CheckoutEntity
  hostId: number
  /** Nothing while they aren't complete. */
  settings?: RecurringAppointmentBookingSettings
}

/** The server isn't asked at each keystroke. */
const SETTINGS_REST_MS = 400

/** The appointments of a series that can't be made. */
export const useAppointmentOverlaps = ({ entity, hostId, settings: typedSettings }: OverlapsArgs) => {
  // Lags behind typedSettings by up to the pause above; the request is built from this value
  // alone.
  const settings = useDebouncedValue(typedSettings, SETTINGS_REST_MS)
  const appointment = entity?.type === EntityType.APPOINTMENT ? entity.data : undefined
  const venueId = appointment?.selectedVenue?.id
  const staffId = appointment?.selectedStaff?.id
  const additionalStaffId = appointment?.selectedAdditionalStaff?.id
  const request = appointment &&
    settings && {
      hostId,
      appointmentBoardId: appointment.selectedBoard.id,
      appointmentServiceId: appointment.selectedService.id,
      appointmentVenueId: venueId ?? null,
      appointmentStaffId: staffId ?? null,
      additionalAppointmentStaffId: additionalStaffId ?? null,
      startsAt: appointment.selectedTime.value,
      durationInMinutes: appointment.selectedService.minDurationInMinutes,
      recurringBooking: settings,
    }
  // A person or place picked at random isn't known yet, so there is no calendar to compare with.
  // An id that is undefined doesn't prevent the query: it is sent as null.
  const isCertain = ![venueId, staffId].includes(RANDOMLY_SELECTED_VENUE_OR_STAFF_ID)

  // Spreading an undefined request gives an empty object, so the key stays valid while the query
  // is disabled. The empty list of failed times only covers a run without a request.
  const { data, isFetching } = usePlavernQuery(
    [QUERY_APPOINTMENT_RESERVATIONS_OVERLAPS, hostId, { ...request }],
    async context => (request ? getAppointmentReservationOverlaps(request)(context) : { failedTimes: [] }),
    { enabled: request !== undefined && isCertain, staleTime: STALE_TIME_5MIN, hasNoFace: true },
  )
  // Compared by identity: during the pause the two differ, and the old answer is withheld instead
  // of being shown for new settings. Callers must therefore pass the same object as long as
  // nothing has changed.
  return {
    overlaps: settings === typedSettings ? request && data : undefined,
    isOverlapsFetching: isFetching,
  }
}

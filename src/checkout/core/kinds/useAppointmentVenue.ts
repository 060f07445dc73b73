import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import { getAppointmentBoardRandomVenue } from '@/api/operations/appointments'
import { QUERY_APPOINTMENT_BOARD_VENUES_RANDOM_PICK } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AppointmentServiceAddon } from '@/api/records/appointments'
import {
  getAppointmentTotalDuration,
  isAppointmentWaitlistJoin,
} from '@/bookings/appointmentChoice/appointmentRules'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import { toRequiredRead } from '@/checkout/core/requiredRead'
import { useHostContext } from '@/host/context/HostContext'

/** For "any location" the server picks the place. Until it has, nobody can pay. */
export const useAppointmentVenue = (
  appointment?: AppointmentSelection,
  addons: AppointmentServiceAddon[] = [],
) => {
  const { hostId } = useHostContext()
  const isAsked =
    appointment?.selectedVenue?.id === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID &&
    !isAppointmentWaitlistJoin(appointment)
  const query = {
    boardId: appointment?.selectedBoard.id ?? 0,
    serviceId: appointment?.selectedService.id,
    startsAt: appointment?.selectedTime.value,
    durationInMinutes: getAppointmentTotalDuration(
      appointment?.selectedService.minDurationInMinutes ?? 0,
      addons,
    ),
  }
  const pick = usePlavernQuery(
    [QUERY_APPOINTMENT_BOARD_VENUES_RANDOM_PICK, { hostId, ...query }],
    getAppointmentBoardRandomVenue(query),
    // The first pick holds, or the place would change under the member. The next checkout gets its own: this
    // place may be taken by then.
    { enabled: isAsked, staleTime: Infinity, gcTime: 0 },
  )
  return {
    randomVenueId: isAsked ? pick.data?.appointmentVenueId : undefined,
    ...toRequiredRead(pick, isAsked),
  }
}

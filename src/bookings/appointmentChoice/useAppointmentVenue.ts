import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import { getAppointmentBoardRandomVenue } from '@/api/operations/appointments'
import { QUERY_APPOINTMENT_BOARD_VENUES_RANDOM_PICK } from '@/api/queries/queryKeys'
import { STALE_TIME_1MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

import { getAppointmentTotalDuration, isAppointmentWaitlistJoin } from './appointmentRules'
import type { AppointmentSelection } from './appointmentSelection'

/** For "any location" the server picks the place. Until it has, nobody can pay. */
export const useAppointmentVenue = (
  appointment?: AppointmentSelection,
  addons = appointment?.defaultServiceAddons,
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
  const { data, isFetching, isLoadingError } = usePlavernQuery(
    [QUERY_APPOINTMENT_BOARD_VENUES_RANDOM_PICK, { hostId, ...query }],
    getAppointmentBoardRandomVenue(query),
    {
      enabled: isAsked,
      // A checkout that opens later asks again: this place may be taken by then.
      staleTime: STALE_TIME_1MIN,
      gcTime: 0,
      // The place would change under the member who comes back from the bank's app.
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    },
  )
  return {
    randomVenueId: isAsked ? data?.appointmentVenueId : undefined,
    isKnown: !isAsked || (data !== undefined && !isFetching),
    isFailed: isAsked && isLoadingError,
  }
}

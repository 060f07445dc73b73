/*
 * Loads what a board offers at the steps of the wizard: services, venues, staff and times. The
 * parameters of a request are also part of its cache key, so a choice that changes them leads to a
 * separate answer. Services and venues count as fresh once one is chosen, whereas staff and times
 * leave the cache as soon as no component reads them.
 */
import {
  getAppointmentBoardAvailableTimes,
  getAppointmentBoardServices,
  getAppointmentBoardStaff,
  getAppointmentBoardVenues,
} from '@/api/operations/appointments'
import {
  QUERY_APPOINTMENT_BOARD_AVAILABLE_TIMES,
  QUERY_APPOINTMENT_BOARD_SERVICES,
  QUERY_APPOINTMENT_BOARD_STAFF,
  QUERY_APPOINTMENT_BOARD_VENUES,
} from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AppointmentService, AppointmentStaff, AppointmentVenue } from '@/api/records/appointments'
import { useHostContext } from '@/host/context/HostContext'

import { getTimesQuery, getVenuesQuery } from './stepQueries'
import type { WizardHost, WizardState } from './wizardState'

type Arrival<Option> = { onSuccess?: (options: Option[]) => void }

/** Who comes back to a step has seen what it offers. */
const freshUntilChosen = (choice: unknown) => ({ staleTime: choice ? Infinity : 0 })

/** What was free a minute ago may not be now. */
const ALWAYS_FRESH = { gcTime: 0 }

export const useOfferedServices = (
  { board, service }: WizardState,
  { onSuccess }: Arrival<AppointmentService>,
) => {
  const { hostId } = useHostContext()
  const boardId = board?.id ?? 0
  return usePlavernQuery(
    [QUERY_APPOINTMENT_BOARD_SERVICES, { hostId, boardId }],
    getAppointmentBoardServices(boardId),
    {
      ...freshUntilChosen(service),
      // The answer wraps each service in a record of the board; callers get the bare services.
      select: services => services.map(({ appointmentService }) => appointmentService),
      onSuccess,
    },
  )
}

export const useOfferedVenues = (
  wizard: WizardState,
  host: WizardHost,
  { onSuccess }: Arrival<AppointmentVenue>,
) => {
  const { hostId } = useHostContext()
  // Holds only choices from earlier in the flow, so choosing something later leaves the key as it
  // is and doesn't load the venues again.
  const query = getVenuesQuery(wizard, host)
  // The host's id goes into the key but not into the request parameters, which keeps the entries
  // of different hosts apart.
  return usePlavernQuery(
    [QUERY_APPOINTMENT_BOARD_VENUES, { hostId, ...query }],
    getAppointmentBoardVenues(query),
    { ...freshUntilChosen(wizard.venue), onSuccess },
  )
}

/** Also read by a sheet, which stands outside the host's screens. */
export const useOfferedStaff = (
  { hostId, ...query }: { hostId: number } & Parameters<typeof getAppointmentBoardStaff>[0],
  { onSuccess }: Arrival<AppointmentStaff> = {},
) =>
  usePlavernQuery([QUERY_APPOINTMENT_BOARD_STAFF, { hostId, ...query }], getAppointmentBoardStaff(query), {
    ...ALWAYS_FRESH,
    onSuccess,
  })

/**
 * The day is widened to its start and end before it enters the key, so any moment of the same day
 * gives the same key. With the raw moment in it, a caller passing the current time would ask anew
 * at each render.
 */
export const useOfferedTimes = (wizard: WizardState, host: WizardHost, day: Date) => {
  const { hostId } = useHostContext()
  const query = getTimesQuery(wizard, host, day)
  return usePlavernQuery(
    [QUERY_APPOINTMENT_BOARD_AVAILABLE_TIMES, { hostId, ...query }],
    getAppointmentBoardAvailableTimes(query),
    ALWAYS_FRESH,
  )
}

/*
 * Asks the server for an appointment's price and tells whether the answer fits the present choice.
 * Nothing is asked without an appointment or for the waitlist. While a changed choice loads, the
 * previous price is still returned, so callers have to look at isKnown before they rely on it.
 */
import { getAppointmentBoardServicePriceRules } from '@/api/operations/appointments'
import { QUERY_APPOINTMENT_PRICE_RULES } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AppointmentServiceAddon } from '@/api/records/appointments'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import { useHostContext } from '@/host/context/HostContext'

type AppointmentPriceArgs = {
  appointment?: AppointmentSelection
  isWaitlistJoin: boolean
  /** The account that comes. */
  targetMemberId: number
  numberOfTickets: number
  addons?: readonly AppointmentServiceAddon[]
}

/** An appointment's price is the server's: it depends on who comes, to whom, and on the host's rules. */
export const useAppointmentPrice = ({
  appointment,
  isWaitlistJoin,
  targetMemberId,
  numberOfTickets,
  addons = [],
}: AppointmentPriceArgs) => {
  const { hostId } = useHostContext()
  const isAsked = appointment !== undefined && !isWaitlistJoin
  // The zeros only fill the arguments while there is no appointment, when the query is off. Addons
  // 7 and 9 for two people become [7, 7, 9, 9].
  const args = {
    boardId: appointment?.selectedBoard.id ?? 0,
    serviceId: appointment?.selectedService.id ?? 0,
    targetMemberId,
    // One for each person.
    appointmentAddonIds: addons.flatMap(({ id }) => Array<number>(numberOfTickets).fill(id)),
    appointmentStaffId: appointment?.selectedStaff?.id,
    appointmentAdditionalStaffId: appointment?.selectedAdditionalStaff?.id,
    numberOfAttendees: numberOfTickets,
  }
  const { data, isFetching, isPlaceholderData, isError } = usePlavernQuery(
    [QUERY_APPOINTMENT_PRICE_RULES, { hostId, ...args }],
    getAppointmentBoardServicePriceRules(args),
    { enabled: isAsked, keepPreviousData: true },
  )
  // Where nothing is asked isKnown is true though price is undefined: there is nothing to wait
  // for.
  return {
    price: isAsked ? data : undefined,
    isFetching,
    isKnown: !isAsked || (data !== undefined && !isPlaceholderData && !isError),
  }
}

/*
 * Derives who comes to a booking from the stored guests, the member's own choice and the ticket
 * rules. The kind of ticket is settled first, then whether the member has one, then the limit,
 * which cuts a class's guests but not an appointment's. Nothing is stored here: the returned
 * callbacks pass a new choice to change.
 */
import { EntityType } from '@/api/enumerations/entities'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'
import { addGuest, limitGuests, removeGuest, updateGuest } from '@/bookings/guests/guestTickets'
import type { ChangeChoices } from '@/checkout/core/cart/checkoutChoices'

import {
  AdditionalTicketsType,
  getAdditionalTicketsType,
  getGuestPassAvailability,
  getMaxAdditionalTickets,
  type GuestPassAvailability,
  type TicketsInput,
} from './ticketRules'

export type AdditionalTicketsState = {
  additionalTicketsEnabled: boolean
  additionalTicketsType?: AdditionalTicketsType
  additionalTicketCount: number
  additionalTicketData: AdditionalTicket[]
  includeMainTicket: boolean
  totalTicketCount: number
  /**
   * Means something only together with an additionalTicketsType: without one it can still be 9,
   * though no guest may come.
   */
  maxAdditionalTicketsCount: number
  isGuestPass: boolean
  isAddAndRemoveTicketsAllowed: boolean
  isAppointmentWithGuests: boolean
  /** All that the member wants to bring to an appointment, whoever can pay for them. */
  appointmentGuests: AdditionalTicket[]
  isGuestOnlyBookingAllowed: boolean
  addTicket: (ticket: { data: AdditionalTicket }) => void
  removeTicket: (ticket: { ticketNumber: number }) => void
  updateDataForTicket: (ticket: { ticketNumber: number; data: AdditionalTicket }) => void
  toggleIncludeMainTicket: () => void
  /**
   * Null unless guests come on passes and the pass details are known.
   */
  guestPassAvailability: GuestPassAvailability | null
}

/**
 * hasGuestsFromAppointment is left out because it is worked out from the guests themselves.
 */
type TicketsStateInput = Omit<TicketsInput, 'hasGuestsFromAppointment'> & {
  guests: AdditionalTicket[]
  isMemberComing: boolean
  isGuestOnlyCheckout: boolean
  change: ChangeChoices
}

/** Who comes to what is booked. */
export const getAdditionalTicketsState = ({
  guests,
  isMemberComing,
  isGuestOnlyCheckout,
  change,
  ...input
}: TicketsStateInput): AdditionalTicketsState => {
  const isAppointment = input.entityType === EntityType.APPOINTMENT
  const appointmentGuests = isAppointment ? guests : []
  const type = getAdditionalTicketsType({
    ...input,
    hasGuestsFromAppointment: appointmentGuests.length > 0,
  })
  const isGuestPass = type === AdditionalTicketsType.GUEST_PASS
  const guestPassInfo = input.derivedData.subscriptionGuestPassInfo

  // Only passes let guests come alone.
  const includeMainTicket = !isGuestOnlyCheckout && (isMemberComing || !isGuestPass)
  const maxAdditionalTicketsCount = getMaxAdditionalTickets({
    type,
    spots: input.derivedData.numberOfAvailableSpots,
    includeMainTicket,
    guestPassInfo,
  })
  // Without a ticket type nobody comes along to a class, yet the stored guests stay as they are.
  // They count again when, say, the member switches back from event credits to a card.
  const guestsWithTicket = type ? limitGuests(guests, maxAdditionalTicketsCount) : []
  // The appointment's own capacity has let its guests in: none of them may get lost here.
  const comingGuests = isAppointment ? appointmentGuests : guestsWithTicket
  // The edits below start from comingGuests, so guests beyond the limit drop out of the stored
  // choice with the next edit.
  const setGuests = (nextGuests: typeof guests) => change({ guests: nextGuests })

  return {
    additionalTicketsEnabled: type !== undefined,
    additionalTicketsType: type,
    additionalTicketCount: comingGuests.length,
    additionalTicketData: comingGuests,
    includeMainTicket,
    totalTicketCount: comingGuests.length + (includeMainTicket ? 1 : 0),
    maxAdditionalTicketsCount,
    isGuestPass,
    isAddAndRemoveTicketsAllowed: type !== undefined && !isAppointment,
    isAppointmentWithGuests: appointmentGuests.length > 0,
    appointmentGuests,
    isGuestOnlyBookingAllowed: isGuestPass && !isAppointment,
    addTicket: ({ data }) => setGuests(addGuest(comingGuests, data)),
    removeTicket: place => setGuests(removeGuest(comingGuests, place)),
    updateDataForTicket: guest => setGuests(updateGuest(comingGuests, guest)),
    // Flips the stored choice, not includeMainTicket. The two can differ: with drop-in tickets the
    // member is counted even while isMemberComing is false.
    toggleIncludeMainTicket: () => change({ isMemberComing: !isMemberComing }),
    guestPassAvailability:
      isGuestPass && guestPassInfo ? getGuestPassAvailability(guestPassInfo, comingGuests) : null,
  }
}

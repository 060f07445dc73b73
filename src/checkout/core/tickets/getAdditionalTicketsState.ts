import { EntityType } from '@/api/enumerations/entities'
import { addGuest, limitGuests, removeGuest, updateGuest } from '@/bookings/guests/guestTickets'
import type { CheckoutChoices } from '@/checkout/core/cart/checkoutChoices'
import { type AdditionalTicketsState, AdditionalTicketsType } from '@/checkout/core/checkoutValue'

import {
  getAdditionalTicketsType,
  getGuestPassAvailability,
  getMaxAdditionalTickets,
  type TicketsInput,
} from './ticketRules'

type TicketsStateInput = Omit<TicketsInput, 'hasGuestsFromAppointment'> & {
  choices: Pick<CheckoutChoices, 'guests' | 'isMemberComing'>
  isGuestOnlyCheckout: boolean
  change: (choices: Partial<CheckoutChoices>) => void
}

/** Who comes to what is booked. */
export const getAdditionalTicketsState = ({
  choices,
  isGuestOnlyCheckout,
  change,
  ...input
}: TicketsStateInput): AdditionalTicketsState => {
  const { guests } = choices
  const isAppointment = input.entityType === EntityType.APPOINTMENT
  const type = getAdditionalTicketsType({ ...input, hasGuestsFromAppointment: guests.length > 0 })
  const isGuestPass = type === AdditionalTicketsType.GUEST_PASS
  const guestPassInfo = input.derivedData.subscriptionGuestPassInfo

  // Only passes let guests come alone.
  const includeMainTicket = !isGuestOnlyCheckout && (choices.isMemberComing || !isGuestPass)
  const maxAdditionalTicketsCount = getMaxAdditionalTickets({
    type,
    spots: input.derivedData.numberOfAvailableSpots,
    includeMainTicket,
    guestPassInfo,
  })
  const comingGuests = type ? limitGuests(guests, maxAdditionalTicketsCount) : []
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
    isAppointmentWithGuests: isAppointment && comingGuests.length > 0,
    isGuestOnlyBookingAllowed: isGuestPass && !isAppointment,
    addTicket: ({ data }) => setGuests(addGuest(comingGuests, data)),
    removeTicket: place => setGuests(removeGuest(comingGuests, place)),
    updateDataForTicket: guest => setGuests(updateGuest(comingGuests, guest)),
    removeAllTickets: () => setGuests([]),
    toggleIncludeMainTicket: () => change({ isMemberComing: !choices.isMemberComing }),
    guestPassAvailability:
      isGuestPass && guestPassInfo ? getGuestPassAvailability(guestPassInfo, comingGuests) : null,
  }
}

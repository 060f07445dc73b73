import type { AdditionalTicket } from './additionalTicket'

type Guests = readonly AdditionalTicket[]

/** A guest goes by their place in the list, counted from 0. */
type GuestPlace = { ticketNumber: number }

export const addGuest = (guests: Guests, guest: AdditionalTicket) => [...guests, guest]

export const removeGuest = (guests: Guests, { ticketNumber }: GuestPlace) =>
  guests.filter((_, place) => place !== ticketNumber)

export const updateGuest = (
  guests: Guests,
  { ticketNumber, data }: GuestPlace & { data: AdditionalTicket },
) => guests.map((guest, place) => (place === ticketNumber ? data : guest))

/** Who came last stays at home when there is less room. */
export const limitGuests = (guests: Guests, mostGuests: number) => guests.slice(0, Math.max(0, mostGuests))

/** What the guest form and the guest list do to the list of the booking that they belong to. */
export type GuestActions = {
  addTicket: (guest: { data: AdditionalTicket }) => void
  updateDataForTicket: (guest: GuestPlace & { data: AdditionalTicket }) => void
  removeTicket: (guest: GuestPlace) => void
}

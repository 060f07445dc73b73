import type { AdditionalTicket } from './additionalTicket'

export const normalizeEmail = (email: string) => email.trim().toLowerCase()

type GuestEmail = {
  /** As typed. */
  email: string
  memberEmail: string
  guests: readonly AdditionalTicket[]
  /** The guest who is being edited; null for a new one. */
  ticketNumber: number | null
}

/** Each person can have one place: the text that says who has it already. */
export const findEmailFault = ({ email, memberEmail, guests, ticketNumber }: GuestEmail) => {
  const address = normalizeEmail(email)
  if (address === normalizeEmail(memberEmail)) return "You can't use your own email for a guest spot booking"
  return guests.some((guest, place) => place !== ticketNumber && guest.email === address)
    ? 'A ticket with this email has already been added'
    : undefined
}

import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'

/** The member's own ticket. */
export const MAIN_TICKET_ID = 'main'

export const getAdditionalTicketId = ({ email }: Pick<AdditionalTicket, 'email'>) => `additional-${email}`

type Tickets = { additionalTickets: readonly AdditionalTicket[]; includeMainTicket: boolean }

/** The member's own ticket first, then the guests' in their order. */
export const getAllTicketIds = ({ additionalTickets, includeMainTicket }: Tickets) => [
  ...(includeMainTicket ? [MAIN_TICKET_ID] : []),
  ...additionalTickets.map(getAdditionalTicketId),
]

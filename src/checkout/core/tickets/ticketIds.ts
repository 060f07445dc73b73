/*
 * Builds the keys under which each ticket's spot is stored.
 */
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'

/** The member's own ticket. */
export const MAIN_TICKET_ID = 'main'

export const getAdditionalTicketId = ({ email }: Pick<AdditionalTicket, 'email'>) => `additional-${email}`

/*
 * Connects the guest form to the checkout state for the ticket number in the route. The form gets
 * the current guests and the state's own functions to add, update and remove one, so changes go
 * straight to the checkout and there is no copy to keep in step. Age limits come from a separate
 * hook, and appointments just change the remove text.
 */
import { useTranslation } from 'react-i18next'

import { GuestForm } from '@/bookings/guests/GuestForm'
import { useCheckoutAgeRestrictions } from '@/checkout/core/customerFields/useCheckoutAgeRestrictions'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

/** One guest of this booking, or a new one. */
export function AdditionalTicketsCheckoutForm() {
  const { t } = useTranslation()
  const { ticketNumber } = useScreenParams(Screens.HOST_CHECKOUT_ADDITIONAL_TICKETS_DETAIL)
  const tickets = useCheckout(({ additionalTicketsState }) => additionalTicketsState)
  const ageRestrictions = useCheckoutAgeRestrictions()

  return (
    <GuestForm
      ticketNumber={ticketNumber}
      guests={tickets.additionalTicketData}
      canAddAndRemove={tickets.isAddAndRemoveTicketsAllowed}
      ageRestrictions={ageRestrictions}
      removeText={tickets.isAppointmentWithGuests ? t('Remove spot') : t('Remove ticket')}
      addTicket={tickets.addTicket}
      updateDataForTicket={tickets.updateDataForTicket}
      removeTicket={tickets.removeTicket}
    />
  )
}

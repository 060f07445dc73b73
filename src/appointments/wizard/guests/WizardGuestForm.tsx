/*
 * Connects the shared guest form to the wizard: the ticket number comes from the screen's
 * parameters, the guests from the wizard's state, and adding, updating and removing go back as
 * changes to that state.
 */
import { useTranslation } from 'react-i18next'

import { GuestForm } from '@/bookings/guests/GuestForm'
import { addGuest, removeGuest, updateGuest } from '@/bookings/guests/guestTickets'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

import { useAppointmentWizard } from '../state/AppointmentWizardContext'
import { changeGuests } from '../state/wizardChanges'

export function WizardGuestForm() {
  const { t } = useTranslation()
  const { ticketNumber } = useScreenParams(Screens.HOST_APPOINTMENT_WIZZARD_ADDITIONAL_TICKETS_DETAIL)
  const { wizard, change } = useAppointmentWizard()

  // Each callback works on the list that changeGuests passes in, not on the wizard.guests that was
  // rendered.
  return (
    <GuestForm
      ticketNumber={ticketNumber}
      guests={wizard.guests}
      removeText={t('Remove spot')}
      noBackButton
      addTicket={({ data }) => change(changeGuests(guests => addGuest(guests, data)))}
      updateDataForTicket={guest => change(changeGuests(guests => updateGuest(guests, guest)))}
      removeTicket={guest => change(changeGuests(guests => removeGuest(guests, guest)))}
    />
  )
}

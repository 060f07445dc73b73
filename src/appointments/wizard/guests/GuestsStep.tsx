/*
 * Lists the guests held in the wizard and lets the member add, open or remove them. Adding and
 * opening both lead to the ticket detail screen, while removing happens here, as a change to the
 * wizard's list.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { GuestSelection } from '@/bookings/guests/GuestSelection'
import { removeGuest } from '@/bookings/guests/guestTickets'
import { Screens } from '@/navigation/screens'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { StepTitle } from '../options/StepTitle'
import { useAppointmentWizard } from '../state/AppointmentWizardContext'
import { changeGuests } from '../state/wizardChanges'
import { getMostGuests } from '../state/wizardSteps'

/** Whom the member brings along. */
export function GuestsStep() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // The list is read from the wizard on each render, so there is no second copy here to keep in
  // step with the one the detail form edits.
  const { wizard, change } = useAppointmentWizard()

  // Null stands for a guest who doesn't exist yet; an existing one is opened by ticket number.
  const openGuest = (ticketNumber: number | null) =>
    navigation.navigate(Screens.HOST_APPOINTMENT_WIZZARD_ADDITIONAL_TICKETS_DETAIL, { ticketNumber })

  return (
    <VStack gap={SPACES[16]}>
      <StepTitle>{t('Bring someone else')}</StepTitle>
      <GuestSelection
        kind="appointment"
        guests={wizard.guests}
        mostGuests={getMostGuests(wizard.service)}
        onAdd={() => openGuest(null)}
        onOpen={openGuest}
        removeTicket={guest => change(changeGuests(guests => removeGuest(guests, guest)))}
      />
    </VStack>
  )
}

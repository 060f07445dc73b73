/*
 * Shows the booking's guests on a modal page, with the limit and the permission to add or remove
 * taken from the checkout state. Adding and opening go through useAdditionalTicketActions, while
 * removal calls the state directly. Continue just goes back, as there is nothing left to save
 * here.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { type GuestKind, GuestSelection } from '@/bookings/guests/GuestSelection'
import type { AdditionalTicketsState } from '@/checkout/core/tickets/getAdditionalTicketsState'
import { AdditionalTicketsType } from '@/checkout/core/tickets/ticketRules'
import { useCheckout } from '@/checkout/core/useCheckout'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'

import { GuestsOnlySwitch } from './GuestsOnlySwitch'
import { useAdditionalTicketActions } from './useAdditionalTicketActions'

/**
 * The appointment check comes first, so an appointment with guests stays 'appointment' even if its
 * ticket type is DROP_IN. A type other than DROP_IN, also a missing one, ends as 'guest-pass'.
 */
const getKind = ({ isAppointmentWithGuests, additionalTicketsType }: AdditionalTicketsState): GuestKind => {
  if (isAppointmentWithGuests) return 'appointment'
  return additionalTicketsType === AdditionalTicketsType.DROP_IN ? 'drop-in' : 'guest-pass'
}

/** All guests of this booking on a page of their own. */
export function AdditionalTicketsCheckoutSelection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const tickets = useCheckout(({ additionalTicketsState }) => additionalTicketsState)
  const { addGuest, openGuest } = useAdditionalTicketActions()

  return (
    <ModalScreenLayout
      title={t('Additional spots')}
      navigation={navigation}
      primaryButtonLabel={t('Continue')}
      primaryButtonOnPressAction={navigation.goBack}
    >
      <GuestSelection
        kind={getKind(tickets)}
        guests={tickets.additionalTicketData}
        mostGuests={tickets.maxAdditionalTicketsCount}
        canAddAndRemove={tickets.isAddAndRemoveTicketsAllowed}
        onAdd={addGuest}
        onOpen={openGuest}
        removeTicket={tickets.removeTicket}
      >
        <GuestsOnlySwitch />
      </GuestSelection>
    </ModalScreenLayout>
  )
}

import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { type GuestKind, GuestSelection } from '@/bookings/guests/GuestSelection'
import { type AdditionalTicketsState, AdditionalTicketsType } from '@/checkout/core/checkoutValue'
import { useCheckout } from '@/checkout/core/useCheckout'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'

import { CheckoutSwitchRow } from '../CheckoutSwitchRow'
import { useAdditionalTicketActions } from './useAdditionalTicketActions'

const getKind = ({ isAppointmentWithGuests, additionalTicketsType }: AdditionalTicketsState): GuestKind => {
  if (isAppointmentWithGuests) return 'appointment'
  return additionalTicketsType === AdditionalTicketsType.DROP_IN ? 'drop-in' : 'guest-pass'
}

/** All guests of this booking on a page of their own. */
export function AdditionalTicketsCheckoutSelection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const tickets = useCheckout(({ additionalTicketsState }) => additionalTicketsState)
  const isGuestOnlyCheckout = useCheckout(({ derivedData }) => derivedData.isGuestOnlyCheckout)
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
        {tickets.isGuestOnlyBookingAllowed && (
          <CheckoutSwitchRow
            text={t('Book only guests')}
            value={!tickets.includeMainTicket}
            disabled={isGuestOnlyCheckout}
            onValueChange={tickets.toggleIncludeMainTicket}
          />
        )}
      </GuestSelection>
    </ModalScreenLayout>
  )
}

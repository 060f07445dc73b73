/*
 * Shows the guests inside the checkout page, with a row to add another above the list. The
 * checkout state gives the guests, their limit and whether they may change;
 * useAdditionalTicketActions supplies what happens on a press. If adding and removing isn't
 * allowed, the add row is gone, but the guests are still listed and can be opened.
 */
import { useTranslation } from 'react-i18next'

import { AdditionalTicketsType } from '@/checkout/core/tickets/ticketRules'
import { useCheckout } from '@/checkout/core/useCheckout'
import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSectionTitle } from '../page/CheckoutSectionTitle'
import { GuestList } from './GuestList'
import { useAdditionalTicketActions } from './useAdditionalTicketActions'

/** More places for people whom the member brings along. */
export function AdditionalTicketsSection() {
  const { t } = useTranslation()
  const {
    additionalTicketsType,
    additionalTicketData: guests,
    maxAdditionalTicketsCount,
    isAddAndRemoveTicketsAllowed,
    isAppointmentWithGuests,
  } = useCheckout(({ additionalTicketsState }) => additionalTicketsState)
  const isFreeBooking = useCheckout(({ derivedData }) => derivedData.isFreeBooking)
  const priceBasePerTicket = useCheckout(({ priceInfo }) => priceInfo.priceBasePerTicket)
  const { addGuest, openGuest, removeGuest } = useAdditionalTicketActions()

  // At the limit the add row stays visible but turns gray and loses its onPress: with a limit of
  // 3, the third guest disables it.
  const isFull = guests.length >= maxAdditionalTicketsCount
  // A price stands beside guests just for drop-ins in a booking that costs something; otherwise
  // GuestList gets undefined.
  const isPaidGuest =
    !isAppointmentWithGuests && !isFreeBooking && additionalTicketsType === AdditionalTicketsType.DROP_IN
  // Affects the wording alone: appointments and drop-ins speak of a spot, other types of a guest.
  const isSpot = isAppointmentWithGuests || additionalTicketsType === AdditionalTicketsType.DROP_IN

  return (
    <VStack gap={SPACES[8]}>
      <CheckoutSectionTitle>{t('Bring someone else')}</CheckoutSectionTitle>
      {isAddAndRemoveTicketsAllowed && (
        <CheckoutRow
          text={isSpot ? t('Book another spot') : t('Add a guest')}
          textColor={isFull ? COLORS.gray[400] : undefined}
          leftElement={
            <Icon
              name={PlavernIcon.UserAddedOutline_20_1}
              color={isFull ? COLORS.gray[400] : COLORS.primary[500]}
            />
          }
          rightElement={
            <Icon
              name={PlavernIcon.ChevronRightOutline_20}
              color={isFull ? COLORS.gray[400] : COLORS.secondary[400]}
            />
          }
          onPress={isFull ? undefined : addGuest}
        />
      )}
      <GuestList
        guests={guests}
        pricePerGuest={isPaidGuest ? priceBasePerTicket : undefined}
        canRemove={isAddAndRemoveTicketsAllowed}
        onOpen={openGuest}
        onRemove={removeGuest}
      />
    </VStack>
  )
}

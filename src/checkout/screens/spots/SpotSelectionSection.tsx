/*
 * Lists the booking's tickets as rows, each opening the spot page for its ticket. The ticket id
 * joins it all: it is the row's key, the route's parameter and the key into selectedSpots, where
 * the spot page stores the choice. When that changes, the row shows the new label.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { getAdditionalTicketId, MAIN_TICKET_ID } from '@/checkout/core/tickets/ticketIds'
import { useCheckout } from '@/checkout/core/useCheckout'
import { ChosenValue } from '@/components/checkout-row/ChosenValue'
import { formatFullName } from '@/components/formatting/formatFullName'
import { Screens } from '@/navigation/screens'
import { TableView } from '@ui/tables/TableView'

/** One row for each ticket, with its place in the room. */
export function SpotSelectionSection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const account = useCheckout(({ cart }) => cart.memberAccount)
  const { additionalTicketData, includeMainTicket } = useCheckout(state => state.additionalTicketsState)
  const selectedSpots = useCheckout(({ selectedSpotsState }) => selectedSpotsState.selectedSpots)
  const selectLabel = t('host.checkout.spotSelection.selectASpotButton.label')

  const mainTicket = {
    id: MAIN_TICKET_ID,
    name: account ? formatFullName(account) : t('host.checkout.spotSelection.mainGuest.description'),
  }
  // The member's row comes first, if the member takes part; the guests follow in the order of
  // their data.
  const tickets = [
    ...(includeMainTicket ? [mainTicket] : []),
    ...additionalTicketData.map(guest => ({
      id: getAdditionalTicketId(guest),
      name: formatFullName(guest),
    })),
  ]
  // A member alone needs no name to tell rows apart, so the row's text becomes the prompt. Its
  // right side then stays empty until a spot is chosen, as the prompt would otherwise appear
  // twice.
  const isOnlyMember = tickets.length === 1 && includeMainTicket

  return (
    <TableView
      items={tickets.map(({ id, name }) => {
        const label = selectedSpots.get(id)?.[1].text
        return {
          key: id,
          text: isOnlyMember ? selectLabel : name,
          isLabel: isOnlyMember,
          onPress: () => navigation.navigate(Screens.HOST_CHECKOUT_SPOT_SELECTION, { ticketId: id }),
          rightElement: <ChosenValue>{label ?? (isOnlyMember ? undefined : selectLabel)}</ChosenValue>,
        }
      })}
    />
  )
}

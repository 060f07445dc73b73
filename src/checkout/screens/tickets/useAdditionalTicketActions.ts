/*
 * Turns taps on guests into actions: adding and opening lead to the same detail screen, removing
 * changes the checkout state.
 */
import { useNavigation } from '@react-navigation/native'

import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'

/** What the member can do with the guests of this booking. */
export const useAdditionalTicketActions = () => {
  const navigation = useNavigation()
  const { isAddAndRemoveTicketsAllowed, removeTicket } = useCheckout(state => state.additionalTicketsState)

  // `null` stands for a guest who is yet to be added, a number for one already in the list.
  const open = (ticketNumber: number | null) =>
    navigation.navigate(Screens.HOST_CHECKOUT_ADDITIONAL_TICKETS_DETAIL, { ticketNumber })

  return {
    addGuest: () => open(null),
    openGuest: open,
    // Does nothing while changes aren't allowed, whatever the caller shows.
    removeGuest: (ticketNumber: number) => {
      if (isAddAndRemoveTicketsAllowed) removeTicket({ ticketNumber })
    },
  }
}

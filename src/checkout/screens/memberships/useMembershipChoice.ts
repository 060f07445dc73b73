/*
 * Joins the offered memberships with the chosen ones, so that each choice knows whether it is
 * chosen and carries its own action. The type decides what that action does: a subscription
 * replaces the whole selection, while for other types the new selection is worked out from the
 * present one.
 */
import { MembershipTypes } from '@/api/enumerations/wire'
import {
  isOfferChosen,
  type OfferedMembership,
  toggleCredits,
} from '@/checkout/core/memberships/offeredMemberships'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { showSheet } from '@/navigation/showSheet'
import { SheetProviderContexts, Sheets } from '@/navigation/sheets'

/** The memberships of the chosen kind, and what a press on one does. */
export const useMembershipChoice = () => {
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const {
    membershipType: type,
    offeredMemberships: offered,
    boughtMemberships: chosen,
    selectMemberships,
  } = useCheckout(({ membershipState }) => membershipState)
  const price = useCheckout(({ priceInfo }) => priceInfo.priceFinalWithFeesTaxesDiscount)

  // Only an exact true from the sheet is a yes; whatever else it resolves to leaves the selection
  // as it was.
  const isOverbookingAccepted = async () =>
    (await showSheet(Sheets.MEMBERSHIP_OVERBOOKING, {
      payload: { formattedPrice: formatHostCurrencyValue(price) ?? '' },
      context: SheetProviderContexts.CHECKOUT_MODAL,
    })) === true

  const choose = async ({ id, membership }: OfferedMembership) => {
    if (type !== MembershipTypes.SUBSCRIPTION)
      return selectMemberships(toggleCredits({ offered, chosen, id }))
    // The sheet opens only for a membership that allows overbooking; one that doesn't is selected
    // at once.
    if (!membership.allowOverbooking || (await isOverbookingAccepted())) selectMemberships([membership])
  }

  return {
    choices: offered.map(offer => ({
      ...offer,
      isChosen: isOfferChosen(offer, chosen),
      // The promise is dropped on purpose, so a press handler gets nothing back to wait for.
      choose: () => void choose(offer),
    })),
  }
}

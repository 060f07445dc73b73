import { MembershipTypes } from '@/api/enumerations/wire'
import {
  getOfferedMemberships,
  isOfferChosen,
  type OfferedMembership,
  toggleCredits,
} from '@/checkout/core/memberships/offeredMemberships'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { getMembershipAvailability } from '@/host/memberships/tiles/membershipAvailability'
import { showSheet } from '@/navigation/showSheet'
import { SheetProviderContexts, Sheets } from '@/navigation/sheets'

/** The memberships of the chosen kind, and what a press on one does. */
export const useMembershipChoice = () => {
  const { enableNonTaxableMoneyCredits } = useHostFeatureFlags()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const {
    membershipType: type,
    boughtMemberships: chosen = [],
    selectMemberships,
  } = useCheckout(({ membershipState }) => membershipState)
  const memberships = useCheckout(({ membershipData }) => membershipData.categorizedMemberships)
  const isGuestOnlyCheckout = useCheckout(({ derivedData }) => derivedData.isGuestOnlyCheckout)
  const guestCount = useCheckout(
    ({ additionalTicketsState }) => additionalTicketsState.appointmentGuests.length,
  )
  const price = useCheckout(({ priceInfo }) => priceInfo.priceFinalWithFeesTaxesDiscount)

  const offered = getOfferedMemberships((type && memberships[type]) ?? [], {
    type,
    enableNonTaxableMoneyCredits,
  })

  const isOverbookingAccepted = async () =>
    (await showSheet(Sheets.MEMBERSHIP_OVERBOOKING, {
      payload: { formattedPrice: formatHostCurrencyValue(price) ?? '' },
      context: SheetProviderContexts.CHECKOUT_MODAL,
    })) === true

  const choose = async ({ id, membership }: OfferedMembership) => {
    if (type !== MembershipTypes.SUBSCRIPTION)
      return selectMemberships(toggleCredits({ offered, chosen, id }))
    if (!membership.allowOverbooking || (await isOverbookingAccepted())) selectMemberships([membership])
  }

  return {
    choices: offered.map(offer => ({
      id: offer.id,
      membership: offer.membership,
      availability: getMembershipAvailability({
        membership: offer.membership,
        isGuestOnlyCheckout,
        guestCount,
      }),
      isChosen: isOfferChosen(offer, chosen),
      choose: () => void choose(offer),
    })),
  }
}

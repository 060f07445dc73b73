import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { CheckoutChoices } from '@/checkout/core/cart/checkoutChoices'
import type { EntityDerivedData } from '@/checkout/core/kinds/entityDerivedData'

import { getBasePrice, isFreeOfCharge } from './basePrice'
import { isDepositOffered } from './itemPrice'
import type { Offer } from './offer'
import { useAppointmentPrice } from './useAppointmentPrice'

type ListPriceArgs = {
  entity?: CheckoutEntity
  appointment?: AppointmentSelection
  offerState: Offer
  entityDerivedData: EntityDerivedData
  /** The account that comes. */
  targetMemberId: number
  /** Who come along to an appointment. */
  guestCount: number
  choices: CheckoutChoices
}

export type ListPrice = ReturnType<typeof useListPrice>

/** What it costs by itself, before anything is chosen about paying. */
export const useListPrice = ({
  entity,
  appointment,
  offerState,
  entityDerivedData: { isWaitlistJoin, isMembershipPaymentRequired },
  targetMemberId,
  guestCount,
  choices,
}: ListPriceArgs) => {
  const { appointmentServiceAddons, productVariant, giftCard } = choices
  const { price: appointmentPrice, ...appointmentRead } = useAppointmentPrice({
    appointment,
    isWaitlistJoin,
    targetMemberId,
    numberOfTickets: 1 + guestCount,
    addons: appointmentServiceAddons,
  })
  const priceInput = {
    entity,
    offerState,
    appointmentPrice,
    appointmentServiceAddons,
    productVariant,
    giftCardValue: giftCard?.value,
  }
  const basePrice = getBasePrice(priceInput)
  return {
    priceInput,
    isAppointmentPriceFetching: appointmentRead.isFetching,
    isAppointmentPriceKnown: appointmentRead.isKnown,
    /** Nothing is to be paid, by whoever books it. */
    isFree: isFreeOfCharge(basePrice) && !isMembershipPaymentRequired,
    isDepositPayment:
      choices.isDepositPayment &&
      isDepositOffered({ deposit: basePrice.deposit, originalPriceBase: basePrice.fixedPrice ?? 0 }),
  }
}

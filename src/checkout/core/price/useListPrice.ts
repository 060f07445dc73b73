/*
 * Works out what one ticket costs before the means of payment plays a part, and hands its inputs
 * on for the full price. The code and the appointment's price are read first; the base price, the
 * named amount, the deposit, the discount and the plan then follow, each built on earlier steps.
 * From these come two separate answers: that the thing is free, or that nothing is due now but
 * payments follow.
 */
import type { EntityIdVariable } from '@/api/records/payments'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { CheckoutChoices } from '@/checkout/core/cart/checkoutChoices'
import type { EntityDerivedData } from '@/checkout/core/kinds/entityDerivedData'

import { getBasePrice, getNamedPrice, isFreeOfCharge } from './basePrice'
import { getItemPrice, isDepositOffered } from './itemPrice'
import { getDiscountFromOffer, type Offer, OfferStatus } from './offer'
import { getOfferedPlan, isMoreDueLater } from './paymentPlan'
import { DiscountVariant } from './priceTypes'
import { useAppointmentPrice } from './useAppointmentPrice'
import { useDiscountCode } from './useDiscountCode'
import { useEntityPaymentPlan } from './usePaymentPlan'

type ListPriceArgs = {
  entity?: CheckoutEntity
  ids: EntityIdVariable
  isOwnPrice: boolean
  appointment?: AppointmentSelection
  offerState: Offer
  entityDerivedData: EntityDerivedData
  /** The account that comes. */
  targetMemberId: number
  /** Who come along to an appointment. */
  guestCount: number
  choices: CheckoutChoices
}

/**
 * Taken from the hook itself, so a change to what it returns reaches the code that uses this type.
 */
export type ListPrice = ReturnType<typeof useListPrice>

/** What it costs by itself, before anything is chosen about paying. */
export const useListPrice = ({
  entity,
  ids,
  isOwnPrice,
  appointment,
  offerState,
  entityDerivedData: { isWaitlistJoin, isMembershipPaymentRequired, isMembershipFreeTrial },
  targetMemberId,
  guestCount,
  choices,
}: ListPriceArgs) => {
  const { appointmentServiceAddons, productVariant, giftCard } = choices
  // The held code is matched to this session, so what counts below can differ from the one in
  // choices.
  const { discountCode, isDiscountKnown } = useDiscountCode(choices.discountCode, ids.sessionId)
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
  const namedPrice = getNamedPrice(basePrice, choices.userSelectedDynamicPrice)
  // The wish for a deposit counts only while the record offers one. While it does, a code's
  // discount is dropped, but an offer's is still passed on.
  const isDepositPayment =
    choices.isDepositPayment &&
    isDepositOffered({ deposit: basePrice.deposit, originalPriceBase: basePrice.fixedPrice ?? 0 })

  // An offer's own discount goes before a code.
  const codeDiscount =
    discountCode && !isDepositPayment
      ? { ...discountCode.discount, variant: DiscountVariant.CODE }
      : undefined
  const discount = getDiscountFromOffer(offerState) ?? codeDiscount
  const entityPlan = useEntityPaymentPlan(ids)
  // A plan that came with the code goes before the entity's own, and an active offer means that
  // the price isn't the thing's own, whatever the caller passed.
  const plan = getOfferedPlan({
    plan: discountCode?.paymentPlan ?? entityPlan.paymentPlan,
    isOwnPrice: isOwnPrice && offerState.offerStatus !== OfferStatus.ACTIVE,
  })

  const appliedPlan = choices.isPaymentPlanApplied ? plan : undefined
  // Worked out only for the check below: its amounts are not returned, and the full price is
  // calculated again with the real number of tickets.
  const oneTicket = getItemPrice({
    ...priceInput,
    numberOfTickets: 1,
    userSelectedDynamicPrice: namedPrice,
    appliedPaymentPlan: appliedPlan,
    discount,
    isDepositPayment,
  })
  // A missing price is left out because its 0 would say nothing about what is due. A free trial is
  // left out even if a renewal price follows it.
  const isAllDueLater =
    !isMembershipFreeTrial &&
    !oneTicket.isPriceMissing &&
    oneTicket.priceFinal === 0 &&
    isMoreDueLater(appliedPlan, oneTicket.renewalPrice !== undefined)

  return {
    priceInput,
    /** By the member, between the host's bounds. */
    namedPrice,
    isAppointmentPriceFetching: appointmentRead.isFetching,
    isAppointmentPriceKnown: appointmentRead.isKnown,
    isDepositPayment,
    discount,
    isDiscountKnown,
    plan,
    isPlanFetching: entityPlan.isFetching,
    /** Nothing is to be paid, by whoever books it. */
    isFree: isFreeOfCharge(basePrice) && !isMembershipPaymentRequired && !isAllDueLater,
    /** Nothing is due now, but payments follow, by a means that is left for them. */
    isAllDueLater,
  }
}

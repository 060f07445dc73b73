/*
 * Derives flags from a price that has already been worked out: whether the booking is free, is
 * paid later, is prorated, or still waits for an amount from the member. It is a pure function
 * that keeps no state. The free-booking answer comes first because the dynamic-price answer
 * depends on it, and that one in turn feeds the pending flag.
 */
import { EntityType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { EntityDerivedData } from '@/checkout/core/kinds/entityDerivedData'
import type { PaymentDerivedData } from '@/checkout/core/payment/paymentDerivedData'
import { describeEntity } from '@/checkout/core/kinds/kinds'

import { OfferStatus } from './offer'
import type { ItemPriceInfo, PriceDerivedData } from './priceTypes'

type PriceDerivedInput = {
  entity?: CheckoutEntity
  priceInfo: ItemPriceInfo
  membershipType?: MembershipTypes
  entityDerivedData: Pick<EntityDerivedData, 'isMembershipPaymentRequired'> &
    Pick<PaymentDerivedData, 'isMoneyPayment' | 'isPackageMoney'>
  totalTicketCount: number
  applyPaymentPlan: boolean
  hasDynamicPriceSelected: boolean
  offerStatus: OfferStatus
  isAllDueLater: boolean
}

/** What follows from the price: whether there is anything to pay, and in what. */
export const getPriceDerivedData = ({
  entity,
  priceInfo,
  membershipType,
  entityDerivedData,
  totalTicketCount,
  applyPaymentPlan,
  hasDynamicPriceSelected,
  offerStatus,
  isAllDueLater,
}: PriceDerivedInput): PriceDerivedData => {
  const { isMembershipPaymentRequired, isMoneyPayment, isPackageMoney } = entityDerivedData
  // A final price of 0 isn't enough: with no entity, no tickets or a price that isn't known yet
  // this stays false, as it does where a membership must be paid for or payments follow later.
  const isFreeBooking =
    entity !== undefined &&
    priceInfo.isPriceKnown &&
    totalTicketCount > 0 &&
    priceInfo.priceFinal === 0 &&
    !isMembershipPaymentRequired &&
    !isAllDueLater
  // With nothing named, a price of 0 makes the booking free and turns this off. Once the member
  // has named 0 it stays on, so the named amount can still be changed.
  const isDynamicPriceActive =
    offerStatus !== OfferStatus.ACTIVE &&
    // Who has named nothing can still name something.
    (!isFreeBooking || hasDynamicPriceSelected) &&
    !applyPaymentPlan &&
    priceInfo.userSelectedDynamicPriceFinal !== undefined &&
    (isMoneyPayment || isPackageMoney)
  // Not while the price of a value that was just changed is worked out: the page would lose half of itself.
  const isGiftCardValueMissing = entity?.type === EntityType.GIFT_CARD && !hasDynamicPriceSelected
  // PACKAGE_EVENTS is counted in event credits, and a price without any counts as 0.
  const isInEvents = membershipType === MembershipTypes.PACKAGE_EVENTS
  const priceInEventCredits = priceInfo.priceInEventCredits ?? 0

  return {
    totalPriceInCredits: isInEvents ? priceInEventCredits : priceInfo.priceFinalWithFeesTaxesDiscount,
    isFreeBooking,
    isAllDueLater,
    isPriceProrated: describeEntity(entity)?.isPriceProrated ?? false,
    isDynamicPricePending: isGiftCardValueMissing || (isDynamicPriceActive && !hasDynamicPriceSelected),
    isDynamicPriceActive,
  }
}

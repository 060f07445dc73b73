/*
 * Joins the price worked out here with the taxes and fees the server adds. getItemPrice gives the
 * plain amounts, then one breakdown runs for what is due now and another for the renewal, and the
 * result merges all three. An amount that is still settling makes the whole price count as
 * fetching and not known.
 */
import type { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { MembershipTypes } from '@/api/enumerations/wire'
import { describeEntity } from '@/checkout/core/kinds/kinds'

import { areTaxesApplied, getItemPrice, type ItemPriceInput } from './itemPrice'
import type { ItemPriceInfo } from './priceTypes'
import { usePriceBreakdown } from './usePriceBreakdown'

type ItemPriceArgs = ItemPriceInput & {
  hostId: number
  membershipType?: MembershipTypes
  paymentMethodType?: PaymentMethodTypes
  isVatAppliedToMoneyCreditPurchases?: boolean
  homeLocationId?: number
  isAppointmentPriceFetching: boolean
  isAppointmentPriceKnown: boolean
  /** The member has just named another price, which has not been worked out yet. */
  isDynamicPriceSettling: boolean
}

/** What the thing costs, with all that comes on top. */
export const useItemPrice = ({
  hostId,
  membershipType,
  paymentMethodType,
  isVatAppliedToMoneyCreditPurchases,
  homeLocationId,
  isAppointmentPriceFetching,
  isAppointmentPriceKnown,
  isDynamicPriceSettling,
  ...input
}: ItemPriceArgs): ItemPriceInfo => {
  const { entity, paymentType } = input
  const { isPriceMissing, renewalPrice, renewalDiscount, ...price } = getItemPrice(input)
  const common = {
    hostId,
    homeLocationId,
    paymentMethodType,
    item: describeEntity(entity)?.pricedItem,
  }

  // Switched off, the breakdown still answers, with the base less the discount and no fees. It
  // waits for the appointment's price so that no tax is asked for an amount about to change.
  const breakdown = usePriceBreakdown({
    ...common,
    isEnabled:
      !isAppointmentPriceFetching &&
      price.priceBase > 0 &&
      areTaxesApplied({ paymentType, membershipType, isVatAppliedToMoneyCreditPurchases }),
    priceBase: price.priceBase,
    priceDiscount: price.priceDiscount,
  })
  // The hook has to run on every render, so without a renewal it gets 0 and stays off.
  const renewal = usePriceBreakdown({
    ...common,
    isEnabled: renewalPrice !== undefined && areTaxesApplied({ paymentType, membershipType: undefined }),
    priceBase: renewalPrice ?? 0,
    priceDiscount: renewalDiscount,
  })

  // The flags must come after the spreads: the breakdown brings its own, which know nothing of the
  // renewal or the appointment.
  return {
    ...price,
    ...breakdown,
    renewalPriceFinalWithFeesTaxesDiscount:
      renewalPrice === undefined ? undefined : renewal.priceFinalWithFeesTaxesDiscount,
    isRenewalPriceFetching: renewal.isPriceFetching,
    isPriceFetching:
      breakdown.isPriceFetching ||
      isAppointmentPriceFetching ||
      renewal.isPriceFetching ||
      isDynamicPriceSettling,
    isPriceFailed: breakdown.isPriceFailed || renewal.isPriceFailed,
    isPriceKnown: !isPriceMissing && isAppointmentPriceKnown && !isDynamicPriceSettling,
  }
}

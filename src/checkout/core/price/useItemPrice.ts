import { EntityType, type PaymentMethodTypes } from '@/api/enumerations/entities'
import type { MembershipTypes } from '@/api/enumerations/wire'
import { getAppointmentBoardServicePriceRules } from '@/api/operations/appointments'
import { QUERY_APPOINTMENT_PRICE_RULES } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AppointmentServiceAddon } from '@/api/records/appointments'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { getPricedItem } from '@/checkout/core/kinds/entityIds'

import { areTaxesApplied, getItemPrice, type ItemPriceInput, resolvePaymentMethodType } from './itemPrice'
import type { ItemPriceInfo } from './priceTypes'
import { usePriceBreakdown } from './usePriceBreakdown'

type AppointmentPriceArgs = {
  entity?: CheckoutEntity
  hostId: number
  isWaitlistJoin: boolean
  /** The account that comes. */
  targetMemberId: number
  numberOfTickets: number
  addons?: readonly AppointmentServiceAddon[]
}

/** An appointment's price is the server's: it depends on who comes, to whom, and on the host's rules. */
export const useAppointmentPrice = ({
  entity,
  hostId,
  isWaitlistJoin,
  targetMemberId,
  numberOfTickets,
  addons = [],
}: AppointmentPriceArgs) => {
  const appointment = entity?.type === EntityType.APPOINTMENT ? entity.data : undefined
  const isAsked = appointment !== undefined && !isWaitlistJoin
  const args = {
    boardId: appointment?.selectedBoard.id ?? 0,
    serviceId: appointment?.selectedService.id ?? 0,
    targetMemberId,
    // One for each person.
    appointmentAddonIds: addons.flatMap(({ id }) => Array<number>(numberOfTickets).fill(id)),
    appointmentStaffId: appointment?.selectedStaff?.id,
    appointmentAdditionalStaffId: appointment?.selectedAdditionalStaff?.id,
    numberOfAttendees: numberOfTickets,
  }
  const { data, isFetching, isPlaceholderData, isError } = usePlavernQuery(
    [QUERY_APPOINTMENT_PRICE_RULES, { hostId, ...args }],
    getAppointmentBoardServicePriceRules(args),
    { enabled: isAsked, keepPreviousData: true },
  )
  return {
    appointmentPrice: isAsked ? data : undefined,
    isFetching,
    isKnown: !isAsked || (data !== undefined && !isPlaceholderData && !isError),
  }
}

type ItemPriceArgs = ItemPriceInput & {
  hostId: number
  membershipType?: MembershipTypes
  directDebitType?: PaymentMethodTypes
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
  directDebitType,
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
    paymentMethodType: resolvePaymentMethodType(paymentType, directDebitType),
    item: getPricedItem(entity),
  }

  const breakdown = usePriceBreakdown({
    ...common,
    isEnabled:
      !isAppointmentPriceFetching &&
      price.priceBase > 0 &&
      areTaxesApplied({ paymentType, membershipType, isVatAppliedToMoneyCreditPurchases }),
    priceBase: price.priceBase,
    priceDiscount: price.priceDiscount,
  })
  const renewal = usePriceBreakdown({
    ...common,
    isEnabled: renewalPrice !== undefined && areTaxesApplied({ paymentType, membershipType: undefined }),
    priceBase: renewalPrice ?? 0,
    priceDiscount: renewalDiscount,
  })
  const isRenewalPriceFetching = renewal.isTaxesFetching || renewal.isFeesFetching

  return {
    ...price,
    ...breakdown,
    renewalPriceFinalWithFeesTaxesDiscount:
      renewalPrice === undefined ? undefined : renewal.priceFinalWithFeesTaxesDiscount,
    isRenewalPriceFetching,
    isPriceFetching:
      breakdown.isTaxesFetching ||
      breakdown.isFeesFetching ||
      isAppointmentPriceFetching ||
      isRenewalPriceFetching ||
      isDynamicPriceSettling,
    isPriceKnown: !isPriceMissing && isAppointmentPriceKnown && !isDynamicPriceSettling,
  }
}

/*
 * Turns a tuition id into what the checkout needs for paying in parts: whether tuition can be used
 * and is on, the upcoming installments, and the fee for joining. The installments are read first,
 * and the fee found in them then decides whether a second read, for the taxes and fees on it, is
 * switched on.
 */
import { EntityType, PaymentMethodTypes } from '@/api/enumerations/entities'
import { getUpcomingTuitionInstallments } from '@/api/operations/sessionsOfHost'
import { QUERY_MEMBER_HOST_TUITION_UPCOMING_INSTALLMENTS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { getPricedItem } from '@/checkout/core/kinds/entityIds'
import { isTuitionExclusiveEntity } from '@/checkout/core/kinds/entityPayment'
import type { TuitionState } from '@/checkout/core/price/priceTypes'
import { usePriceBreakdown } from '@/checkout/core/price/usePriceBreakdown'

type TuitionStateInput = {
  entity?: CheckoutEntity
  hostId: number
  /** Nothing where the booking can use none. */
  tuitionId?: number
  isTuitionOn: boolean
  selectIsTuitionActive: (isActive: boolean) => void
  price: number
  numberOfTickets: number
  buyForMemberId: number
  homeLocationId?: number
}

/** The price in parts over a term, and the fee for joining it. */
export const useTuitionState = ({
  entity,
  hostId,
  tuitionId,
  isTuitionOn,
  selectIsTuitionActive,
  price,
  numberOfTickets,
  buyForMemberId,
  homeLocationId,
}: TuitionStateInput): TuitionState => {
  const isTuitionAvailable = tuitionId !== undefined
  // An entity that isTuitionExclusiveEntity accepts has tuition on whatever the member chose, but
  // still not without an id.
  const isTuitionActive = isTuitionAvailable && (isTuitionOn || isTuitionExclusiveEntity(entity))
  const query = {
    totalTuitionPriceInCurrency: price,
    numberOfTicketsToBuy: numberOfTickets,
    buyForMemberId,
  }
  // The key holds the same values as the request, so another price, ticket count or member is a
  // read of its own.
  const installments = usePlavernQuery(
    [QUERY_MEMBER_HOST_TUITION_UPCOMING_INSTALLMENTS, { hostId, tuitionId, ...query }],
    getUpcomingTuitionInstallments(tuitionId === undefined ? null : { hostId, tuitionId, ...query }),
    { enabled: isTuitionAvailable },
  )
  // No tuition and installments that haven't arrived both give null, and with it a fee of 0 below.
  const tuitionData = (isTuitionAvailable && installments.data) || null

  const registrationFee = tuitionData?.registrationFeeInCurrency ?? 0
  const hasDueNowRegistrationFee =
    isTuitionActive &&
    registrationFee > 0 &&
    entity?.type === EntityType.SESSION &&
    entity.data.isTuitionRegistrationFeePaidUponBooking
  const breakdown = usePriceBreakdown({
    isEnabled: hasDueNowRegistrationFee,
    hostId,
    priceBase: registrationFee,
    priceDiscount: 0,
    paymentMethodType: PaymentMethodTypes.CARD,
    homeLocationId,
    item: getPricedItem(entity),
  })

  // The breakdown is spread first so that the lines after it win: a fee of 50 gives 50 as base,
  // final and per-ticket price.
  return {
    isTuitionAvailable,
    isTuitionActive,
    isTuitionFetching: installments.isFetching,
    tuitionData,
    hasDueNowRegistrationFee,
    registrationFee,
    registrationFeePriceInfo: {
      ...breakdown,
      priceDiscount: 0,
      priceBase: registrationFee,
      priceFinal: registrationFee,
      priceBasePerTicket: registrationFee,
      originalPriceBase: registrationFee,
      isRenewalPriceFetching: false,
      isPriceFetching: breakdown.isTaxesFetching || breakdown.isFeesFetching,
      isPriceKnown: true,
    },
    selectIsTuitionActive,
  }
}

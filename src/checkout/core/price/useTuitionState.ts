/*
 * Works out whether an item can be paid by tuition, whether that way of paying is in force, and
 * what is due at once if it is. The tuition id decides availability, and availability gates the
 * request for upcoming instalments. The answer to that request supplies the registration fee,
 * which in turn is priced as an item of its own. Being a hook, it calls its queries on each render
 * and turns them off by flag, never by skipping the call.
 */
import { EntityType, PaymentMethodTypes } from '@/api/enumerations/entities'
import { getUpcomingTuitionInstallments } from '@/api/operations/sessionsOfHost'
import { QUERY_MEMBER_HOST_TUITION_UPCOMING_INSTALLMENTS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { type ChangeChoices, type CheckoutChoices, chooseTuition } from '@/checkout/core/cart/checkoutChoices'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import type { AdditionalTicketsState } from '@/checkout/core/tickets/getAdditionalTicketsState'
import { toRequiredRead } from '@/checkout/core/requiredRead'
import { useHostContext } from '@/host/context/HostContext'

import type { TuitionState } from './priceTypes'
import { getTuitionId, type TuitionInput } from './tuition'
import { usePriceBreakdown } from './usePriceBreakdown'

type TuitionStateArgs = TuitionInput & {
  tickets: Pick<AdditionalTicketsState, 'additionalTicketCount' | 'totalTicketCount'>
  choices: CheckoutChoices
  change: ChangeChoices
  price: number
  buyForMemberId: number
}

/** The price in parts over a term, and the fee for joining it. */
export const useTuitionState = ({
  choices,
  change,
  price,
  buyForMemberId,
  ...input
}: TuitionStateArgs): TuitionState => {
  const { hostId } = useHostContext()
  const { entity, tickets } = input
  const tuitionId = getTuitionId(input)
  const isTuitionAvailable = tuitionId !== undefined
  const { isTuitionExclusive = false, pricedItem } = describeEntity(entity) ?? {}
  // A kind marked as tuition-exclusive is active without the member choosing it, but still needs a
  // tuition id.
  const isTuitionActive = isTuitionAvailable && (choices.isTuitionOn || isTuitionExclusive)
  const query = {
    totalTuitionPriceInCurrency: price,
    numberOfTicketsToBuy: tickets.totalTicketCount,
    buyForMemberId,
  }
  // The same query values go into the key and the request, so another price, ticket count or buyer
  // gets its own cache entry. Without an id the operation receives null and the query stays
  // disabled.
  const installments = usePlavernQuery(
    [QUERY_MEMBER_HOST_TUITION_UPCOMING_INSTALLMENTS, { hostId, tuitionId, ...query }],
    getUpcomingTuitionInstallments(tuitionId === undefined ? null : { hostId, tuitionId, ...query }),
    { enabled: isTuitionAvailable },
  )
  const tuitionData = (isTuitionAvailable && installments.data) || null

  const registrationFee = tuitionData?.registrationFeeInCurrency ?? 0
  // Until the instalments have loaded the fee counts as 0, so this is false and an active tuition
  // reports that nothing is due now.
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
    homeLocationId: choices.homeLocation?.id,
    item: pricedItem,
  })

  // The fixed prices must follow the spread to win over the breakdown: with a fee of 50, base,
  // final and per-ticket price all read 50.
  return {
    isTuitionAvailable,
    isTuitionActive,
    tuitionData,
    // Who pays by it agrees to its instalments.
    tuitionRead: toRequiredRead(installments, isTuitionActive),
    hasDueNowRegistrationFee,
    isNothingDueNow: isTuitionActive && !hasDueNowRegistrationFee,
    registrationFeePriceInfo: {
      ...breakdown,
      priceDiscount: 0,
      priceBase: registrationFee,
      priceFinal: registrationFee,
      priceBasePerTicket: registrationFee,
      originalPriceBase: registrationFee,
      isRenewalPriceFetching: false,
      isPriceKnown: true,
    },
    selectIsTuitionActive: isOn => change(chooseTuition(isOn)),
  }
}

import { EntityType, PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import { getUpcomingTuitionInstallments } from '@/api/operations/sessionsOfHost'
import { QUERY_MEMBER_HOST_TUITION_UPCOMING_INSTALLMENTS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { type ChangeChoices, type CheckoutChoices, chooseTuition } from '@/checkout/core/cart/checkoutChoices'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import type { AdditionalTicketsState } from '@/checkout/core/tickets/getAdditionalTicketsState'
import { useHostContext } from '@/host/context/HostContext'

import type { TuitionState } from './priceTypes'
import { usePriceBreakdown } from './usePriceBreakdown'

type TuitionInput = {
  entity?: CheckoutEntity
  paymentType?: PaymentType
  derivedData: { isGuestOnlyCheckout: boolean; isWaitlistJoin: boolean; isFreeBooking: boolean }
  tickets: Pick<AdditionalTicketsState, 'additionalTicketCount' | 'totalTicketCount'>
}

/** The tuition that this booking may use: only by card, and only for oneself. */
const getTuitionId = ({ entity, paymentType, derivedData, tickets }: TuitionInput) => {
  const isRuledOut =
    derivedData.isGuestOnlyCheckout ||
    derivedData.isWaitlistJoin ||
    derivedData.isFreeBooking ||
    paymentType !== PaymentType.CARD ||
    tickets.additionalTicketCount > 0
  return entity?.type === EntityType.SESSION && !isRuledOut ? (entity.data.tuitionId ?? undefined) : undefined
}

type TuitionStateArgs = TuitionInput & {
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
  const isTuitionActive = isTuitionAvailable && (choices.isTuitionOn || isTuitionExclusive)
  const query = {
    totalTuitionPriceInCurrency: price,
    numberOfTicketsToBuy: tickets.totalTicketCount,
    buyForMemberId,
  }
  const installments = usePlavernQuery(
    [QUERY_MEMBER_HOST_TUITION_UPCOMING_INSTALLMENTS, { hostId, tuitionId, ...query }],
    getUpcomingTuitionInstallments(tuitionId === undefined ? null : { hostId, tuitionId, ...query }),
    { enabled: isTuitionAvailable },
  )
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
    homeLocationId: choices.homeLocation?.id,
    item: pricedItem,
  })

  return {
    isTuitionAvailable,
    isTuitionActive,
    isTuitionFetching: installments.isFetching,
    tuitionData,
    hasDueNowRegistrationFee,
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
    selectIsTuitionActive: isOn => change(chooseTuition(isOn)),
  }
}

import { EntityType } from '@/api/enumerations/entities'
import { verifyDiscountCode } from '@/api/operations/credits'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { useDebouncedValue } from '@/components/lists/useDebouncedValue'
import { useHost } from '@/host/context/useHost'

import { type CheckoutChoices, chooseDeposit } from '../cart/checkoutChoices'
import {
  type AdditionalTicketsState,
  type CheckoutState,
  type EntityDerivedData,
  OfferStatus,
} from '../checkoutValue'
import { getDiscountFromOffer } from '../discount/offer'
import { type BasePriceInput, getBasePrice } from './basePrice'
import { getIsEntityPriceProrated } from './discountValue'
import { isDepositOffered } from './itemPrice'
import { convertVerifyDiscountResult } from './paymentPlan'
import { getPriceDerivedData } from './priceDerivedData'
import { DiscountVariant } from './priceTypes'
import { useAppointmentPrice, useItemPrice } from './useItemPrice'
import { useEntityPaymentPlan } from './usePaymentPlan'

/** The member names a price in steps: it's worked out once it rests. */
const DYNAMIC_PRICE_REST_MS = 500

type PriceStateArgs = {
  /** Without the price of an appointment, which is asked for here. */
  basePriceInput: Omit<BasePriceInput, 'appointmentPrice'>
  offerState: Parameters<typeof getDiscountFromOffer>[0]
  choices: CheckoutChoices
  setChoices: (change: (choices: CheckoutChoices) => CheckoutChoices) => void
  entityType: EntityType
  entityDerivedData: EntityDerivedData
  entityIdVariable: CheckoutState['entityIdVariable']
  additionalTicketsState: AdditionalTicketsState
  targetMemberId: number
}

/** What it costs: the discount in force, the payment plan, the deposit, and the item's price with all of them. */
export const usePriceState = ({
  basePriceInput,
  offerState,
  choices,
  setChoices,
  entityType,
  entityDerivedData,
  entityIdVariable,
  additionalTicketsState: { totalTicketCount, additionalTicketCount },
  targetMemberId,
}: PriceStateArgs) => {
  const { host, hostId } = useHost()
  const { entity, isWaitlistJoin } = basePriceInput
  const { discountCode, membershipType, userSelectedDynamicPrice } = choices
  const isOfferActive = offerState.offerStatus === OfferStatus.ACTIVE

  const appointmentPrice = useAppointmentPrice({
    entity,
    hostId,
    isWaitlistJoin,
    targetMemberId,
    numberOfTickets: totalTicketCount,
    addons: choices.appointmentServiceAddons,
  })
  const pricedInput = { ...basePriceInput, appointmentPrice: appointmentPrice.appointmentPrice }
  const basePrice = getBasePrice(pricedInput)
  const isDepositPayment =
    choices.isDepositPayment &&
    isDepositOffered({ deposit: basePrice.deposit, originalPriceBase: basePrice.fixedPrice ?? 0 })

  // An offer's own discount goes before a code.
  const codeDiscount =
    discountCode && !isDepositPayment
      ? { ...discountCode.discount, variant: DiscountVariant.CODE }
      : undefined
  const discount = getDiscountFromOffer(offerState) ?? codeDiscount
  const discountedPaymentPlan = isOfferActive ? undefined : discountCode?.paymentPlan

  const entityPlan = useEntityPaymentPlan(entity)
  const isPlanWithdrawn =
    !entityDerivedData.isPaymentPlanAllowed ||
    isOfferActive ||
    (additionalTicketCount > 0 && discount?.type === 'value')
  const paymentPlan = isPlanWithdrawn ? undefined : (discountedPaymentPlan ?? entityPlan.paymentPlan)
  const applyPaymentPlan = choices.isPaymentPlanApplied && paymentPlan !== undefined

  const restedDynamicPrice = useDebouncedValue(userSelectedDynamicPrice, DYNAMIC_PRICE_REST_MS)
  const itemPrice = useItemPrice({
    ...pricedInput,
    hostId,
    numberOfTickets: totalTicketCount,
    userSelectedDynamicPrice: restedDynamicPrice,
    appliedPaymentPlan: applyPaymentPlan ? paymentPlan : undefined,
    discount,
    isDepositPayment,
    membershipType,
    directDebitType: choices.paymentMethodType,
    isVatAppliedToMoneyCreditPurchases: host?.taxSettings?.isVatAppliedToMoneyCreditPurchases,
    homeLocationId: choices.homeLocation?.id,
    isAppointmentPriceFetching: appointmentPrice.isFetching,
    isAppointmentPriceKnown: appointmentPrice.isKnown,
    isDynamicPriceSettling: restedDynamicPrice !== userSelectedDynamicPrice,
  })
  const priceDerivedData = getPriceDerivedData({
    entity,
    priceInfo: itemPrice,
    membershipType,
    entityDerivedData,
    totalTicketCount,
    applyPaymentPlan,
    hasDynamicPriceSelected: userSelectedDynamicPrice !== undefined,
    offerStatus: offerState.offerStatus,
  })

  const verification = usePlavernMutation(verifyDiscountCode)
  const change = (changes: Partial<CheckoutChoices>) => setChoices(current => ({ ...current, ...changes }))

  const state: Pick<
    CheckoutState,
    | 'itemPrice'
    | 'depositPaymentState'
    | 'discountState'
    | 'applyDiscount'
    | 'clearDiscount'
    | 'isVerifyDiscountLoading'
    | 'paymentPlanState'
  > = {
    itemPrice,
    depositPaymentState: {
      isDepositPayment,
      setDepositPayment: isDeposit => setChoices(chooseDeposit(isDeposit)),
    },
    discountState: { discount, discountedPaymentPlan },
    applyDiscount: async accessCode => {
      const { sessionId, videoId, courseId, membershipId, appointmentServiceId, productId } = entityIdVariable
      const answer = await verification.mutateAsync({
        hostId,
        price: 0,
        accessCode,
        sessionId,
        videoId,
        courseId,
        membershipId,
        appointmentServiceId,
        productId,
        isCustomGiftCard: entityType === EntityType.GIFT_CARD,
        isMembershipProrated: getIsEntityPriceProrated(entity),
      })
      change({ discountCode: convertVerifyDiscountResult(answer) })
    },
    clearDiscount: () => change({ discountCode: undefined }),
    isVerifyDiscountLoading: verification.isPending,
    paymentPlanState: {
      paymentPlan,
      isPaymentPlanFetching: entityPlan.isFetching,
      applyPaymentPlan,
      selectApplyPaymentPlan: isPaymentPlanApplied => change({ isPaymentPlanApplied }),
    },
  }
  return { state, priceDerivedData }
}

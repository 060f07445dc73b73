/*
 * Brings the member's choices about paying together with the list price and gives the price state
 * of the checkout. The plan is settled first, then the item's price, then the flags derived from
 * it, and last the tuition, which needs both. The choices live outside: every setter here goes
 * through change, and the new price comes from the next render. Beside the state it returns a
 * short reading of whether the price can be relied on or has failed.
 */
import { EntityType, type PaymentMethodTypes, type PaymentType } from '@/api/enumerations/entities'
import type { MembershipTypes } from '@/api/enumerations/wire'
import { verifyDiscountCode } from '@/api/operations/credits'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import { useDebouncedValue } from '@/components/lists/useDebouncedValue'
import type { EntityIdVariable } from '@/api/records/payments'
import {
  type ChangeChoices,
  type CheckoutChoices,
  chooseDeposit,
  choosePaymentPlan,
} from '@/checkout/core/cart/checkoutChoices'
import type { EntityDerivedData } from '@/checkout/core/kinds/entityDerivedData'
import type { PaymentDerivedData } from '@/checkout/core/payment/paymentDerivedData'
import type { AdditionalTicketsState } from '@/checkout/core/tickets/getAdditionalTicketsState'
import { useHost } from '@/host/context/useHost'

import { convertVerifyDiscountResult, getOfferedPlan } from './paymentPlan'
import { getPriceDerivedData } from './priceDerivedData'
import type { CheckoutDiscount, ItemPriceInfo, PaymentPlanState, TuitionState } from './priceTypes'
import { useItemPrice } from './useItemPrice'
import type { ListPrice } from './useListPrice'
import { useTuitionState } from './useTuitionState'

/** The member names an amount in steps: what comes on top is asked for once it rests. */
const NAMED_AMOUNT_REST_MS = 500

type DepositPaymentState = { isDepositPayment: boolean; setDepositPayment: (isDeposit: boolean) => void }

type CheckoutDiscountState = { discount?: CheckoutDiscount }

export type PriceState = {
  itemPrice: ItemPriceInfo
  /** Of the registration fee while one is due now, else of the item. */
  priceInfo: ItemPriceInfo
  tuitionState: TuitionState
  depositPaymentState: DepositPaymentState
  discountState: CheckoutDiscountState
  applyDiscount: (accessCode: string) => void
  clearDiscount: () => void
  isVerifyDiscountLoading: boolean
  paymentPlanState: PaymentPlanState
}

type PriceStateArgs = {
  listPrice: ListPrice
  paymentType?: PaymentType
  paymentMethodType?: PaymentMethodTypes
  membershipType?: MembershipTypes
  choices: CheckoutChoices
  change: ChangeChoices
  entityDerivedData: EntityDerivedData & PaymentDerivedData
  entityIdVariable: EntityIdVariable
  additionalTicketsState: AdditionalTicketsState
  targetMemberId: number
}

/**
 * What it costs: the discount in force, the payment plan, the deposit, the item's price with all of them, and a tuition
 * in its place.
 */
export const usePriceState = ({
  listPrice: { priceInput, namedPrice, isDepositPayment, discount, ...listPrice },
  paymentType,
  paymentMethodType,
  membershipType,
  choices,
  change,
  entityDerivedData,
  entityIdVariable,
  additionalTicketsState: tickets,
  targetMemberId,
}: PriceStateArgs) => {
  const { host, hostId } = useHost()
  const { entity, offerState } = priceInput
  const { totalTicketCount, additionalTicketCount } = tickets

  // A gift card's value is handled like a named price: both settle in the same way, and a named
  // price goes first.
  const namedAmount = namedPrice ?? priceInput.giftCardValue
  // After a step from 20 to 25 this stays 20 until the amount has rested for 500 ms. Meanwhile the
  // two differ, which marks the price as settling and so as not known.
  const restedAmount = useDebouncedValue(namedAmount, NAMED_AMOUNT_REST_MS)

  // The list price has already checked whose price it is, hence the true. This second pass adds
  // what it couldn't take into account: the means of payment, the guests and the discount.
  const paymentPlan = getOfferedPlan({
    plan: listPrice.plan,
    isOwnPrice: true,
    isPaidByPlan: entityDerivedData.isPaymentPlanAllowed,
    guestCount: additionalTicketCount,
    discount,
  })
  const applyPaymentPlan = choices.isPaymentPlanApplied && paymentPlan !== undefined
  // A plan that is offered again later has to be chosen again.
  if (choices.isPaymentPlanApplied && !applyPaymentPlan && !listPrice.isPlanFetching) {
    // This runs while rendering. Once the choice is undone the condition no longer holds, so it
    // doesn't repeat. While the plan is still loading the choice is kept, or a slow answer would
    // wipe it.
    change({ isPaymentPlanApplied: false })
  }

  // The && lets the rested amount in only where the member's own value is set, so a rested gift
  // card value never turns up as a named price, nor the other way round. A named 0 passes at once
  // as 0.
  const itemPrice = useItemPrice({
    ...priceInput,
    giftCardValue: priceInput.giftCardValue && restedAmount,
    paymentType,
    hostId,
    numberOfTickets: totalTicketCount,
    userSelectedDynamicPrice: namedPrice && restedAmount,
    appliedPaymentPlan: applyPaymentPlan ? paymentPlan : undefined,
    discount,
    isDepositPayment,
    membershipType,
    paymentMethodType,
    isVatAppliedToMoneyCreditPurchases: host?.taxSettings?.isVatAppliedToMoneyCreditPurchases,
    homeLocationId: choices.homeLocation?.id,
    isAppointmentPriceFetching: listPrice.isAppointmentPriceFetching,
    isAppointmentPriceKnown: listPrice.isAppointmentPriceKnown,
    isDynamicPriceSettling: restedAmount !== namedAmount,
  })
  // Whether something is named goes by the amount as it stands, not the rested one, so the pending
  // flag ends with the first entry and not half a second later.
  const priceDerivedData = getPriceDerivedData({
    entity,
    priceInfo: itemPrice,
    membershipType,
    entityDerivedData,
    totalTicketCount,
    applyPaymentPlan,
    hasDynamicPriceSelected: namedAmount !== undefined,
    offerStatus: offerState.offerStatus,
    isAllDueLater: listPrice.isAllDueLater,
  })
  // Spread last, so the entity's own fields win where names meet.
  const derivedData = { ...priceDerivedData, ...entityDerivedData }

  // Gets the item's final price after the discount, without the fees on top.
  const tuitionState = useTuitionState({
    entity,
    paymentType,
    derivedData,
    tickets,
    choices,
    change,
    price: itemPrice.priceFinal,
    buyForMemberId: targetMemberId,
  })
  // The item's own price stays available as itemPrice, because the fee only takes its place as the
  // amount due now.
  const priceInfo = tuitionState.hasDueNowRegistrationFee ? tuitionState.registrationFeePriceInfo : itemPrice

  // The session is taken from the request and not from the present props: if the member moves to
  // another one before the answer arrives, the code is still stored with the one it was verified
  // for, and useDiscountCode then asks again.
  const verification = useSingleMutation(verifyDiscountCode, {
    onSuccess: (answer, { sessionId }) =>
      change({ discountCode: { ...convertVerifyDiscountResult(answer), sessionId } }),
  })

  const state: PriceState = {
    itemPrice,
    priceInfo,
    tuitionState,
    depositPaymentState: {
      isDepositPayment,
      setDepositPayment: isDeposit => change(chooseDeposit(isDeposit)),
    },
    discountState: { discount },
    // Nothing is returned here: a code that is accepted arrives through onSuccess as a changed
    // choice, and until then isVerifyDiscountLoading is true and the price isn't known.
    applyDiscount: accessCode => {
      const { sessionId, videoId, courseId, membershipId, appointmentServiceId, productId } = entityIdVariable
      verification.mutate({
        hostId,
        price: 0,
        accessCode,
        sessionId,
        videoId,
        courseId,
        membershipId,
        appointmentServiceId,
        productId,
        isCustomGiftCard: entity?.type === EntityType.GIFT_CARD,
        isMembershipProrated: derivedData.isPriceProrated,
      })
    },
    // Removes only the code. An offer's discount comes from the offer's state and stays.
    clearDiscount: () => change({ discountCode: undefined }),
    isVerifyDiscountLoading: verification.isPending,
    paymentPlanState: {
      paymentPlan,
      isPaymentPlanFetching: listPrice.isPlanFetching,
      applyPaymentPlan,
      selectApplyPaymentPlan: isApplied => change(choosePaymentPlan(isApplied)),
    },
  }
  // Both prices are checked because they can differ: with a registration fee due now, the fee and
  // the item each have their own reads, and either can hold up or fail the whole. For an
  // appointment, a price that is neither known nor on its way counts as failed.
  return {
    state,
    derivedData,
    priceRead: {
      /** It belongs to what is chosen: the member can agree to it. */
      isKnown:
        itemPrice.isPriceKnown &&
        ![itemPrice, priceInfo].some(({ isPriceFetching }) => isPriceFetching) &&
        listPrice.isDiscountKnown &&
        !verification.isPending,
      isFailed:
        [itemPrice, priceInfo].some(({ isPriceFailed }) => isPriceFailed) ||
        // Only an appointment's price is asked for.
        (entity?.type === EntityType.APPOINTMENT && !itemPrice.isPriceKnown && !itemPrice.isPriceFetching),
    },
  }
}

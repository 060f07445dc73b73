/*
 * Says when the sections about paying are shown and filled in, from the payment type down to the
 * card, the debit account and the discount code. Small predicates build on one another: paid at
 * all, paid now, paid by this type, debited by this method. A price that the member still has to
 * settle holds back the sections that depend on it. Choices with a single option are mostly left
 * out, since there is nothing to decide.
 */
import { EntityType, PaymentMethodTypes, PaymentType, RestrictionType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import { OfferStatus } from '@/checkout/core/price/offer'
import { AdditionalTicketsType } from '@/checkout/core/tickets/ticketRules'
import { MONEY_PAYMENT_TYPES } from '@/checkout/core/payment/paymentDerivedData'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import { getMembershipCombinationIncompatibility } from '@/checkout/core/payment/membershipCombination'
import { isDepositOffered } from '@/checkout/core/price/itemPrice'
import { DiscountVariant } from '@/checkout/core/price/priceTypes'

import type { SectionFacts, SectionRule } from './sectionRule'
import { CheckoutSectionType } from './sectionTypes'

const isFree = ({ derivedData }: SectionFacts) => derivedData.isFreeBooking

/** A trial that costs nothing now is paid for later. */
const isPaidEver = ({ derivedData }: SectionFacts) =>
  !derivedData.isFreeBooking || derivedData.isMembershipFreeTrial

/**
 * Stricter than isPaidEver: a trial that is also a free booking is paid for some day but not now,
 * and what is paid at the host isn't paid here.
 */
const isPaidNow = (facts: SectionFacts) => !isFree(facts) && !describeEntity(facts.cart.entity)?.isPaidAtHost

/**
 * The chosen type alone isn't enough: a type left in the cart counts for nothing once the booking
 * is free.
 */
const isPaidBy = (facts: SectionFacts, type: PaymentType) =>
  isPaidNow(facts) && facts.cart.paymentType === type

/**
 * Both the payment type and the method must match, so a leftover method shows no debit section
 * after a switch to card.
 */
const isDebitedBy = (facts: SectionFacts, type: PaymentMethodTypes) =>
  isPaidBy(facts, PaymentType.DIRECT_DEBIT) && facts.cart.paymentMethodType === type

/** Codes count for money, also for money that was paid in before. */
const isDiscountFieldAvailable = (paymentType?: PaymentType, membershipType?: MembershipTypes) =>
  paymentType !== undefined &&
  (MONEY_PAYMENT_TYPES.includes(paymentType) ||
    (paymentType === PaymentType.MEMBERSHIP && membershipType === MembershipTypes.PACKAGE_MONEY))

/**
 * A deposit is a choice for appointments paid now, for one person and not from the waitlist.
 */
const isDepositSectionVisible = (facts: SectionFacts) => {
  const { cart, derivedData, additionalTicketsState, priceInfo } = facts
  if (cart.entity?.type !== EntityType.APPOINTMENT) return false

  // Often there is no earlier reservation; both of its flags then read as undefined and don't
  // stand in the way.
  const reservation = cart.entity.data.selectedExistingReservation
  return (
    isPaidNow(facts) &&
    !additionalTicketsState.isAppointmentWithGuests &&
    !derivedData.isWaitlistJoin &&
    isDepositOffered(priceInfo) &&
    !reservation?.isZeroDepositPaymentForced &&
    !reservation?.isZeroPaymentForced
  )
}

const isSummaryVisible = (facts: SectionFacts) => {
  const { cart, derivedData, tuitionState, membershipState } = facts
  // Credits count only when the type of membership is known, not as soon as the payment type is
  // chosen.
  const isPaidWithCredits =
    cart.paymentType === PaymentType.MEMBERSHIP && membershipState.membershipType !== undefined
  // Hidden while the price is open, and when tuition leaves nothing due now, whichever way of
  // paying is chosen.
  return (
    !derivedData.isDynamicPricePending &&
    isPaidEver(facts) &&
    !tuitionState.isNothingDueNow &&
    (isPaidWithCredits || derivedData.isMoneyPayment)
  )
}

/**
 * An empty choice fails. Several memberships must also go together and hold enough credits: two
 * that combine but fall short are still invalid.
 */
const isMembershipChoiceValid = ({ membershipState, hostFeatureFlags }: SectionFacts) => {
  const { boughtMemberships, areCreditsEnough } = membershipState
  return (
    boughtMemberships.length > 0 &&
    !getMembershipCombinationIncompatibility(boughtMemberships, hostFeatureFlags) &&
    areCreditsEnough
  )
}

/** How the member pays. */
export const paymentSectionRules = {
  [CheckoutSectionType.PAYMENT_TYPE]: {
    isRequired: true,
    isVisible: facts => {
      const { cart, isEntityFetching, paymentTypes } = facts
      // Keeps its place during the fetch, before it is known whether there will be a choice.
      if (isEntityFetching) return true
      const { isTuitionExclusive, isPaidAtHost } = describeEntity(cart.entity) ?? {}
      // With one known type already chosen the section is hidden; with two it shows. If that one
      // type isn't in the cart it shows again, and so it does when the host's methods failed to
      // load. A tuition class shows it only in the case of the missing choice.
      return (
        isPaidEver(facts) &&
        !isPaidAtHost &&
        // What the page had shown is gone: the member says what takes its place.
        ((paymentTypes.arePaymentTypesKnown && cart.paymentType === undefined) ||
          // With one way to pay there is nothing to choose.
          (!isTuitionExclusive &&
            (!paymentTypes.arePaymentTypesKnown ||
              paymentTypes.areHostMethodsFailed ||
              paymentTypes.availablePaymentTypes.length > 1)))
      )
    },
    // Fails until a type is chosen, though only while the section is shown.
    isValid: ({ cart }) => cart.paymentType !== undefined,
  },
  [CheckoutSectionType.DIRECT_DEBIT]: {
    isRequired: true,
    // With one kind of debit there is nothing to pick, so the section needs two or more.
    isVisible: facts =>
      isPaidBy(facts, PaymentType.DIRECT_DEBIT) && facts.paymentTypes.availableDirectDebitTypes.length > 1,
  },
  [CheckoutSectionType.TUITION]: { isVisible: ({ tuitionState }) => tuitionState.isTuitionAvailable },
  [CheckoutSectionType.PAYMENT_PLAN]: {
    // A tuition class never shows the plan, even if one is there.
    isVisible: ({ paymentPlanState, cart }) =>
      paymentPlanState.paymentPlan !== undefined && !describeEntity(cart.entity)?.isTuitionExclusive,
  },
  [CheckoutSectionType.PAY_DEPOSIT]: { isVisible: isDepositSectionVisible },
  [CheckoutSectionType.MEMBERSHIP_TYPES]: {
    isRequired: true,
    // Chooses among types of membership; the membership itself is picked in MEMBERSHIP, which
    // shows with a single type too.
    isVisible: facts =>
      isPaidBy(facts, PaymentType.MEMBERSHIP) && facts.membershipData.membershipTypesLength > 1,
  },
  [CheckoutSectionType.DYNAMIC_PRICE]: {
    isRequired: true,
    isVisible: ({ derivedData }) => derivedData.isDynamicPriceActive,
    // Settling the price here also opens the way for the summary, the extra tickets and the choice
    // of membership, which stay hidden as long as it is pending.
    isValid: ({ derivedData }) => !derivedData.isDynamicPricePending,
  },
  [CheckoutSectionType.ADDITIONAL_TICKETS]: {
    isVisible: ({ additionalTicketsState, entityType, tuitionState, derivedData }) =>
      additionalTicketsState.additionalTicketsEnabled &&
      // Guests on a session's guest passes have a section of their own.
      !(
        additionalTicketsState.additionalTicketsType === AdditionalTicketsType.GUEST_PASS &&
        entityType === EntityType.SESSION
      ) &&
      !tuitionState.isTuitionActive &&
      !derivedData.isDynamicPricePending,
    // A session needs at least one ticket; other kinds pass with a count of 0.
    isValid: ({ entityType, additionalTicketsState }) =>
      entityType !== EntityType.SESSION || additionalTicketsState.totalTicketCount >= 1,
  },
  [CheckoutSectionType.MEMBERSHIP]: {
    isRequired: true,
    // Waits for the price, since whether the credits are enough depends on what is to be paid.
    isVisible: facts => isPaidBy(facts, PaymentType.MEMBERSHIP) && !facts.derivedData.isDynamicPricePending,
    isValid: isMembershipChoiceValid,
  },
  [CheckoutSectionType.CARD_SELECTION]: {
    isRequired: true,
    // Any one of three reasons will do. A card on file only removes the second: paying by card
    // still shows the section, and so does a free trial.
    isVisible: facts =>
      facts.derivedData.isMembershipFreeTrial ||
      (Boolean(describeEntity(facts.cart.entity)?.isOnlyCardTaken) && !facts.cardOnFile) ||
      isPaidBy(facts, PaymentType.CARD),
    isValid: ({ cart }) => cart.paymentMethod !== undefined,
  },
  [CheckoutSectionType.BECS_DIRECT_DEBIT]: {
    isRequired: true,
    // The other debit method has its own section, so at most one of the two shows.
    isVisible: facts => isDebitedBy(facts, PaymentMethodTypes.BECS),
    // Unlike the ACH section, this one needs its payment method before it counts as filled in.
    isValid: ({ cart }) => cart.paymentMethod !== undefined,
  },
  // Without a saved account one is asked for while paying.
  [CheckoutSectionType.ACH_DIRECT_DEBIT]: {
    isRequired: true,
    isVisible: facts => isDebitedBy(facts, PaymentMethodTypes.ACH_DIRECT_DEBIT),
  },
  [CheckoutSectionType.DISCOUNT_CODE]: {
    isVisibleWhenRestricted: true,
    // Works in two modes: under a restriction the field serves only to take a code back, otherwise
    // to enter one.
    isVisible: facts => {
      const { cart, derivedData, membershipState, depositPaymentState, offerState, discountState } = facts
      const { restriction } = facts.accessRestrictions
      // A code that leaves nothing to pay, or no way to pay what follows, can still be taken back.
      const isCodeUsed = discountState.discount?.variant === DiscountVariant.CODE
      // Returns before the other conditions. A used code with no way to pay keeps the field; the
      // same code in a full session doesn't.
      if (restriction) return isCodeUsed && restriction === RestrictionType.NO_AVAILABLE_PAYMENT_METHOD
      // A used code keeps the field when it has made the booking free, where isPaidEver alone
      // would hide it. The remaining conditions still hold: no deposit, no active offer, and a way
      // of paying that takes codes.
      return (
        (isPaidEver(facts) || isCodeUsed) &&
        !derivedData.isDynamicPricePending &&
        !describeEntity(cart.entity)?.isOnlyCardTaken &&
        isDiscountFieldAvailable(cart.paymentType, membershipState.membershipType) &&
        !depositPaymentState.isDepositPayment &&
        offerState.offerStatus !== OfferStatus.ACTIVE
      )
    },
  },
  [CheckoutSectionType.SUMMARY]: { isVisible: isSummaryVisible },
} satisfies Partial<Record<CheckoutSectionType, SectionRule>>

/*
 * Says when the sections after the main choices are shown and when they are filled in: spots,
 * questions, repeat bookings, addresses and the gift card's recipient. Each rule reads one shared
 * set of facts and keeps no state of its own. getCheckoutStructure reports a section as invalid
 * only when its isValid returns false, so a section without one never holds anything up.
 */
import { emailRegex } from '@ui/form/patterns'

import { EntityType } from '@/api/enumerations/entities'
import type { CheckoutGiftCard } from '@/checkout/core/cart/cartTypes'
import { describeEntity } from '@/checkout/core/kinds/kinds'

import type { SectionFacts, SectionRule } from './sectionRule'
import { CheckoutSectionType } from './sectionTypes'
import { toFilledAddress } from '@/checkout/core/cart/address'

/**
 * Each question needs an answer, and one made of spaces trims to nothing and fails. Without an
 * answers object the result is false even for an empty list of questions.
 */
const areQuestionsAnswered = ({ cart, derivedData }: SectionFacts) =>
  cart.customQuestionAnswers !== undefined &&
  (derivedData.customQuestions ?? []).every(({ id }) => cart.customQuestionAnswers?.[id]?.trim())

/** An appointment's waitlist and bookings without a payment take no address. */
const isInvoicePossible = ({ cart: { entity }, derivedData }: SectionFacts) =>
  entity?.type !== EntityType.APPOINTMENT ||
  (!describeEntity(entity)?.isPaidAtHost && !derivedData.isWaitlistJoin)

/**
 * Passes at once when no email goes to the recipient, also without a gift card; otherwise the
 * address must fit the pattern and both names be filled.
 */
const isRecipientKnown = (giftCard?: CheckoutGiftCard) =>
  !giftCard?.shouldSendEmailToRecipient ||
  Boolean(
    giftCard.recipientEmail &&
    emailRegex.test(giftCard.recipientEmail) &&
    giftCard.recipientFirstName &&
    giftCard.recipientLastName,
  )

/** What is asked for once the main choices are made. */
export const additionalSectionRules = {
  [CheckoutSectionType.SPOT_SELECTION]: {
    entityType: EntityType.SESSION,
    isRequired: true,
    // Somebody joining the waitlist gets no spot to pick, even in a session with a room.
    isVisible: ({ derivedData }) => derivedData.roomId !== undefined && !derivedData.isWaitlistJoin,
    isValid: ({ selectedSpotsState }) => selectedSpotsState.areAllSpotsSelected,
  },
  [CheckoutSectionType.CUSTOM_QUESTIONS]: {
    isVisible: ({ derivedData }) => Boolean(derivedData.customQuestions?.length),
    isValid: areQuestionsAnswered,
  },
  [CheckoutSectionType.CUSTOMER_FIELDS]: {
    isVisible: ({ customerFields }) => Boolean(customerFields.fields?.length),
    isValid: ({ customerFields }) => customerFields.isFormValid,
  },
  [CheckoutSectionType.RECURRING_SESSION_BOOKING]: {
    entityType: EntityType.SESSION,
    // Has no isValid, so leaving the repeat booking unset blocks nothing.
    isVisible: ({ recurringSessionBookingState }) =>
      recurringSessionBookingState.isRecurringSessionBookingAvailable,
  },
  [CheckoutSectionType.RECURRING_APPOINTMENT_BOOKING]: {
    entityType: EntityType.APPOINTMENT,
    isVisible: ({ recurringAppointmentBookingState }) =>
      recurringAppointmentBookingState.isRecurringAppointmentBookingAvailable,
    // Once the repeat booking is switched on its settings must be there; switched off, the section
    // passes.
    isValid: ({ recurringAppointmentBookingState: state }) =>
      !state.isRecurringAppointmentBooking || state.recurringAppointmentBookingSettings !== undefined,
  },
  [CheckoutSectionType.RECURRING_APPOINTMENT_BOOKING_OVERLAPS]: {
    entityType: EntityType.APPOINTMENT,
    // The failed times are only shown: without an isValid they don't count as an invalid section.
    isVisible: ({ recurringAppointmentBookingState, overlaps }) =>
      recurringAppointmentBookingState.isAppointmentRecurringBookingSet &&
      Boolean(overlaps?.failedTimes.length),
  },
  [CheckoutSectionType.SHIPPING_ADDRESS]: {
    entityType: EntityType.PRODUCT,
    // The type test also narrows the entity, so that availableForShipping can be read from its
    // data.
    isVisible: ({ cart: { entity } }) =>
      entity?.type === EntityType.PRODUCT && Boolean(entity.data.availableForShipping),
  },
  [CheckoutSectionType.BILLING_ADDRESS]: {
    isRequired: true,
    // A free booking can ask for an address as well as one paid with money. Products are left out.
    isVisible: facts =>
      facts.isBillingAddressMissing &&
      facts.cart.entity?.type !== EntityType.PRODUCT &&
      (facts.derivedData.isMoneyPayment || facts.derivedData.isFreeBooking) &&
      isInvoicePossible(facts),
    // Valid as soon as toFilledAddress makes an address out of what was typed.
    isValid: ({ billingAddressState }) => toFilledAddress(billingAddressState) !== undefined,
  },
  [CheckoutSectionType.GIFT_CARD]: {
    entityType: EntityType.GIFT_CARD,
    isVisible: () => true,
    isValid: ({ cart }) => isRecipientKnown(cart.giftCard),
  },
} satisfies Partial<Record<CheckoutSectionType, SectionRule>>

/*
 * Defines the hosts of this world in two layers: the public records from createHosts, and the
 * rules about payment, tax and cancellation that those records don't carry. Both are keyed by the
 * ids in HOST, which other files use as well to tie cards, locks and customer fields to a host.
 * createHostRules merges each host's deviations over the usual rules into a Map, and rulesOf is
 * the way to read it. A new host therefore needs an id and a record, and own rules only where it
 * differs.
 */
import {
  AppointmentCheckoutFlowParts,
  AppointmentRandomPickingModes,
  PaymentMethodTypes,
} from '@/api/enumerations/entities'
import { AppointmentPriceDisplayBehavior, HostReferralConditionOperator } from '@/api/enumerations/wire'
import type { Host } from '@/api/records/hosts'

import { PICTURES } from './pictures'

/**
 * The ids have to stay unique and stable, since records elsewhere refer to them. createHostRules
 * and createCards walk through all values, so a new id gets rules and a saved card without further
 * work, but its public record has to be added to createHosts by hand.
 */
export const HOST = {
  HARBOUR_YOGA: 1,
  IRONLINE: 2,
  KLANGWERK: 3,
  STILLWATER: 4,
  WILDTHORN: 5,
  RED_GATE: 6,
} as const

/** What a host has set beyond its public record. */
export type HostRules = {
  /**
   * The first layer merge replaces this list as a whole, so a host with own methods has to name
   * CARD again to keep it.
   */
  paymentMethods: PaymentMethodTypes[]
  /** Cancelling later than so many hours before the start is late. */
  freeCancellationHours: number
  chargesLateCancellations: boolean
  /**
   * A percentage, not a fraction: 20 stands for 20 %. Whether prices already contain it depends on
   * isTaxAdded.
   */
  vatInPercent: number
  /** Prices come without the tax. */
  isTaxAdded: boolean
  /**
   * Can be combined with the fixed fee below or stand alone: HOST.IRONLINE has only the share of
   * 2.5, HOST.KLANGWERK only the fixed 0.5.
   */
  cardFeeInPercent: number
  /** On top of the share, for each payment. */
  cardFeeInCurrency: number
  /**
   * Partial, so a flag that isn't listed is undefined and has to be read as off.
   */
  featureFlags: Partial<
    Record<
      | 'enableHideStripe'
      | 'enableNonTaxableMoneyCredits'
      | 'enableMoloniPaymentInvoices'
      | 'enableClickToCancel',
      boolean
    >
  >
  hasWorkouts: boolean
  hasRankings: boolean
}

/**
 * Translation keys, not texts for display. They are spread into each industry before the host's
 * own words, so a host lists only those that differ.
 */
const FITNESS_WORDS = {
  sessionTranslationKey: 'class',
  courseTranslationKey: 'course',
  teacherTranslationKey: 'instructor',
  semesterTranslationKey: 'series',
  businessTranslationKey: 'business',
  retreatTranslationKey: 'retreat',
  workoutTranslationKey: 'workout',
  workoutTrackTranslationKey: 'track',
  customerRankingTranslationKey: 'ranking',
}

/**
 * Written as HTML, like the texts below. It serves as the terms of HOST.HARBOUR_YOGA, which
 * openDocuments requires for purchases marked isOther.
 */
const WAIVER =
  '<p>I take part at my own risk and tell my teacher about injuries and illnesses before a class begins. I look after my own belongings.</p><p>In an emergency the team may call medical help for me.</p>'
/**
 * Needed only when the purchase is for another account than the member's own, so members of
 * HOST.KLANGWERK who book for themselves never have to accept it.
 */
const CHILD_WAIVER =
  '<p>I am the parent or guardian of the child that I book for. I agree that the team cares for my child during the lesson, and I can be reached by phone at all times.</p>'
/**
 * Asked for when a membership is bought, not for other purchases.
 */
const MEMBERSHIP_TERMS =
  '<p>Memberships renew at the end of each period until they are cancelled. Credits are personal and expire with the membership.</p>'
/**
 * Shared by two hosts and required for any kind of purchase there, but acceptance is stored per
 * host, so signing at one doesn't count at the other.
 */
const PRIVACY =
  '<p>We keep your contact details and your bookings to run the studio, and never sell them. Write to us to see or delete your data.</p>'

/**
 * Order matters within industry: for HOST.KLANGWERK 'lesson' comes after the spread and replaces
 * 'class', while 'course' stays. Settings that a host leaves out are undefined. Without
 * showWaiverCheckbox, for instance, openDocuments returns nothing to sign, whatever texts the host
 * has.
 */
export const createHosts = (): Host[] => [
  {
    id: HOST.HARBOUR_YOGA,
    name: 'Harbour Yoga',
    profileImage: PICTURES.logo('HY', 'teal'),
    currency: 'GBP',
    timeZone: 'Europe/London',
    region: { id: 1, name: 'Europe' },
    industry: { name: 'Yoga studio', ...FITNESS_WORDS },
    customization: { checkoutEventPacksText: 'Save with a class pack', spotPickerSpotColor: '#0F766E' },
    showSpotsRemaining: true,
    showWaiverCheckbox: true,
    terms: WAIVER,
    membershipWaiver: MEMBERSHIP_TERMS,
    privacyPolicy: PRIVACY,
    stripeConnect: { id: 11, accountId: 'acct_harbour', countryCode: 'GB' },
    customerReviewSettings: { googleReviewLink: 'https://reviews.example/harbour-yoga' },
    giftCardsCheckoutSettings: {
      enabled: true,
      enableChoice: true,
      enableCustomPrice: true,
      customMinPrice: '10.00',
      customMaxPrice: '300.00',
      expiresAfterDays: 365,
    },
    membershipSettings: { enableMembershipTransferByMember: true },
    referralSettings: {
      isEnabled: true,
      receivingRequirementsConditionOperator: HostReferralConditionOperator.OR,
      spendingThreshold: 50,
      receivingBuysMembership: [{ name: 'Unlimited monthly' }],
      rewardAmountForReceivingInMoneyCredits: 15,
      rewardAmountForGivingInMoneyCredits: 15,
    },
    sessionSettings: { enableMultipleTickets: true, enableSubscriptionBasedRecurringBookings: true },
    waiverSettings: { enableRealSignatures: true },
  },
  {
    id: HOST.IRONLINE,
    name: 'Ironline Fitness',
    franchiseName: 'Ironline Brooklyn',
    profileImage: PICTURES.logo('IL', 'slate'),
    currency: 'USD',
    timeZone: 'America/New_York',
    region: { id: 2, name: 'North America' },
    industry: { name: 'Gym', ...FITNESS_WORDS },
    wordingCustomizations: { teacherTranslationKey: 'coach', courseTranslationKey: 'challenge' },
    showSpotsRemaining: true,
    stripeConnect: { id: 12, accountId: 'acct_ironline', countryCode: 'US' },
    memberHomeLocationSettings: { isEnabled: true, alwaysRequireHomeLocationOnCheckout: true },
    memberKeySettings: { enableManagedMemberKeys: true },
    sessionSettings: {
      enableMultipleTickets: true,
      enableSubscriptionBasedRecurringBookings: true,
      settleUnpaidBookingsBeforeStart: true,
      enableSettlementWithSavedPaymentMethod: true,
    },
  },
  {
    id: HOST.KLANGWERK,
    name: 'Klangwerk Music School',
    profileImage: PICTURES.logo('KW', 'violet'),
    currency: 'EUR',
    timeZone: 'Europe/Berlin',
    region: { id: 1, name: 'Europe' },
    industry: {
      name: 'Music school',
      ...FITNESS_WORDS,
      sessionTranslationKey: 'lesson',
      teacherTranslationKey: 'teacher',
      semesterTranslationKey: 'term',
      retreatTranslationKey: 'trip',
      workoutTranslationKey: 'lesson',
    },
    showWaiverCheckbox: true,
    childWaiverText: CHILD_WAIVER,
    privacyPolicy: PRIVACY,
    stripeConnect: { id: 13, accountId: 'acct_klangwerk', countryCode: 'DE' },
    memberChildrenSettings: { alwaysShowChildrenWhenBooking: true },
    taxSettings: { isVatAppliedToMoneyCreditPurchases: true },
    waiverSettings: { enableRealSignatures: false },
  },
  {
    id: HOST.STILLWATER,
    name: 'Stillwater Bodywork',
    profileImage: PICTURES.logo('SW', 'sand'),
    currency: 'AUD',
    timeZone: 'Australia/Sydney',
    region: { id: 3, name: 'Oceania' },
    industry: {
      name: 'Massage',
      ...FITNESS_WORDS,
      sessionTranslationKey: 'session',
      teacherTranslationKey: 'therapist',
    },
    stripeConnect: { id: 14, accountId: 'acct_stillwater', countryCode: 'AU' },
    appointmentSettings: {
      boardDefaultCheckoutFlowOrder: [
        AppointmentCheckoutFlowParts.VENUE,
        AppointmentCheckoutFlowParts.STAFF,
        AppointmentCheckoutFlowParts.TIME,
      ],
      boardDefaultDaysShownInAdvance: 60,
      boardDefaultStaffRandomPickingMode: AppointmentRandomPickingModes.CUSTOMER_PICK,
      boardDefaultVenueRandomPickingMode: AppointmentRandomPickingModes.CUSTOMER_PICK,
      priceDisplayBehaviour: AppointmentPriceDisplayBehavior.PRICE_IN_CURRENCY_AND_IN_EVENT_CREDITS,
    },
    appointmentWaitlistSettings: { isEnabled: true },
    sessionSettings: { enableMultipleTickets: true },
  },
  {
    id: HOST.WILDTHORN,
    name: 'Wildthorn Pottery',
    profileImage: PICTURES.logo('WP', 'clay'),
    currency: 'USD',
    timeZone: 'America/Panama',
    region: { id: 2, name: 'North America' },
    industry: {
      name: 'Arts and crafts',
      ...FITNESS_WORDS,
      sessionTranslationKey: 'event',
      retreatTranslationKey: 'trip',
    },
    showSpotsRemaining: true,
    stripeConnect: { id: 15, accountId: 'acct_wildthorn', countryCode: 'US' },
    taxSettings: { isVatAppliedToMoneyCreditPurchases: true },
  },
  {
    id: HOST.RED_GATE,
    name: 'Red Gate Jiu-Jitsu',
    profileImage: PICTURES.logo('RG', 'red'),
    currency: 'CAD',
    timeZone: 'America/Toronto',
    region: { id: 2, name: 'North America' },
    industry: {
      name: 'Martial arts',
      ...FITNESS_WORDS,
      teacherTranslationKey: 'trainer',
      courseTranslationKey: 'training',
      customerRankingTranslationKey: 'belt_tracking',
    },
    stripeConnect: { id: 16, accountId: 'acct_redgate', countryCode: 'CA' },
  },
]

/**
 * The complete set, so that each rule has a value after the merge even if a host sets none of its
 * own.
 */
const USUAL_RULES: HostRules = {
  paymentMethods: [PaymentMethodTypes.CARD],
  freeCancellationHours: 12,
  chargesLateCancellations: false,
  vatInPercent: 0,
  isTaxAdded: false,
  cardFeeInPercent: 0,
  cardFeeInCurrency: 0,
  featureFlags: {},
  hasWorkouts: false,
  hasRankings: false,
}

/**
 * Only deviations belong here. HOST.KLANGWERK, for example, ends up with 24 hours instead of 12
 * and 21 percent tax, but keeps chargesLateCancellations at false. The merge is shallow:
 * featureFlags given here replace the usual object and aren't combined with it.
 */
const OWN_RULES: Record<number, Partial<HostRules>> = {
  [HOST.HARBOUR_YOGA]: { vatInPercent: 20, featureFlags: { enableNonTaxableMoneyCredits: true } },
  [HOST.IRONLINE]: {
    paymentMethods: [PaymentMethodTypes.CARD, PaymentMethodTypes.ACH_DIRECT_DEBIT],
    chargesLateCancellations: true,
    cardFeeInPercent: 2.5,
    featureFlags: { enableClickToCancel: true },
    hasWorkouts: true,
    hasRankings: true,
  },
  [HOST.KLANGWERK]: {
    paymentMethods: [PaymentMethodTypes.CARD, PaymentMethodTypes.IDEAL],
    freeCancellationHours: 24,
    vatInPercent: 21,
    cardFeeInCurrency: 0.5,
    featureFlags: { enableMoloniPaymentInvoices: true },
  },
  [HOST.STILLWATER]: {
    paymentMethods: [PaymentMethodTypes.CARD, PaymentMethodTypes.BECS],
    freeCancellationHours: 24,
  },
  [HOST.WILDTHORN]: {
    paymentMethods: [PaymentMethodTypes.CARD, PaymentMethodTypes.YAPPY],
    vatInPercent: 21,
    isTaxAdded: true,
  },
  [HOST.RED_GATE]: { hasRankings: true, vatInPercent: 13, isTaxAdded: true },
}

/**
 * The spread alone would let hosts without own flags or methods share the objects inside
 * USUAL_RULES. structuredClone gives each host its own copy, so changing one host's rules touches
 * neither the others nor the next Map built here.
 */
export const createHostRules = () =>
  new Map<number, HostRules>(
    Object.values(HOST).map(id => [id, structuredClone({ ...USUAL_RULES, ...OWN_RULES[id] })]),
  )

/**
 * An unknown id gets the usual rules instead of an error. That is the shared object itself, not a
 * copy, so treat the result as read-only.
 */
export const rulesOf = (world: { hostRules: Map<number, HostRules> }, hostId: number): HostRules =>
  world.hostRules.get(hostId) ?? USUAL_RULES

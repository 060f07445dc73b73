/*
 * Checks which sections stand on the checkout's pages, and which of them still block paying, for
 * small changes to one checkout that is ready to pay. A case's changes are merged into that
 * checkout by getStructure, run through getCheckoutStructure and flattened by show into one line
 * of text, so that an expected page can be read at a glance. Three further checks need no such
 * line: that each section has a place, that an unchanged page keeps its identity when it is
 * computed again, and that separators get tidied.
 */
import { replaceEqualDeep } from '@tanstack/react-query'

import { EntityType, PaymentMethodTypes, PaymentType, RestrictionType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import { OfferStatus } from '@/checkout/core/price/offer'
import { DiscountVariant } from '@/checkout/core/price/priceTypes'
import { AdditionalTicketsType } from '@/checkout/core/tickets/ticketRules'
import { appointmentOf, membershipOf, sessionOf } from '@/checkout/core/testing/entities'

import { getCheckoutStructure } from './getCheckoutStructure'
import type { SectionFacts } from './sectionRule'
import { CheckoutSectionType, CheckoutUtilElement } from './sectionTypes'
import { additionalPageSegments, mainPageSegments, normalizeSeparators } from './segments'

/**
 * Changes for one case. Each field may be given in part, but just one level deep: something
 * nested, such as the cart's entity, has to be given whole.
 */
type Facts = { [Field in keyof SectionFacts]?: Partial<SectionFacts[Field]> | SectionFacts[Field] }

const card = { type: PaymentMethodTypes.CARD, id: 'pm_1' }

/** A class paid by card, with nothing left to ask. */
const ready = {
  cart: { entity: sessionOf({}), paymentType: PaymentType.CARD, paymentMethod: card },
  entityType: EntityType.SESSION,
  isEntityFetching: false,
  derivedData: { isMoneyPayment: true },
  priceInfo: { originalPriceBase: 20 },
  offerState: { offerStatus: OfferStatus.NONE },
  accessRestrictions: { isRestrictionKnown: true },
  paymentTypes: {
    arePaymentTypesKnown: true,
    availablePaymentTypes: [PaymentType.CARD, PaymentType.MEMBERSHIP],
    availableDirectDebitTypes: [],
  },
  membershipData: { isFeaturedMembershipFetchingComplete: true, membershipTypesLength: 1 },
  membershipState: {},
  additionalTicketsState: { additionalTicketCount: 0, totalTicketCount: 1 },
  depositPaymentState: {},
  discountState: {},
  tuitionState: {},
  paymentPlanState: {},
  sessionTiersState: {},
  selectedSpotsState: { areAllSpotsSelected: false },
  documentsSignatureState: { isWaiverAccepted: false },
  customerFields: {},
  recurringSessionBookingState: {},
  recurringAppointmentBookingState: {},
  billingAddressState: {},
  productVariantState: {},
  productLocationState: {},
  hostFeatureFlags: {},
  host: { showWaiverCheckbox: true },
  memberChildrenLength: 0,
  isBillingAddressMissing: false,
}

/**
 * An appointment with a second staff member, with no membership types but two featured
 * memberships, so that the second person decides whether featured-memberships shows. The cases
 * expect it for id -1 and for a joined reservation, but not for id 7 alone. The casts let a bare
 * id stand for a full record.
 */
const secondStaff = (id: number, isJoined = false): Facts => ({
  cart: {
    entity: appointmentOf({
      selectedService: { isPaymentRequiredOnMemberBooking: true },
      selectedAdditionalStaff: { id } as never,
      selectedExistingReservation: isJoined ? ({ id: 870 } as never) : undefined,
    }),
  },
  membershipData: { membershipTypesLength: 0, featuredMembershipsLength: 2 },
})

/**
 * Merges each changed field one level deep into the ready checkout. { cart: { paymentMethod:
 * undefined } } takes the card away, since spreading copies an undefined value too, but keeps the
 * entity and the payment type.
 */
const getStructure = (changes: Facts) => {
  // The walk goes over the fields of ready, so a change to a field that ready doesn't hold is
  // silently dropped. Add the field there before a case uses it.
  const facts = Object.fromEntries(
    Object.entries(ready).map(([field, usual]) => {
      // A field that the case leaves out gives undefined: spreading that adds nothing to an
      // object, and ?? falls back to the usual value. Because it is ?? and not ||, a plain value
      // can still be changed to false or 0.
      const change = changes[field as keyof Facts]
      return [field, typeof usual === 'object' ? { ...usual, ...(change as object) } : (change ?? usual)]
    }),
  )
  // The merged facts are incomplete, so a rule that reads a further field gets undefined here
  // without a type error.
  return getCheckoutStructure(facts as SectionFacts)
}

/**
 * Writes a structure as text: sections in order with spaces between, " > " before the additional
 * page, " ! " before what still blocks paying, and a note when the footer is hidden. With no
 * sections and nothing invalid the line is empty, as for a booking with nothing to pay.
 */
const show = ({
  main,
  additional,
  isAdditionalPageAvailable,
  isFooterShown,
}: ReturnType<typeof getStructure>) => {
  // An additional page that isn't available is left out whole, so neither its sections nor its
  // invalid ones reach the text.
  const pages = isAdditionalPageAvailable ? [main, additional] : [main]
  // Segment borders and separators are dropped, so these cases fix the order of the sections but
  // not their grouping.
  const sections = pages.map(({ segments }) =>
    segments.flatMap(({ structure }) =>
      structure.filter(element => element !== CheckoutUtilElement.SEPARATOR),
    ),
  )
  // Both pages share one list, main page first: with unsigned documents and places to pick it
  // reads "waiver spot-selection".
  const missing = pages.flatMap(({ invalidSections }) => invalidSections)
  return `${sections.map(page => page.join(' ')).join(' > ')}${missing.length ? ` ! ${missing.join(' ')}` : ''}${
    isFooterShown ? '' : ' (no pay button)'
  }`
}

/**
 * Paying with a package of credits instead of the card. The two cases built from it differ in
 * areCreditsEnough alone, so that flag is what puts membership after the "!".
 */
const byCredits = (areCreditsEnough: boolean): Facts => ({
  cart: { paymentType: PaymentType.MEMBERSHIP, paymentMethod: undefined },
  derivedData: { isMoneyPayment: false },
  membershipState: {
    membershipType: MembershipTypes.PACKAGE_MONEY,
    boughtMemberships: [{ type: MembershipTypes.PACKAGE_MONEY }],
    areCreditsEnough,
  } as Facts['membershipState'],
})

/**
 * What the ready checkout shows without changes; cases that should leave the payment part alone
 * reuse it.
 */
const BY_CARD = 'payment-type card-selection discount-code summary'

// What stands on the pages, then after "!" what still keeps the member from paying.
it.each<[string, Facts, string]>([
  ['a class by card', {}, BY_CARD],
  [
    'no card yet',
    { cart: { paymentMethod: undefined } },
    'payment-type card-selection discount-code summary ! card-selection',
  ],
  [
    'one way to pay',
    { paymentTypes: { availablePaymentTypes: [PaymentType.CARD] } },
    'card-selection discount-code summary',
  ],
  [
    'one way to pay, in place of the one that was shown',
    { cart: { paymentType: undefined }, paymentTypes: { availablePaymentTypes: [PaymentType.CARD] } },
    'payment-type summary ! payment-type',
  ],
  ['enough credits', byCredits(true), 'payment-type membership discount-code summary'],
  ['too few credits', byCredits(false), 'payment-type membership discount-code summary ! membership'],
  ['nothing to pay', { derivedData: { isFreeBooking: true } }, ''],
  [
    'a price that the member has not named',
    { derivedData: { isDynamicPriceActive: true, isDynamicPricePending: true } },
    'payment-type dynamic-price card-selection ! dynamic-price',
  ],
  [
    'pay later',
    { cart: { paymentType: PaymentType.PAY_LATER }, derivedData: { isMoneyPayment: false } },
    'payment-type',
  ],
  [
    'a trial for nothing leaves a card',
    {
      cart: { entity: membershipOf({ freeTrial: true }), paymentMethod: undefined },
      derivedData: { isFreeBooking: true, isMembershipFreeTrial: true },
    },
    'payment-type card-selection discount-code summary ! card-selection',
  ],
  [
    'an appointment that is paid at the host',
    {
      cart: { entity: appointmentOf({ selectedService: {} }), paymentType: PaymentType.PAY_LATER },
      derivedData: { isMoneyPayment: false },
    },
    '',
  ],
  [
    'a room with places, and unsigned documents',
    { derivedData: { roomId: 1, showWaiver: true } },
    'waiver payment-type card-selection discount-code summary > summary spot-selection ! waiver spot-selection',
  ],
  [
    'nobody coming',
    { additionalTicketsState: { additionalTicketsEnabled: true, totalTicketCount: 0 } },
    'payment-type additional-tickets card-selection discount-code summary ! additional-tickets',
  ],
  [
    'guests on passes that are not for them',
    {
      additionalTicketsState: {
        additionalTicketsEnabled: true,
        additionalTicketsType: AdditionalTicketsType.GUEST_PASS,
        guestPassAvailability: { type: 'existing-users-unsupported', existingUserEmails: [] },
      },
    },
    'payment-type card-selection discount-code session-guest-pass summary ! session-guest-pass',
  ],
  [
    'a question answered with blanks',
    { cart: { customQuestionAnswers: { 1: '  ' } }, derivedData: { customQuestions: [{ id: 1 }] } },
    'payment-type card-selection discount-code summary > summary custom-questions ! custom-questions',
  ],
  [
    'a class that needs a membership shows those on sale',
    {
      accessRestrictions: { restriction: RestrictionType.REQUIRED_MEMBERSHIP_RESTRICTION },
      membershipData: { membershipTypesLength: 0, featuredMembershipsLength: 2 },
    },
    'featured-memberships checkout-restricted (no pay button)',
  ],
  ['a second person whom the host picks', secondStaff(-1), `featured-memberships ${BY_CARD}`],
  ['one picked by the member, whom no membership books', secondStaff(7), BY_CARD],
  ["one who comes to others' appointment", secondStaff(7, true), `featured-memberships ${BY_CARD}`],
  [
    'a code that leaves a card to ask for where none is taken',
    {
      accessRestrictions: { restriction: RestrictionType.NO_AVAILABLE_PAYMENT_METHOD },
      cart: { paymentType: undefined },
      discountState: { discount: { variant: DiscountVariant.CODE } } as Facts['discountState'],
    },
    'discount-code checkout-restricted (no pay button)',
  ],
  [
    'a host that takes nothing',
    { accessRestrictions: { restriction: RestrictionType.NO_AVAILABLE_PAYMENT_METHOD } },
    'checkout-restricted (no pay button)',
  ],
  [
    'a full class',
    {
      accessRestrictions: { restriction: RestrictionType.SESSION_FULL },
      membershipData: { membershipTypesLength: 0, featuredMembershipsLength: 2 },
    },
    'checkout-restricted (no pay button)',
  ],
])('%s', (_, facts, page) => expect(show(getStructure(facts))).toBe(page))

// Catches a section type that was added but put in neither page's list.
it('has a place on a page for each section', () => {
  const placed = [...mainPageSegments, ...additionalPageSegments].flatMap(({ structure }) => structure)
  // Comparing the leftover sections with an empty list, instead of counting them, makes a failure
  // name the ones without a place.
  expect(Object.values(CheckoutSectionType).filter(section => !placed.includes(section))).toEqual([])
})

// replaceEqualDeep hands back the earlier object where the new one is deeply equal. That works for
// plain objects and arrays, so a structure that held freshly created functions would count as new
// each time.
it('stays the same page for its readers while nothing on it comes or goes', () => {
  const shown = getStructure({})
  // A price of 30 instead of 20 changes the facts but not the page. toBe compares identity, which
  // toEqual would not prove.
  expect(replaceEqualDeep(shown, getStructure({ priceInfo: { originalPriceBase: 30 } })).main).toBe(
    shown.main,
  )
})

const { SEPARATOR } = CheckoutUtilElement
// Lines alone leave nothing, those at either end go, and a doubled one between two sections
// becomes one.
it.each([
  [[SEPARATOR, SEPARATOR], []],
  [[SEPARATOR, SEPARATOR, 'account'], ['account']],
  [['account', SEPARATOR, SEPARATOR], ['account']],
  [
    ['account', SEPARATOR, SEPARATOR, 'summary'],
    ['account', SEPARATOR, 'summary'],
  ],
] as const)('tidies the lines of %j', (structure, tidied) =>
  expect(normalizeSeparators(structure)).toEqual(tidied),
)

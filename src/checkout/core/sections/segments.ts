/*
 * Fixes which sections can stand on the main and the additional page, in what order, and how they
 * are grouped and framed. Both lists are constant and name sections whether or not they show at
 * the moment. Leaving some out can put separators side by side or at an end, which
 * normalizeSeparators then tidies. The tests check that each section type is in at least one of
 * the lists.
 */
import { CheckoutSectionType, CheckoutSegmentType, CheckoutUtilElement } from './sectionTypes'
import type { CheckoutSegment, SegmentElement } from './structureTypes'

const { SEPARATOR } = CheckoutUtilElement

/**
 * Shared by both pages, so a change to its frame shows on each.
 */
const summary: CheckoutSegment = {
  segment: CheckoutSegmentType.SUMMARY,
  structure: [CheckoutSectionType.SUMMARY],
  isFlatStyle: true,
  isCollapsible: true,
}

/**
 * Stands last on both pages.
 */
const restricted: CheckoutSegment = {
  segment: CheckoutSegmentType.RESTRICTED,
  structure: [CheckoutSectionType.CHECKOUT_RESTRICTED],
  isFlatStyle: true,
}

/**
 * The order here is the order on the page. In the payment segment separators part the groups of
 * sections. For a plain card payment five of them are left between payment-type and card-selection
 * once the sections in between are gone, and these have to shrink to one.
 */
export const mainPageSegments: readonly CheckoutSegment[] = [
  { segment: CheckoutSegmentType.OFFER, structure: [CheckoutSectionType.OFFER] },
  { segment: CheckoutSegmentType.GIFT_CARD_VALUE, structure: [CheckoutSectionType.GIFT_CARD_VALUE] },
  {
    segment: CheckoutSegmentType.APPOINTMENT_ADDONS,
    structure: [CheckoutSectionType.APPOINTMENT_SERVICE_ADDONS],
    isCollapsible: true,
    collapsedByDefault: true,
  },
  {
    segment: CheckoutSegmentType.ACCOUNT,
    structure: [CheckoutSectionType.ACCOUNT],
    isVisibleOnEntityRefetch: true,
  },
  { segment: CheckoutSegmentType.HOME_LOCATION, structure: [CheckoutSectionType.HOME_LOCATION] },
  { segment: CheckoutSegmentType.AUTO_BOOK, structure: [CheckoutSectionType.AUTO_BOOK] },
  { segment: CheckoutSegmentType.ATTEND, structure: [CheckoutSectionType.ATTEND] },
  { segment: CheckoutSegmentType.SESSION_TIERS, structure: [CheckoutSectionType.SESSION_TIERS] },
  { segment: CheckoutSegmentType.WAIVER, structure: [CheckoutSectionType.WAIVER] },
  { segment: CheckoutSegmentType.CONTRACT_AGREEMENT, structure: [CheckoutSectionType.CONTRACT_AGREEMENT] },
  {
    segment: CheckoutSegmentType.FEATURED_MEMBERSHIPS,
    structure: [CheckoutSectionType.FEATURED_MEMBERSHIPS],
    isCollapsible: true,
  },
  {
    segment: CheckoutSegmentType.PAYMENT_METHOD,
    structure: [
      CheckoutSectionType.PAYMENT_TYPE,
      SEPARATOR,
      CheckoutSectionType.DIRECT_DEBIT,
      CheckoutSectionType.TUITION,
      CheckoutSectionType.PAYMENT_PLAN,
      CheckoutSectionType.PAY_DEPOSIT,
      SEPARATOR,
      CheckoutSectionType.MEMBERSHIP_TYPES,
      SEPARATOR,
      CheckoutSectionType.DYNAMIC_PRICE,
      SEPARATOR,
      CheckoutSectionType.ADDITIONAL_TICKETS,
      SEPARATOR,
      CheckoutSectionType.MEMBERSHIP,
      CheckoutSectionType.CARD_SELECTION,
      CheckoutSectionType.BECS_DIRECT_DEBIT,
      CheckoutSectionType.ACH_DIRECT_DEBIT,
      SEPARATOR,
      CheckoutSectionType.DISCOUNT_CODE,
    ],
  },
  {
    segment: CheckoutSegmentType.PRODUCT,
    structure: [CheckoutSectionType.PRODUCT_VARIANT, CheckoutSectionType.PRODUCT_LOCATION],
  },
  { segment: CheckoutSegmentType.GUEST_PASS, structure: [CheckoutSectionType.SESSION_GUEST_PASS] },
  summary,
  restricted,
]

/**
 * Opens with the same summary as the main page. That alone doesn't call for a second page: the
 * tests expect just the main one for a class by card.
 */
export const additionalPageSegments: readonly CheckoutSegment[] = [
  summary,
  { segment: CheckoutSegmentType.SPOT_SELECTION, structure: [CheckoutSectionType.SPOT_SELECTION] },
  {
    segment: CheckoutSegmentType.CUSTOM_INFO,
    structure: [CheckoutSectionType.CUSTOM_QUESTIONS, CheckoutSectionType.CUSTOMER_FIELDS],
  },
  {
    segment: CheckoutSegmentType.RECURRING,
    structure: [
      CheckoutSectionType.RECURRING_SESSION_BOOKING,
      CheckoutSectionType.RECURRING_APPOINTMENT_BOOKING,
      CheckoutSectionType.RECURRING_APPOINTMENT_BOOKING_OVERLAPS,
    ],
  },
  { segment: CheckoutSegmentType.SHIPPING, structure: [CheckoutSectionType.SHIPPING_ADDRESS] },
  { segment: CheckoutSegmentType.BILLING_ADDRESS, structure: [CheckoutSectionType.BILLING_ADDRESS] },
  { segment: CheckoutSegmentType.GIFT_CARD_RECIPIENT, structure: [CheckoutSectionType.GIFT_CARD] },
  // It may have come up only now.
  restricted,
]

/**
 * Counts the start of the list as a separator, since structure[-1] is undefined; that makes the
 * first filter below drop leading lines as well as repeated ones. It has to run before the second
 * filter, which removes a single line at the end: account, line, line first becomes account, line,
 * and then account.
 */
const isSeparator = (element?: SegmentElement) => element === undefined || element === SEPARATOR

/** Lines stand only between sections, one at a time. */
export const normalizeSeparators = (structure: readonly SegmentElement[]) =>
  structure
    .filter((element, index) => element !== SEPARATOR || !isSeparator(structure[index - 1]))
    .filter((element, index, kept) => element !== SEPARATOR || index < kept.length - 1)

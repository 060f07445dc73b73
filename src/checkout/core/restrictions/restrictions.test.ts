/*
 * Pins down which restriction a checkout gets, with a fixed clock so that the result doesn't
 * depend on the day of the run. The local cases start from one bookable set of facts and override
 * what each row names. Where a row breaks two rules at once, its expected value fixes which one is
 * checked first. Two further tables cover the moment when sales end and the reading of the
 * server's refusal.
 */
import { EntityType, RestrictionType } from '@/api/enumerations/entities'
import type { RestrictionCheck } from '@/api/records/payments'
import type { CheckoutSession } from '@/checkout/core/cart/cartTypes'
import { OfferStatus } from '@/checkout/core/price/offer'
import { appointmentOf, sessionOf } from '@/checkout/core/testing/entities'

import {
  isSessionClosed,
  type LocalRestrictionInput,
  resolveLocalRestriction,
  resolveRemoteRestriction,
} from './restrictions'

/**
 * Two hours before the default session starts and three before it ends, so the default session
 * counts as still on sale.
 */
const now = new Date('2030-05-01T10:00:00Z')
/**
 * The given fields are spread last, so a row can replace the times as well as add flags.
 */
const session = (fields: Partial<CheckoutSession> = {}) =>
  sessionOf({ startsAt: '2030-05-01T12:00:00Z', endsAt: '2030-05-01T13:00:00Z', ...fields })

/**
 * With every flag off, a row shows exactly which derived fact leads to its restriction.
 */
const derived = (facts: Partial<LocalRestrictionInput['derivedData']> = {}) => ({
  isGuestOnlyCheckout: false,
  isWaitlistJoin: false,
  isMembershipFreeTrial: false,
  isMembershipPaymentRequired: false,
  isFreeBooking: false,
  ...facts,
})

/**
 * Passes each local check: no offer, a payment account, one membership type, one payment type and
 * an open session. Rows are spread over it one level deep, so a row that sets derivedData replaces
 * the whole object and has to build it with derived().
 */
const bookable: LocalRestrictionInput = {
  entity: session(),
  offerStatus: OfferStatus.NONE,
  derivedData: derived(),
  hasGuestPasses: false,
  hasPaymentAccount: true,
  membershipTypesLength: 1,
  availablePaymentTypesLength: 1,
  now,
}
/**
 * Combined with the missing guest passes of the bookable facts, this alone is enough for a
 * refusal; rows that test a later guest rule have to set hasGuestPasses.
 */
const guestsOnly = { derivedData: derived({ isGuestOnlyCheckout: true }) }
const tuitionClass = { entity: session({ isTuitionExclusive: true }) }

// The cancelled and full class expects SESSION_CANCELLED because cancellation is tested before
// fullness. The active offer for guests likewise expects OFFER_UNAVAILABLE although the passes are
// missing too.
it.each<[string, Partial<LocalRestrictionInput>, RestrictionType | undefined]>([
  ['a class with free places', {}, undefined],
  ['an offer that is gone', { offerStatus: OfferStatus.UNAVAILABLE }, RestrictionType.OFFER_UNAVAILABLE],
  [
    'an offer for guests',
    { ...guestsOnly, offerStatus: OfferStatus.ACTIVE },
    RestrictionType.OFFER_UNAVAILABLE,
  ],
  ['guests without passes', guestsOnly, RestrictionType.GUEST_PASSES_REQUIRED_RESTRICTION],
  [
    'guests with passes in a tuition class',
    { ...guestsOnly, ...tuitionClass, hasGuestPasses: true },
    RestrictionType.SESSION_TUITION_EXCLUSIVE_GUEST_ONLY,
  ],
  [
    'the waitlist of a tuition class',
    { ...tuitionClass, derivedData: derived({ isWaitlistJoin: true }) },
    RestrictionType.SESSION_TUITION_EXCLUSIVE_WAITLIST,
  ],
  [
    'a card on file that nobody can take',
    { entity: appointmentOf({ selectedService: { isCardOnFileRequired: true } }), hasPaymentAccount: false },
    RestrictionType.CARD_REQUIRED_BUT_NOT_AVAILABLE,
  ],
  [
    'a members’ class without a membership',
    { membershipTypesLength: 0, derivedData: derived({ isMembershipPaymentRequired: true }) },
    RestrictionType.REQUIRED_MEMBERSHIP_RESTRICTION,
  ],
  ['no way to pay', { availablePaymentTypesLength: 0 }, RestrictionType.NO_AVAILABLE_PAYMENT_METHOD],
  [
    'nothing to pay',
    { availablePaymentTypesLength: 0, derivedData: derived({ isFreeBooking: true }) },
    undefined,
  ],
  [
    'a class both cancelled and full',
    { entity: session({ isCancelled: true, sessionFull: true }) },
    RestrictionType.SESSION_CANCELLED,
  ],
  ['a full class', { entity: session({ sessionFull: true }) }, RestrictionType.SESSION_FULL],
  [
    'a full class with a waitlist',
    { entity: session({ sessionFull: true, allowWaitlist: true }) },
    undefined,
  ],
  [
    'a full class with a full waitlist',
    { entity: session({ sessionFull: true, allowWaitlist: true, waitlistFull: true }) },
    RestrictionType.SESSION_FULL,
  ],
])('%s', (_, facts, restriction) =>
  expect(resolveLocalRestriction({ ...bookable, ...facts })).toBe(restriction),
)

// A cutoff of 120 minutes before 12:00 puts the last moment at 10:00, which still sells; 10:01
// doesn't. A cutoff of 0 ends sales at the start, while null lets them run until 13:00.
it.each<[string, number | null, string, boolean]>([
  ['at the limit, two hours ahead', 120, '10:00', false],
  ['a minute after it', 120, '10:01', true],
  ['after the start, with a limit at the start', 0, '12:01', true],
  ['after the start, without a limit', null, '12:01', false],
  ['after the end', null, '13:01', true],
])('sales are over %s', (_, salesCutoff, time, isClosed) => {
  const times = { salesCutoff, startsAt: '2030-05-01T12:00:00Z', endsAt: '2030-05-01T13:00:00Z' }
  expect(isSessionClosed(times, new Date(`2030-05-01T${time}:00Z`))).toBe(isClosed)
})

/**
 * A refusal without a reason type; a row adds the reason, or the child whose access lifts it.
 */
const refused = (check: Partial<RestrictionCheck>) => ({
  hasRestrictedAccess: true,
  anyChildHasAccess: false,
  ...check,
})

// The missing birthday stands here twice on purpose: at a session it gives no restriction, at an
// appointment it gives TAG_RESTRICTION, since appointments are settled before the reason is read.
it.each<[string, EntityType, RestrictionCheck, RestrictionType | undefined]>([
  [
    'the wrong tag',
    EntityType.SESSION,
    refused({ reasonType: 'tag-restriction' }),
    RestrictionType.TAG_RESTRICTION,
  ],
  [
    'the wrong age',
    EntityType.MEMBERSHIP,
    refused({ reasonType: 'age-restriction-incompatible-age' }),
    RestrictionType.AGE_RESTRICTION,
  ],
  [
    'an unknown age',
    EntityType.SESSION,
    refused({ reasonType: 'age-restriction-birthday-missing' }),
    undefined,
  ],
  ['a child that may', EntityType.SESSION, refused({ anyChildHasAccess: true }), undefined],
  [
    'any reason at an appointment',
    EntityType.APPOINTMENT,
    refused({ reasonType: 'age-restriction-birthday-missing' }),
    RestrictionType.TAG_RESTRICTION,
  ],
])('the server refuses for %s', (_, type, check, restriction) =>
  expect(resolveRemoteRestriction(type, check)).toBe(restriction),
)

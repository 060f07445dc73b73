/*
 * Tests the texts on membership cards, for plans on sale and for bought ones, along with the
 * wording of renewal periods and the contract status. Most tests are tables: each row overrides a
 * few fields of a test record and lists the expected output. Start dates of purchases are counted
 * from the present, because the status depends on the clock.
 */
import type { BoughtMembership, Membership } from '@/api/records/memberships'
import '@/i18n/setUp'

import { getMembershipContractStatus } from './boughtMembershipStatus'
import { formatUsageLimitRenewalPeriod } from './formatUsageLimitRenewalPeriod'
import { mapMemberBoughtMembershipToMembershipCardProps } from './mapMemberBoughtMembershipToMembershipCardProps'
import { mapMembershipToMembershipCardProps } from './mapMembershipToMembershipCardProps'
import { boughtOf, planOf } from './testRecords'

const now = new Date()
/**
 * Negative numbers go back in time. Whole days stay well clear of the status check, which compares
 * by the minute.
 */
const inDays = (days: number) => new Date(now.getTime() + days * 86_400_000)

/**
 * The member has id 5 and the child 7; any other id belongs to nobody here.
 */
const accounts = [
  { id: 5, firstName: 'Ada', lastName: 'Bell', pictureUrl: null, isChildAccount: false },
  { id: 7, firstName: 'Max', lastName: 'Bell', pictureUrl: 'max.png', isChildAccount: true },
]

const monthly = { duration: 1, durationUnit: 'months', autoRenew: true } as const
const halfYear = { duration: 6, durationUnit: 'months', autoRenew: false } as const
const tenClasses = { type: 'package-events', numberOfEvents: 10, ...halfYear } as const
/**
 * Noon UTC falls on the same calendar day in nearly all time zones, so the expected dates don't
 * hang on where the tests run.
 */
const season = {
  subscriptionType: 'specific',
  startDate: '2024-03-01T12:00:00Z',
  endDate: '2024-05-31T12:00:00Z',
} as const

// The expected texts stand in the order usages, description, end label, end date. A renewing
// package still says "Expires", as it refills when used up, while a renewing monthly plan says
// "Renews".
it.each<[string, Partial<Membership>, (string | undefined)[]]>([
  ['ten classes', tenClasses, ['10', 'credits', 'Expires', 'after 6 months']],
  ['one class', { ...tenClasses, numberOfEvents: 1 }, ['1', 'credit', 'Expires', 'after 6 months']],
  [
    'ten classes that refill',
    { ...tenClasses, autoRenew: true },
    ['10 credits', 'Refills once all used up', 'Expires', 'after 6 months'],
  ],
  [
    'money credits',
    { type: 'package-money', money: 55, ...halfYear },
    ['€55.00', 'credits', 'Expires', 'after 6 months'],
  ],
  [
    'separate limits each month',
    {
      ...monthly,
      usageLimitForSessions: 8,
      usageLimitForAppointments: 1,
      usageLimitRenewalEnabled: true,
      usageLimitRenewalDuration: 1,
    },
    ['8 class credits monthly', '1 appointment credit monthly', 'Renews', 'every month'],
  ],
  [
    'a shared limit, renewed on a day of the month',
    { ...monthly, autoRenewOnDayInMonth: 5, combinedUsageLimitEnabled: true, combinedUsageLimit: 20 },
    ['20', 'class or appointment credits ', 'Renews', 'on the 5 of every month'],
  ],
  ['a season', season, ['Unlimited', undefined, 'Active', 'Mar 1, 2024 - May 31, 2024']],
  ['a patronage', { type: 'patron' }, ['Unlimited', undefined, '', '']],
])('a plan on sale: %s', (_, plan, texts) => {
  const card = mapMembershipToMembershipCardProps({ membership: planOf(plan), currency: 'EUR' })
  expect([card.usages, card.usagesDescription, card.endsText, card.endsAtDateString]).toEqual(texts)
})

// Zero and null must stay apart: 0 is a free plan with a button text, null leaves the button
// without one. A range needs both of its ends.
it.each<[string, Partial<Membership>, string | undefined]>([
  ['a price', { priceBeforeProration: 25 }, 'Buy for €25.00'],
  ['no cost', { priceBeforeProration: 0 }, 'Buy for free'],
  ['no price', { priceBeforeProration: null }, undefined],
  ['a range', { priceType: 'dynamic', minimumPrice: 10, maximumPrice: 30 }, 'Buy for €10.00 - €30.00'],
  ['half a range', { priceType: 'dynamic', minimumPrice: 10, maximumPrice: null }, undefined],
])('the button of a plan with %s', (_, plan, text) => {
  const card = mapMembershipToMembershipCardProps({ membership: planOf(plan), currency: 'EUR' })
  expect(card.buttonText).toBe(text)
})

it("shows whose plan it is, and the member's own standing only", () => {
  const purchase = { id: 1, startDate: inDays(7).toISOString(), renewalCancelled: false }
  // The purchase starts in a week whoever holds it, so a difference in status can come only from
  // the holder.
  const heldBy = (memberId: number, sharedWithMemberIds: number[]) =>
    mapMembershipToMembershipCardProps({
      membership: planOf({ boughtMemberships: [{ ...purchase, memberId, sharedWithMemberIds }] }),
      memberAccounts: accounts,
      parentMemberId: 5,
    })

  // The holder 5 is also among those it is shared with, yet appears once, and the unknown 99 is
  // left out. toMatchObject compares the length of arrays, so an extra member would fail.
  expect(heldBy(5, [7, 5, 99])).toMatchObject({
    status: 'not started',
    members: [{ name: 'Ada Bell' }, { name: 'Max Bell', imageUri: 'max.png' }],
  })
  // The child's purchase hasn't started either, but gives no status because the member doesn't
  // hold it.
  expect(heldBy(7, [])).toMatchObject({ status: undefined, members: [{ name: 'Max Bell' }] })
})

/**
 * Starts three days ago unless told otherwise, so that the plan has begun; own is spread last and
 * can override the start date too.
 */
const buy = (plan: Partial<Membership>, own: Partial<BoughtMembership> = {}, startsAt = inDays(-3)) =>
  boughtOf(planOf(plan), { startDate: startsAt.toISOString(), ...own })

// No row sets an end date, so May 1, 2024 comes from the test records. Missing counts read as 0:
// classesLeft null gives "0", usedSessions undefined gives "0/8". Before the start the card shows
// the full 10 credits instead of what is left. The noun follows the limit, not the use: "0/1
// appointment used". Without a currency, 12.345 is rounded to 12.35 and has no symbol.
it.each<[string, BoughtMembership, string, (string | undefined)[]]>([
  [
    'what is left',
    buy(tenClasses, { classesLeft: 2.5 }),
    'active',
    ['2.5', 'credits left', 'Expires', 'May 1, 2024'],
  ],
  ['one left', buy(tenClasses, { classesLeft: 1 }), 'active', ['1', 'credit left', 'Expires', 'May 1, 2024']],
  [
    'nothing left',
    buy(tenClasses, { classesLeft: null }),
    'active',
    ['0', 'credits left', 'Expires', 'May 1, 2024'],
  ],
  [
    'the whole plan before it starts',
    buy({ ...tenClasses, autoRenew: true }, {}, inDays(1)),
    'not started',
    ['10 credits', 'Refills once all used up', 'Expires', 'May 1, 2024'],
  ],
  [
    'money without a known currency',
    buy({ type: 'package-money' }, { moneyLeft: 12.345 }),
    'active',
    ['12.35', 'credits left', 'Expires', 'May 1, 2024'],
  ],
  [
    'the use of a shared limit',
    buy(monthly, { combinedUsage: 3, combinedUsageLimit: 10 }),
    'active',
    ['3/10', 'used', 'Renews', 'May 1, 2024'],
  ],
  [
    'a limit of which nobody has counted any use',
    buy(monthly, { usedSessions: undefined, usageLimitForSessions: 8 }),
    'active',
    ['0/8', 'classes used', 'Renews', 'May 1, 2024'],
  ],
  [
    'the use of separate limits',
    buy(monthly, {
      usedSessions: 1,
      usageLimitForSessions: 8,
      usedAppointments: 0,
      usageLimitForAppointments: 1,
      renewalCancelled: true,
    }),
    'expires',
    ['1/8 classes used', '0/1 appointment used', 'Expires', 'May 1, 2024'],
  ],
])('a bought membership: %s', (_, boughtMembership, status, texts) => {
  const card = mapMemberBoughtMembershipToMembershipCardProps({ boughtMembership })
  expect(card.status).toBe(status)
  expect([card.usages, card.usagesDescription, card.endsText, card.endsAtDateString]).toEqual(texts)
})

// The variant matters only where no single word fits: 10 days reads "every" or "per" as asked,
// whereas 1 day becomes "daily".
it.each([
  ['daily', 1, 'days', 'per'],
  ['fortnightly', 14, 'days', 'every'],
  ['every 10 days', 10, 'days', 'every'],
  ['per 10 days', 10, 'days', 'per'],
  ['quaterly', 3, 'months', 'per'],
  ['per 2 years', 2, 'years', 'per'],
] as const)('a limit that renews %s', (text, duration, durationUnit, periodVariant) => {
  const period = { renewalEnabled: true, duration, durationUnit, periodVariant }
  expect(formatUsageLimitRenewalPeriod(period)).toBe(text)
})

// A null end date keeps the contract running, so the newer version has to be signed; an end one
// day ago makes the old signature enough.
it.each<[string, Partial<BoughtMembership>, string]>([
  ['unsigned', { isContractAgreementSigned: false }, 'needs-signature'],
  ['signed', { isContractAgreementUpToDate: true }, 'signed'],
  ['signed in an older version', { endDate: null }, 'needs-re-signature'],
  ['signed in an older version, and over', { endDate: inDays(-1).toISOString() }, 'signed'],
])('a contract %s', (_, own, status) => {
  // The starting point is a signature on an older version; each row changes what it needs. The
  // plan must have an agreement text, or the status would be that of no contract.
  const signedOnce = { isContractAgreementSigned: true, isContractAgreementUpToDate: false }
  expect(getMembershipContractStatus(buy({ contractAgreement: 'Terms' }, { ...signedOnce, ...own }))).toBe(
    status,
  )
})

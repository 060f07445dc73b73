/*
 * Checks the explanation built by getReferralTexts against the real English locale, so a changed
 * translation can fail these cases as well as changed code. i18next is initialised once, before
 * the table of cases runs. A row holds a title, the settings that matter to it and the expected
 * sentence.
 */
import i18next from 'i18next'

import type { HostReferralSettings } from '@/api/records/hosts'
import english from '@/i18n/locales/en.json'

import { getReferralTexts } from './referralTexts'

// With both separators off, keys are looked up whole, so a full stop or colon inside a key isn't
// read as a path or a namespace.
beforeAll(() =>
  i18next.init({
    lng: 'en',
    resources: { en: { default: english } },
    defaultNS: 'default',
    keySeparator: false,
    nsSeparator: false,
    interpolation: { escapeValue: false },
    showSupportNotice: false,
  }),
)

/**
 * Makes one membership of each character: 'AB' becomes [{ name: 'A' }, { name: 'B' }].
 */
const named = (names: string) => [...names].map(name => ({ name }))
const gold = { rewardForGivingMembership: [{ name: 'Gold' }] }

it.each<[string, HostReferralSettings, string | undefined]>([
  ['nothing without a programme', { isEnabled: false, ...gold }, undefined],
  [
    'both rewards and the spending between them',
    {
      rewardAmountForReceivingInMoneyCredits: 10,
      rewardAmountForGivingInClassCredits: 2,
      spendingThreshold: 50,
    },
    "Your friend will get $10.00 credits. Then, once they spend $50.00 with Studio A, you'll get 2 credits.",
  ],
  [
    'either of two conditions',
    {
      ...gold,
      spendingThreshold: 100,
      receivingBuysMembership: named('AB'),
      receivingRequirementsConditionOperator: 'or',
    },
    "Once your friend spends $100.00 or buys one of A, or B with Studio A, you'll get Gold.",
  ],
  [
    'the first of many memberships',
    { rewardAmountForReceivingInClassCredits: 1, rewardForReceivingMembership: named('ABCDEFG') },
    'Your friend will get 1 credit, A, B, C, D, E, and 2 more.',
  ],
  [
    'one of many memberships to buy',
    { ...gold, receivingBuysMembership: named('ABCDEF') },
    "Once your friend buys one of A, B, C, D, E or one of 1 more with Studio A, you'll get Gold.",
  ],
])('tells of %s', (_, settings, expected) => {
  // The row's settings are spread last, so the first case can switch the programme off again.
  const host = { name: 'Studio A', currency: 'USD', referralSettings: { isEnabled: true, ...settings } }
  expect(getReferralTexts(host, i18next.t).explanation).toBe(expected)
})

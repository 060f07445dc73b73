/*
 * Turns a host's referral settings into translated sentences about what the friend and the member
 * each get. getReferralTexts builds the friend's reward first; whether there is one decides how
 * the member's own sentence is worded, since that then continues the former. Both rewards go
 * through getRewardText, and only the member's sentence carries conditions. Parts that don't apply
 * become undefined, false or an empty string and are filtered out before joining.
 */
import Big from 'big.js'
import type { TFunction } from 'i18next'

import { HostReferralConditionOperator } from '@/api/enumerations/wire'
import type { HostReferralSettings } from '@/api/records/hosts'

type Named = { name: string }[] | null | undefined

/**
 * Limits the names both in rewards and in conditions; the rest are given as a number.
 */
const MEMBERSHIPS_TO_SHOW = 5

type ReferralHost = {
  name: string
  currency?: string | null
  referralSettings?: HostReferralSettings | null
}

/**
 * Null, undefined and 0 already fail the first check, so Big only compares real amounts. A
 * negative amount isn't positive either.
 */
const isPositive = (amount?: number | null) => Boolean(amount) && new Big(amount ?? 0).gt(0)

/** "a", "a and b", "a, b, and c" */
const joinAll = (parts: (string | undefined)[], t: TFunction) => {
  // filter makes a new array, so the pop below doesn't touch the caller's parts.
  const named = parts.filter(Boolean)
  const last = named.pop()
  // A single part is returned as it is, and no parts give an empty string, which callers test to
  // learn that there is no reward.
  if (!last || named.length === 0) return last ?? ''
  return named.join(', ') + t(named.length > 1 ? 'and-with-space-comma' : 'and-with-space') + last
}

/** The names as two parts of a list; of very many only the first ones. */
const stringifyMembershipsReward = (memberships: Named, t: TFunction) => {
  const names = memberships?.map(({ name }) => name) ?? []
  const shown = names.slice(0, MEMBERSHIPS_TO_SHOW)
  // Seven names give "A, B, C, D, E" and a text with the amount 2; joinAll then puts the "and"
  // before that text.
  if (names.length > shown.length) {
    const amount = names.length - shown.length
    return [shown.join(', '), t('referral-spending-plus-more-memberships', { amount })]
  }
  // The last name is kept apart so that joinAll can set the "and" before it: A, B and C become "A,
  // B" and "C". One name or none is passed on unchanged.
  return shown.length > 1 ? [shown.slice(0, -1).join(', '), shown.at(-1)] : shown
}

type Reward = { money?: number | null; credits?: number | null; memberships: Named }

/**
 * The format options are keyed by the name of the interpolated value, which is count in one text
 * and amount in another. Without a currency no options are passed.
 */
const withCurrency = (name: string, currency?: string | null) =>
  currency ? { formatParams: { [name]: { currency } } } : {}

/**
 * Lists money, then credits, then memberships. The number is passed as count, by which i18next
 * also picks the plural form: "1 credit" but "2 credits".
 */
const getRewardText = (
  { money, credits, memberships }: Reward,
  currency: string | null | undefined,
  t: TFunction,
) =>
  joinAll(
    [
      isPositive(money)
        ? t('referral-spending-money-credits', {
            count: Number(money),
            ...withCurrency('count', currency),
          })
        : undefined,
      isPositive(credits) ? t('referral-spending-class-credits', { count: Number(credits) }) : undefined,
      ...stringifyMembershipsReward(memberships, t),
    ],
    t,
  )

/**
 * Unlike a reward, this is a choice, so the names are joined with "or". Six names give the first
 * five and an amount of 1; two give "A, or B"; none give an empty string.
 */
const getConditionNames = (memberships: Named, t: TFunction) => {
  const names = memberships?.map(({ name }) => name) ?? []
  if (names.length > MEMBERSHIPS_TO_SHOW) {
    return t('referral-spending-one-of-more-memberships', {
      membershipNames: names.slice(0, MEMBERSHIPS_TO_SHOW).join(', '),
      amount: names.length - MEMBERSHIPS_TO_SHOW,
    })
  }
  return names.length > 1
    ? names.slice(0, -1).join(', ') + t('or-with-space-comma') + names.at(-1)
    : (names[0] ?? '')
}

/**
 * isContinued picks the verb form that fits the subject: "they spend" after a sentence about the
 * friend, "your friend spends" otherwise.
 */
const getConditions = (
  settings: HostReferralSettings,
  { currency, isContinued }: { currency?: string | null; isContinued: boolean },
  t: TFunction,
) => {
  const { spendingThreshold, receivingBuysMembership } = settings
  const count = receivingBuysMembership?.length ?? 0
  // Built even when there is no threshold, where the number may be 0 or NaN; it is used only
  // behind the isPositive check below.
  const amount = { amount: Number(spendingThreshold), ...withCurrency('amount', currency) }
  const membershipNames = getConditionNames(receivingBuysMembership, t)

  // The operator matters only when both conditions are present. Anything but AND, a missing
  // operator included, joins them with "or". With neither condition the result is an empty string.
  return [
    isPositive(spendingThreshold) &&
      (isContinued
        ? t('referral-spending-money-spend', amount)
        : t('referral-spending-money-spends', amount)),
    count > 0 &&
      (isContinued
        ? t('referral-spending-memberships-use', { count, membershipNames })
        : t('referral-spending-memberships-uses', { count, membershipNames })),
  ]
    .filter(Boolean)
    .join(
      settings.receivingRequirementsConditionOperator === HostReferralConditionOperator.AND
        ? t('and-with-space')
        : t('or-with-space'),
    )
}

const getOwnSentence = (
  host: ReferralHost,
  settings: HostReferralSettings,
  isContinued: boolean,
  t: TFunction,
) => {
  const { name: hostName, currency } = host
  const resultReward = getRewardText(
    {
      money: settings.rewardAmountForGivingInMoneyCredits,
      credits: settings.rewardAmountForGivingInClassCredits,
      memberships: settings.rewardForGivingMembership,
    },
    currency,
    t,
  )
  // Without a reward for the member there is no sentence, even if conditions are set.
  if (!resultReward) return undefined

  const rewardConditions = getConditions(settings, { currency, isContinued }, t)
  if (!rewardConditions) return t('referral-you-will-get', { resultReward })
  return t('referral-you-will-get-with-condition', {
    resultReward,
    rewardConditions: isContinued
      ? t('referral-once-they', { rewardConditions, hostName })
      : t('referral-once-friend', { rewardConditions, hostName }),
  })
}

/** What both sides get, and for what. Nothing where the host runs no programme. */
export const getReferralTexts = (host: ReferralHost, t: TFunction) => {
  const settings = host.referralSettings
  // The empty object leaves both friendReward and explanation undefined for the caller.
  if (!settings?.isEnabled) return {}

  const friendReward = getRewardText(
    {
      money: settings.rewardAmountForReceivingInMoneyCredits,
      credits: settings.rewardAmountForReceivingInClassCredits,
      memberships: settings.rewardForReceivingMembership,
    },
    host.currency,
    t,
  )
  const friendSentence = friendReward
    ? t('referral-friend-will-get', { resultReward: friendReward })
    : undefined
  // The friend's sentence comes first, because the member's then refers back to it with "they". If
  // neither side gets anything, explanation is an empty string rather than undefined.
  const explanation = [friendSentence, getOwnSentence(host, settings, Boolean(friendSentence), t)]
    .filter(Boolean)
    .join(' ')
  return { friendReward, explanation }
}

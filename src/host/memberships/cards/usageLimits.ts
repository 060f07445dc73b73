/*
 * Words the two usage lines of a membership card, the main figure and its description. One export
 * reads a plan and tells what it allows; the other reads a purchase and tells what is left of a
 * pack or used of a subscription. Each switches on the type and hands subscriptions to a helper
 * that tries a combined limit, then both separate limits, then a single one. A type or
 * subscription without a limit reads "Unlimited".
 */
import { t } from 'i18next'

import { MembershipTypes } from '@/api/enumerations/wire'
import type { BoughtMembership, Membership } from '@/api/records/memberships'
import { formatCurrencyValue } from '@/components/formatting/formatCurrencyValue'
import { formatNumber } from '@/i18n/formatNumber'
import { roundNumber } from '@shared/numbers'

import { formatUsageLimitRenewalPeriod } from './formatUsageLimitRenewalPeriod'

type UsageTexts = { usages: string; usagesDescription?: string }

/**
 * Null becomes undefined, which leaves the lookup without a plural count, while 0 is kept as a
 * count.
 */
const getCreditWord = (count?: number | null) => t('credits', { count: count ?? undefined })

/**
 * For 3 used of 10 this gives "3/10".
 */
export const formatUse = (used: number, limit: number) => `${formatNumber(used)}/${formatNumber(limit)}`

/**
 * A refilling pack needs the second line for the refill note, so figure and word share the first:
 * "10 credits". Otherwise "10" and "credits" take a line each.
 */
const getPackageLimits = ({ autoRenew }: Membership, figure: string, credits: string): UsageTexts =>
  autoRenew
    ? {
        usages: `${figure} ${credits}`,
        usagesDescription: t('host.membershipCard.autoRefills', { defaultValue: 'Refills once all used up' }),
      }
    : { usages: figure, usagesDescription: credits }

const getSubscriptionLimits = (plan: Membership): UsageTexts => {
  const { combinedUsageLimitEnabled, combinedUsageLimit } = plan
  const { usageLimitForSessions, usageLimitForAppointments } = plan
  // The formatter gives null when the limit never starts anew; the empty string keeps that null
  // out of the sentences below.
  const usageLimitRenewalPeriod =
    formatUsageLimitRenewalPeriod({
      renewalEnabled: plan.usageLimitRenewalEnabled,
      duration: plan.usageLimitRenewalDuration,
      durationUnit: plan.usageLimitRenewalDurationUnit,
    }) ?? ''
  // Built anew for each limit, so that the word for credits takes its plural from that limit: 1
  // class and 5 appointments need different forms.
  const limitOf = (limit: number) => ({ credits: getCreditWord(limit), usageLimitRenewalPeriod })

  // The switch and a number above zero are both needed; a stored limit with the switch off is
  // passed over for the separate limits.
  if (combinedUsageLimitEnabled && combinedUsageLimit) {
    return {
      usages: formatNumber(combinedUsageLimit),
      usagesDescription: t(
        'class or appointment {{credits}} {{-usageLimitRenewalPeriod}}',
        limitOf(combinedUsageLimit),
      ),
    }
  }
  // Must come before the single-limit tests, or a plan with both would show just its classes. With
  // both, each line carries its own number.
  if (usageLimitForSessions && usageLimitForAppointments) {
    return {
      usages: t('{{usageLimitForSessions}} class {{credits}} {{-usageLimitRenewalPeriod}}', {
        usageLimitForSessions,
        ...limitOf(usageLimitForSessions),
      }),
      usagesDescription: t(
        '{{usageLimitForAppointments}} appointment {{credits}} {{-usageLimitRenewalPeriod}}',
        { usageLimitForAppointments, ...limitOf(usageLimitForAppointments) },
      ),
    }
  }
  if (usageLimitForSessions) {
    return {
      usages: formatNumber(usageLimitForSessions),
      usagesDescription: t('class {{credits}} {{-usageLimitRenewalPeriod}}', limitOf(usageLimitForSessions)),
    }
  }
  if (usageLimitForAppointments) {
    return {
      usages: formatNumber(usageLimitForAppointments),
      usagesDescription: t(
        'appointment {{credits}} {{-usageLimitRenewalPeriod}}',
        limitOf(usageLimitForAppointments),
      ),
    }
  }
  // Reached when no limit applies; a limit of 0 counts as none.
  return { usages: t('Unlimited') }
}

/** What a plan allows. */
export const getMembershipUsageLimits = (plan: Membership, currency?: string | null): UsageTexts => {
  switch (plan.type) {
    case MembershipTypes.PACKAGE_EVENTS:
      return getPackageLimits(
        plan,
        formatNumber(plan.numberOfEvents ?? 0),
        getCreditWord(plan.numberOfEvents),
      )
    case MembershipTypes.PACKAGE_MONEY: {
      // The amount serves twice, formatted as the figure and raw as the plural count of the word
      // beside it.
      const money = plan.money ?? 0
      return getPackageLimits(
        plan,
        formatCurrencyValue(money, currency),
        t('currency-package-money', { count: money }),
      )
    }
    case MembershipTypes.SUBSCRIPTION:
      return getSubscriptionLimits(plan)
    default:
      return { usages: t('Unlimited') }
  }
}

const getRemainingSubscriptionUsage = (bought: BoughtMembership): UsageTexts => {
  const { usageLimitForSessions, usageLimitForAppointments } = bought
  const usedSessions = bought.usedSessions ?? 0
  const usedAppointments = bought.usedAppointments ?? 0

  // A purchase with nothing used yet has its count read as 0, giving "0/10" for a limit of 10.
  if (bought.combinedUsageLimit) {
    return {
      usages: formatUse(bought.combinedUsage ?? 0, bought.combinedUsageLimit),
      usagesDescription: t('used'),
    }
  }
  // The plural follows the limit and not the number used, so 1 of 5 is worded with the form for 5.
  if (usageLimitForSessions && usageLimitForAppointments) {
    return {
      usages: t('{{usedSessions}}/{{usageLimitForSessions}} classes used', {
        usedSessions,
        usageLimitForSessions,
        count: usageLimitForSessions,
      }),
      usagesDescription: t('{{usedAppointments}}/{{usageLimitForAppointments}} appointments used', {
        usedAppointments,
        usageLimitForAppointments,
        count: usageLimitForAppointments,
      }),
    }
  }
  if (usageLimitForSessions) {
    return {
      usages: formatUse(usedSessions, usageLimitForSessions),
      usagesDescription: t('classes used', { count: usageLimitForSessions }),
    }
  }
  if (usageLimitForAppointments) {
    return {
      usages: formatUse(usedAppointments, usageLimitForAppointments),
      usagesDescription: t('appointments used', { count: usageLimitForAppointments }),
    }
  }
  return { usages: t('Unlimited') }
}

/** What is left of a bought membership. */
export const getMemberBoughtMembershipUsageLimits = (
  bought: BoughtMembership,
  currency?: string | null,
): UsageTexts => {
  switch (bought.type) {
    case MembershipTypes.PACKAGE_EVENTS: {
      // Rounded before both uses, so that the figure and the plural of "credits left" agree.
      const count = roundNumber(bought.classesLeft ?? 0)
      return { usages: formatNumber(count), usagesDescription: t('credits left', { count }) }
    }
    case MembershipTypes.PACKAGE_MONEY: {
      const moneyLeft = bought.moneyLeft ?? 0
      // Without a currency the money left appears as a plain rounded number.
      return {
        usages: currency ? formatCurrencyValue(moneyLeft, currency) : formatNumber(roundNumber(moneyLeft)),
        usagesDescription: t('credits left'),
      }
    }
    case MembershipTypes.SUBSCRIPTION:
      return getRemainingSubscriptionUsage(bought)
    default:
      return { usages: t('Unlimited') }
  }
}

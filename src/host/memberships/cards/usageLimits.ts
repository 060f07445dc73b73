import { t } from 'i18next'

import { MembershipTypes } from '@/api/enumerations/wire'
import type { BoughtMembership, Membership } from '@/api/records/memberships'
import { formatCurrencyValue } from '@/components/formatting/formatCurrencyValue'
import { roundNumber } from '@shared/numbers'

import { formatUsageLimitRenewalPeriod } from './formatUsageLimitRenewalPeriod'

type UsageTexts = { usages: string | number; usagesDescription?: string }

const getCreditWord = (count?: number | null) => t('credits', { count: count ?? undefined })

const getPackageLimits = ({ numberOfEvents, autoRenew }: Membership, figure: string | number): UsageTexts => {
  const credits = getCreditWord(numberOfEvents)
  return autoRenew
    ? {
        usages: `${figure} ${credits}`,
        usagesDescription: t('host.membershipCard.autoRefills', { defaultValue: 'Refills once all used up' }),
      }
    : { usages: figure, usagesDescription: credits }
}

const getSubscriptionLimits = (plan: Membership): UsageTexts => {
  const { combinedUsageLimitEnabled, combinedUsageLimit } = plan
  const { usageLimitForSessions, usageLimitForAppointments } = plan
  const usageLimitRenewalPeriod =
    formatUsageLimitRenewalPeriod({
      renewalEnabled: plan.usageLimitRenewalEnabled,
      duration: plan.usageLimitRenewalDuration,
      durationUnit: plan.usageLimitRenewalDurationUnit,
    }) ?? ''
  const limitOf = (limit: number) => ({ credits: getCreditWord(limit), usageLimitRenewalPeriod })

  if (combinedUsageLimitEnabled && combinedUsageLimit) {
    return {
      usages: String(combinedUsageLimit),
      usagesDescription: t(
        'class or appointment {{credits}} {{-usageLimitRenewalPeriod}}',
        limitOf(combinedUsageLimit),
      ),
    }
  }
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
      usages: usageLimitForSessions,
      usagesDescription: t('class {{credits}} {{-usageLimitRenewalPeriod}}', limitOf(usageLimitForSessions)),
    }
  }
  if (usageLimitForAppointments) {
    return {
      usages: usageLimitForAppointments,
      usagesDescription: t(
        'appointment {{credits}} {{-usageLimitRenewalPeriod}}',
        limitOf(usageLimitForAppointments),
      ),
    }
  }
  return { usages: t('Unlimited') }
}

/** What a plan allows. */
export const getMembershipUsageLimits = (plan: Membership, currency?: string | null): UsageTexts => {
  switch (plan.type) {
    case MembershipTypes.PACKAGE_EVENTS:
      return getPackageLimits(plan, plan.numberOfEvents ?? 0)
    case MembershipTypes.PACKAGE_MONEY:
      return getPackageLimits(plan, formatCurrencyValue(plan.money ?? 0, currency))
    case MembershipTypes.SUBSCRIPTION:
      return getSubscriptionLimits(plan)
    default:
      return { usages: t('Unlimited') }
  }
}

const getRemainingSubscriptionUsage = (bought: BoughtMembership): UsageTexts => {
  const { usedSessions, usageLimitForSessions, usedAppointments, usageLimitForAppointments } = bought

  if (bought.combinedUsageLimit) {
    return { usages: `${bought.combinedUsage}/${bought.combinedUsageLimit}`, usagesDescription: t('used') }
  }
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
      usages: `${usedSessions}/${usageLimitForSessions}`,
      usagesDescription: t('classes used', { count: usageLimitForSessions }),
    }
  }
  if (usageLimitForAppointments) {
    return {
      usages: `${usedAppointments}/${usageLimitForAppointments}`,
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
    case MembershipTypes.PACKAGE_EVENTS:
      return { usages: roundNumber(bought.classesLeft ?? 0), usagesDescription: t('credits left') }
    case MembershipTypes.PACKAGE_MONEY: {
      const moneyLeft = bought.moneyLeft ?? 0
      return {
        usages: currency ? formatCurrencyValue(moneyLeft, currency) : roundNumber(moneyLeft),
        usagesDescription: t('credits left'),
      }
    }
    case MembershipTypes.SUBSCRIPTION:
      return getRemainingSubscriptionUsage(bought)
    default:
      return { usages: t('Unlimited') }
  }
}

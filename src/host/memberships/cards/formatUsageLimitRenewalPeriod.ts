/*
 * Turns a renewal interval into a translated phrase: a single word for common intervals, a counted
 * phrase for the rest. Null means that there is no renewal to tell of, so callers need their own
 * fallback.
 */
import { t } from 'i18next'

import { MembershipDurationUnits } from '@/api/enumerations/wire'

export const PeriodVariant = {
  PER: 'per',
  EVERY: 'every',
} as const
export type PeriodVariant = (typeof PeriodVariant)[keyof typeof PeriodVariant]

type RenewalPeriod = {
  renewalEnabled?: boolean | null
  duration?: number | null
  durationUnit?: MembershipDurationUnits | null
  periodVariant?: PeriodVariant
}

/** How often a usage limit starts anew: "monthly", "per 10 days". */
export const formatUsageLimitRenewalPeriod = ({
  renewalEnabled,
  duration,
  durationUnit,
  periodVariant = PeriodVariant.PER,
}: RenewalPeriod) => {
  // A duration of 0 counts as none and gives null too.
  if (!renewalEnabled || !duration || !durationUnit) return null
  // The variant changes just the counted phrases: 10 days is "every 10 days" or "per 10 days",
  // while 7 days is "weekly" under both.
  const isEvery = periodVariant === PeriodVariant.EVERY
  const count = { count: duration }

  // Units are not converted into each other: 30 days stays "per 30 days", and 12 months stays "per
  // 12 months" rather than "yearly".
  switch (durationUnit) {
    case MembershipDurationUnits.DAYS:
      if (duration === 1) return t('daily')
      if (duration === 7) return t('weekly')
      if (duration === 14) return t('fortnightly')
      return isEvery ? t('every {{count}} days', count) : t('per {{count}} days', count)
    case MembershipDurationUnits.MONTHS:
      if (duration === 1) return t('monthly')
      // The translations know it by this spelling.
      if (duration === 3) return t('quaterly')
      if (duration === 6) return t('semi-annually')
      return isEvery ? t('every {{count}} months', count) : t('per {{count}} months', count)
    case MembershipDurationUnits.YEARS:
      if (duration === 1) return t('yearly')
      return isEvery ? t('every {{count}} years', count) : t('per {{count}} years', count)
  }
}

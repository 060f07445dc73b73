/*
 * Supplies the two texts that tell how long a membership lasts: a label such as "Renews" and the
 * date or period beside it. The label is chosen from the plan's type, its dates and its renewal,
 * and a cancelled renewal on the purchase can change it. The period is worked out from the plan
 * unless a purchase brings its own end date, which wins for every type.
 */
import dayjs from 'dayjs'
import { t } from 'i18next'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import { MembershipSubscriptionType, MembershipTypes } from '@/api/enumerations/wire'
import type { BoughtMembership, Membership } from '@/api/records/memberships'

const SUBSCRIPTIONS: MembershipTypes[] = [
  MembershipTypes.SUBSCRIPTION,
  MembershipTypes.ON_DEMAND_SUBSCRIPTION,
]
const PACKAGES: MembershipTypes[] = [MembershipTypes.PACKAGE_EVENTS, MembershipTypes.PACKAGE_MONEY]

const isSubscription = ({ type }: Membership) => SUBSCRIPTIONS.includes(type)
const isPackage = ({ type }: Membership) => PACKAGES.includes(type)
const hasFixedDates = (plan: Membership) => plan.subscriptionType === MembershipSubscriptionType.SPECIFIC

const formatDate = (date: string) => dayjs(date).format(DATE_FORMAT)

/** What the date beside it means: "Renews", "Expires". */
export const getEndsText = (plan: Membership, bought?: Pick<BoughtMembership, 'renewalCancelled'> | null) => {
  if (isSubscription(plan)) {
    // Fixed dates are tested before `autoRenew`, so such a plan reads "Active" even if it also
    // renews.
    if (hasFixedDates(plan)) return t('Active')
    // A cancelled renewal falls through to the next line and reads "Expires" when the plan has a
    // duration.
    if (plan.autoRenew && !bought?.renewalCancelled) return t('Renews')
    return plan.duration ? t('Expires') : ''
  }
  return isPackage(plan) && plan.duration ? t('Expires') : ''
}

const getDurationText = ({ duration, durationUnit }: Membership, isRepeated: boolean) => {
  if (!duration || !durationUnit) return ''
  // The unit is itself a translation key, and `count` picks its plural.
  const period = { duration, durationUnit: t(durationUnit, { count: duration }), count: duration }
  return isRepeated
    ? t('every {{duration}} {{durationUnit}}', period)
    : t('after {{duration}} {{durationUnit}}', period)
}

/** When a membership ends or renews; of a plan on sale, after how long. */
export const getEndsDateText = (plan: Membership, bought?: Pick<BoughtMembership, 'endDate'> | null) => {
  if (bought?.endDate) return formatDate(bought.endDate)
  if (isPackage(plan)) return getDurationText(plan, false)
  if (!isSubscription(plan)) return ''

  const { autoRenew, autoRenewOnDayInMonth, startDate, endDate } = plan
  if (hasFixedDates(plan)) {
    // A missing date is dropped before joining, so a lone start date shows without a dash.
    return [startDate, endDate].flatMap(date => (date ? [formatDate(date)] : [])).join(' - ')
  }
  // With no day of the month set, a duration of 10 days gives "every 10 days" if the plan renews
  // and "after 10 days" if not.
  return autoRenew && autoRenewOnDayInMonth
    ? t('on the {{autoRenewOnDayInMonth}} of every month', { autoRenewOnDayInMonth })
    : getDurationText(plan, autoRenew)
}

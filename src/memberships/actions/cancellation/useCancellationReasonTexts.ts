/*
 * Turns categories and reasons into translated texts. Categories use a fixed table of keys, while
 * reason keys are derived from the code, so a new reason needs a translation under its camel-cased
 * name.
 */
import { useTranslation } from 'react-i18next'

import type { MemberBoughtMembershipsCancelRenewalDtoReasonType } from '@/api/enumerations/generated'

import { isOtherReason, type MembershipCancellationReasonCategory } from './cancellationReasons'

const REASON = 'host.boughtMembership.cancellation.reason'

/**
 * The last entry lies under the reasons, not the categories, and is the same text that each
 * catch-all reason gets.
 */
const categoryKeys: Record<MembershipCancellationReasonCategory, string> = {
  cost: `${REASON}Category.cost`,
  not_used: `${REASON}Category.notUsed`,
  too_busy: `${REASON}Category.tooBusy`,
  'different-place': `${REASON}Category.anotherPlace`,
  'subscription-issues': `${REASON}Category.subscriptionIssues`,
  'life-change': `${REASON}Category.lifeChange`,
  other: `${REASON}.other`,
}

/**
 * Only hyphens are handled: 'no-progress' becomes 'noProgress', while an underscore would stay.
 */
const toCamelCase = (code: string) => code.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase())

export const useCancellationReasonTexts = () => {
  const { t } = useTranslation()

  return {
    getCancellationReasonCategoryText: (category: MembershipCancellationReasonCategory) =>
      t(categoryKeys[category]),
    getCancellationReasonText: (reason: MemberBoughtMembershipsCancelRenewalDtoReasonType) =>
      t(`${REASON}.${isOtherReason(reason) ? 'other' : toCamelCase(reason)}`),
  }
}

/*
 * Turns a bought membership into display rows of value, label and icon. Its type decides which
 * counts are read: packages show what is left, subscriptions what is used. Where that gives no
 * row, a single unlimited entry stands in, and a row for guest passes may follow in either case.
 * BoughtMembershipUsageLimitsSection draws the rows in this order.
 */
import { useTranslation } from 'react-i18next'

import { MembershipTypes } from '@/api/enumerations/wire'
import type { BoughtMembership } from '@/api/records/memberships'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { formatUse } from '@/host/memberships/cards/usageLimits'
import { roundNumber } from '@shared/numbers'
import type { IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'

type UsageLimitEntry = {
  /** Stands alone for the absence of any limit. */
  isUnlimited?: boolean
  value?: string
  label?: string
  icon?: IconName
}

/** What the member has used of a membership, or has left of it. */
export const useUsageLimitEntries = ({
  boughtMembership,
}: {
  boughtMembership: BoughtMembership
}): UsageLimitEntry[] => {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()

  // Gives a list of one or none, so that callers can spread it. A limit of null or 0 gives no row;
  // an unknown use under a limit of 10 counts as 0 of 10.
  const countCredits = (
    used: number | null | undefined,
    limit: number | null,
    label: string,
  ): UsageLimitEntry[] =>
    limit
      ? [
          {
            value: formatUse(used ?? 0, limit),
            label,
            icon: PlavernIcon.EventCreditsOutline_20,
          },
        ]
      : []

  const getEntriesOfType = (): UsageLimitEntry[] => {
    const { classesLeft, totalClasses, moneyLeft, combinedUsage, combinedUsageLimit } = boughtMembership

    switch (boughtMembership.type) {
      case MembershipTypes.PACKAGE_EVENTS:
        // A package has a row even when its counts are null, so it never falls back to unlimited.
        return [
          {
            value: formatUse(roundNumber(classesLeft ?? 0), roundNumber(totalClasses ?? 0)),
            label: t('class / appointment credits'),
            icon: PlavernIcon.EventCreditsOutline_20,
          },
        ]
      case MembershipTypes.PACKAGE_MONEY:
        return [
          {
            value: formatHostCurrencyValue(moneyLeft ?? 0),
            label: t('currency-package-money', { count: moneyLeft ?? 0 }),
            icon: PlavernIcon.MoneyCreditsOutline_20,
          },
        ]
      case MembershipTypes.SUBSCRIPTION:
        // A combined limit replaces the separate ones: with it set, limits for sessions and
        // appointments are not listed.
        if (combinedUsageLimit) {
          return countCredits(combinedUsage, combinedUsageLimit, t('class / appointment credits'))
        }
        // Either may be absent. With 8 sessions and no appointment limit there is one row; with
        // neither, the list is empty and becomes unlimited below.
        return [
          ...countCredits(
            boughtMembership.usedSessions,
            boughtMembership.usageLimitForSessions,
            t('class credits'),
          ),
          ...countCredits(
            boughtMembership.usedAppointments,
            boughtMembership.usageLimitForAppointments,
            t('appointment credits'),
          ),
        ]
      default:
        return []
    }
  }

  const entries = getEntriesOfType()
  const { isGuestPassEnabled, guestUsageLimit, usedGuestPasses } = boughtMembership
  // The guest row is added after the fallback, so a membership can read as unlimited and still
  // list guest credits.
  return [
    ...(entries.length > 0 ? entries : [{ isUnlimited: true }]),
    ...(isGuestPassEnabled && guestUsageLimit
      ? [
          {
            value: formatUse(usedGuestPasses ?? 0, guestUsageLimit),
            label: t('guest credits'),
            icon: PlavernIcon.GuestOutline_20,
          },
        ]
      : []),
  ]
}

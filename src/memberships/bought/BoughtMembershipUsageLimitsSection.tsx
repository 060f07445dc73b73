/*
 * Renders one table row per usage entry of a bought membership and, where it applies, a closing
 * row that tells when the limits renew. The rows come from useUsageLimitEntries, and the text of
 * the closing row from useRenewalNote. That note is dropped when no entry carries a limit.
 * Pressing the closing row opens a sheet with the longer wording of the same note.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { BoughtMembership } from '@/api/records/memberships'
import {
  formatUsageLimitRenewalPeriod,
  PeriodVariant,
} from '@/host/memberships/cards/formatUsageLimitRenewalPeriod'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { ClosingNote } from './ClosingNote'
import { useUsageLimitEntries } from './useUsageLimitEntries'

/** What is used of the membership's limits, and when they begin anew. */
export function BoughtMembershipUsageLimitsSection({
  boughtMembership,
}: {
  boughtMembership: BoughtMembership
}) {
  const { t } = useTranslation()
  const entries = useUsageLimitEntries({ boughtMembership })
  // Called whatever the entries say, because a hook may not sit behind a condition. Whether its
  // result is shown is decided afterwards.
  const note = useRenewalNote(boughtMembership)
  // Where nothing is limited, nothing begins anew.
  const renewalNote = entries.some(({ isUnlimited }) => !isUnlimited) ? note : undefined

  // The last entry gives up its bottom edge when a note follows, since ClosingNote closes the
  // table itself.
  return (
    <VStack>
      {entries.map(({ isUnlimited, value, label, icon }, index) => (
        <TableViewItem
          key={label ?? 'unlimited'}
          isTop={index === 0}
          isBottom={index === entries.length - 1 && !renewalNote}
          backgroundColor={COLORS.gray[100]}
          leftElement={icon && <Icon name={icon} />}
          text={isUnlimited ? t('Unlimited') : value}
          rightElement={
            label && (
              <Text variant="footnote" color={COLORS.gray[700]} textAlign="right">
                {label}
              </Text>
            )
          }
        />
      ))}
      {renewalNote && (
        <ClosingNote
          text={renewalNote.short}
          rightElement={<Icon name={PlavernIcon.InfoOutline_20} size="md" color={COLORS.gray[600]} />}
          onPress={() =>
            showSheet(Sheets.DESCRIPTION, {
              payload: { name: t('Membership usage limits'), description: renewalNote.full },
            })
          }
        />
      )}
    </VStack>
  )
}

/**
 * Returns undefined unless the membership renews, a period can be named and both limit dates are
 * known.
 */
const useRenewalNote = (boughtMembership: BoughtMembership) => {
  const { t } = useTranslation()
  const { membership: plan, renewalCancelled, usageLimitStartDate, usageLimitEndDate } = boughtMembership

  // The renewal period of the usage limits goes first. Only when the formatter gives null or
  // undefined for it does the plan's own billing period stand in.
  const renewalPeriod =
    formatUsageLimitRenewalPeriod({
      renewalEnabled: plan.usageLimitRenewalEnabled,
      duration: plan.usageLimitRenewalDuration,
      durationUnit: plan.usageLimitRenewalDurationUnit,
      periodVariant: PeriodVariant.EVERY,
    }) ??
    formatUsageLimitRenewalPeriod({
      renewalEnabled: plan.autoRenew,
      duration: plan.duration,
      durationUnit: plan.durationUnit,
      periodVariant: PeriodVariant.EVERY,
    })
  // A found period isn't enough: a subscription whose renewal was cancelled gets no note, even if
  // its usage limits have a period of their own.
  const renews = plan.type === MembershipTypes.SUBSCRIPTION && plan.autoRenew && !renewalCancelled
  if (!renews || !renewalPeriod || !usageLimitStartDate || !usageLimitEndDate) return undefined

  const startDate = dayjs(usageLimitStartDate).format(DATE_TIME_FORMAT)
  const endDate = dayjs(usageLimitEndDate).format(DATE_TIME_FORMAT)
  // The row has space for the end date only; the sheet adds the start date and the period.
  return {
    short: t('Limits renew on {{endDate}}.', { endDate }),
    full: t(
      'Current usage takes place between {{startDate}} and {{endDate}}.\n\nAfter {{endDate}}, the limits will renew. Limits renew {{renewalPeriod}}.',
      { startDate, endDate, renewalPeriod },
    ),
  }
}

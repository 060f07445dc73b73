/*
 * Sums up the terms of a bought membership in a single table cell: price, start, and what comes at
 * the end. The record and the current time decide which lines appear. A membership that renews
 * shows its next renewal and, if one is scheduled, the plan it moves to; any other shows when it
 * expires. This is also where a transfer becomes visible after it was confirmed, through
 * `scheduledRenewMembershipId`.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import type { BoughtMembership } from '@/api/records/memberships'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import { MembershipStatus } from '@/components/memberships/membershipStatus'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { getBoughtMembershipStatus } from '@/host/memberships/cards/boughtMembershipStatus'
import { formatUsageLimitRenewalPeriod } from '@/host/memberships/cards/formatUsageLimitRenewalPeriod'
import { Icon, type IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { FetchedBasicMembershipCard } from '../plan/FetchedBasicMembershipCard'
import { getMembershipPricePerPeriodText } from '../plan/getMembershipPricePerPeriodText'
import { getWillBeAutoRenewed } from './renewal'

/** What a membership costs, since when it runs, and what happens at its end. */
export function BoughtMembershipMainInfoSection({
  boughtMembership,
}: {
  boughtMembership: BoughtMembership
}) {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const now = useNowByMinute()
  // Computed even for a membership that renews, where it goes unused, because a hook can't be
  // called within the condition below.
  const expiryText = useExpiryText(boughtMembership.endDate, now)
  const { membership: plan, startDate, endDate, scheduledRenewMembershipId } = boughtMembership

  const isStarted = getBoughtMembershipStatus(boughtMembership, now) !== MembershipStatus.NOT_STARTED
  // Used for the price's period as well as for the choice between renewal and expiry, so the two
  // lines can't contradict each other.
  const willRenew = getWillBeAutoRenewed(boughtMembership)
  // Takes the price scheduled on the record, not the one on the plan. The line is left out when no
  // text results.
  const price = getMembershipPricePerPeriodText({
    priceText: formatHostCurrencyValue(boughtMembership.scheduledRenewPrice),
    periodText: formatUsageLimitRenewalPeriod({ ...plan, renewalEnabled: willRenew }),
  })
  // A scheduled id equal to the current plan is an ordinary renewal, not a transfer. For plan 12,
  // a scheduled 12 or null gives undefined, and 15 gives 15.
  const nextPlanId =
    scheduledRenewMembershipId && scheduledRenewMembershipId !== plan.id
      ? scheduledRenewMembershipId
      : undefined

  // Renewal needs an end date as well as `willRenew`; without a date the expiry text takes over
  // and says that there is none.
  return (
    <TableViewItem
      isTop
      isBottom
      backgroundColor={COLORS.gray[100]}
      leftElement={
        <VStack flex={1} gap={SPACES[8]}>
          {!!price && <InfoItem text={price} />}
          {!isStarted && (
            <InfoItem
              text={t('Active from: {{startDate}}', { startDate: dayjs(startDate).format(DATE_TIME_FORMAT) })}
            />
          )}
          {endDate && willRenew ? (
            <>
              <InfoItem
                iconName={PlavernIcon.SubscriptionOutline_20}
                text={t('Next renewal: {{renewalDate}}', {
                  renewalDate: dayjs(endDate).format(DATE_TIME_FORMAT),
                })}
              />
              {nextPlanId !== undefined && <ScheduledTransfer membershipId={nextPlanId} />}
            </>
          ) : (
            <InfoItem text={expiryText} />
          )}
        </VStack>
      }
    />
  )
}

/**
 * Rendered below the renewal date, which is also the date on which this plan takes over.
 */
function ScheduledTransfer({ membershipId }: { membershipId: number }) {
  const { t } = useTranslation()
  return (
    <>
      <InfoItem
        iconName={PlavernIcon.ArrowStartOutline_20}
        text={t('host.boughtMembership.transferScheduled.text')}
      />
      <Box paddingV={SPACES[8]}>
        <FetchedBasicMembershipCard membershipId={membershipId} />
      </Box>
    </>
  )
}

/**
 * The box may shrink, so a long text wraps beside the icon instead of pushing out of the row.
 */
function InfoItem({ text, iconName }: { text: string; iconName?: IconName }) {
  return (
    <HStack gap={SPACES[8]} alignItems="center">
      {iconName && <Icon name={iconName} size="sm" />}
      <Box flexShrink={1}>
        <Text variant="footnote" color={COLORS.gray[700]}>
          {text}
        </Text>
      </Box>
    </HStack>
  )
}

/**
 * Up to this many whole days are counted down; beyond it the date itself is shown.
 */
const MOST_COUNTED_DAYS = 31

/** When a membership ends that doesn't renew: the last days are counted. */
const useExpiryText = (endDate: string | null, now: number) => {
  const { t } = useTranslation()
  if (!endDate) return t('No expiration')

  // Whole days, with the rest cut off: an end 36 hours away gives 1, and one 31 days and 5 hours
  // away gives 31, which is still counted. From 32 full days on the date is shown.
  const count = dayjs(endDate).diff(now, 'day')
  // The check against now is needed because a past end gives a negative count, which is below the
  // limit too: an end five days ago gives -5, and the date is shown instead.
  return dayjs(endDate).isAfter(now) && count <= MOST_COUNTED_DAYS
    ? t('Expires in {{count}} days', { count })
    : t('Expires on: {{endDate}}', { endDate: dayjs(endDate).format(DATE_TIME_FORMAT) })
}

/*
 * Lists the host's plans that a subscription can move to, as cards whose button carries the price.
 * The pages come from `useHostMembershipsForTransfer`, which asks for eight plans at a time, and
 * `PagedList` gets both the query and the flattened items. Pressing a button hands the plan's id
 * to the parent; nothing is changed or navigated to from here.
 */
import { useTranslation } from 'react-i18next'

import type { Membership } from '@/api/records/memberships'
import { PagedList } from '@/components/lists/PagedList'
import { MembershipCard } from '@/components/memberships/MembershipCard'
import { useHost } from '@/host/context/useHost'
import { formatUsageLimitRenewalPeriod } from '@/host/memberships/cards/formatUsageLimitRenewalPeriod'
import {
  getMembershipPriceFormated,
  mapMembershipToMembershipCardProps,
} from '@/host/memberships/cards/mapMembershipToMembershipCardProps'
import { MembershipCardSkeleton } from '@ui/cards/MembershipCardSkeleton'

import { getMembershipPricePerPeriodText } from '../../plan/getMembershipPricePerPeriodText'
import { useSubscriptionText } from '../useSubscriptionText'
import { useHostMembershipsForTransfer } from './useHostMembershipsForTransfer'

interface MembershipTransferListProps {
  /** Stays in the list, where it can't be chosen. */
  currentMembershipId: number
  /**
   * Gets the id of the pressed plan, which is never the current one, since that card's button is
   * disabled.
   */
  onSelectMembership: (membershipId: number) => void
}

export function MembershipTransferList({
  currentMembershipId,
  onSelectMembership,
}: MembershipTransferListProps) {
  const { t } = useTranslation()
  const { host } = useHost()
  const { membershipType } = useSubscriptionText()
  // Called without options, unlike in `useCanTransferMembership`, though both use the same filter.
  const plans = useHostMembershipsForTransfer()

  // Spreading the plan first lets `renewalEnabled: true` win over the plan's own value, so the
  // period is worded as for a renewing plan. When no price text comes back, the button says that
  // the plan is free.
  const getPriceText = (plan: Membership) =>
    getMembershipPricePerPeriodText({
      priceText: getMembershipPriceFormated(plan, host?.currency),
      periodText: formatUsageLimitRenewalPeriod({ ...plan, renewalEnabled: true }),
    }) ?? t('host.memberships.transfer.freeMembership.text')

  return (
    <PagedList
      query={plans}
      items={plans.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: membership }) => (
        <MembershipCard
          {...mapMembershipToMembershipCardProps({ membership, currency: host?.currency })}
          withShadow
          buttonText={getPriceText(membership)}
          buttonDisabled={membership.id === currentMembershipId}
          buttonOnPress={() => onSelectMembership(membership.id)}
        />
      )}
      itemSpacing={16}
      loadingSkeleton={<MembershipCardSkeleton withButton />}
      emptyComponentText={t('host.memberships.transfer.noAvailableError', { membershipType })}
      noInitialSpace
      extraBottomSpace={16}
    />
  )
}

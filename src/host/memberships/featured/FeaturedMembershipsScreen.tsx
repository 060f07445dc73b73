/*
 * Lists a host's memberships as cards in a modal, each with one action to open it and one to buy
 * it. The caller owns the paged query, so the same screen serves whichever source it is given; the
 * pages are flattened into one list here.
 */
import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'

import type { PagedResponse } from '@/api/core/paging'
import type { Membership } from '@/api/records/memberships'
import { MembershipCard } from '@/components/memberships/MembershipCard'
import { ModalListScreen } from '@/components/modals/ModalListScreen'
import { useHost } from '@/host/context/useHost'
import { mapMembershipToMembershipCardProps } from '@/host/memberships/cards/mapMembershipToMembershipCardProps'
import { MembershipCardSkeleton } from '@ui/cards/MembershipCardSkeleton'

interface FeaturedMembershipsScreenProps {
  query: UseInfiniteQueryResult<InfiniteData<PagedResponse<Membership>>>
  onOpen: (membershipId: number) => void
  onBuy: (membershipId: number) => void
}

/** All of the host's memberships that could pay for what the member looks at. */
export function FeaturedMembershipsScreen({ query, onOpen, onBuy }: FeaturedMembershipsScreenProps) {
  const { t } = useTranslation()
  const { host } = useHost()

  // The host's own title is used unless it is empty, hence `||`. Items stay undefined until the
  // first page arrives. The cards get neither accounts nor a member id, so they show no status of
  // an own purchase and no holders.
  return (
    <ModalListScreen
      title={host?.customization?.checkoutEventPacksText || t('Available memberships')}
      query={query}
      items={query.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: membership }) => (
        <MembershipCard
          {...mapMembershipToMembershipCardProps({ membership, currency: host?.currency })}
          cardOnPress={() => onOpen(membership.id)}
          buttonOnPress={() => onBuy(membership.id)}
        />
      )}
      itemSpacing={16}
      loadingSkeleton={<MembershipCardSkeleton withButton />}
    />
  )
}

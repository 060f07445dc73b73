/*
 * Combines the host's setting, the member's record and the host's plans into one answer that
 * decides whether the transfer button appears.
 */
import { BoughtMembershipSubscriptionSeriesStatus } from '@/api/enumerations/wire'
import { useHost } from '@/host/context/useHost'

import { useBoughtMembership } from '../../bought/useBoughtMembership'
import { useHostMembershipsForTransfer } from './useHostMembershipsForTransfer'

/** Whether the member may move this membership to another plan of the host. */
export const useCanTransferMembership = ({ boughtMembershipId }: { boughtMembershipId: number }) => {
  const { host } = useHost()
  const { data: bought, isLoading: isLoadingRecord } = useBoughtMembership({ boughtMembershipId })
  const plans = useHostMembershipsForTransfer({ hasNoFace: true })

  // The first page is enough, as no more than one plan can be the current one. With current plan
  // 5, a page of [5] gives false and [5, 7] gives true. Before the record arrives every id
  // differs, but `isOpenToTransfer` is then falsy.
  const hasOtherPlan = plans.data?.pages[0]?.payload.some(({ id }) => id !== bought?.membership.id)
  const isOpenToTransfer =
    host?.membershipSettings?.enableMembershipTransferByMember &&
    bought &&
    !bought.isShared &&
    bought.subscriptionSeriesStatus === BoughtMembershipSubscriptionSeriesStatus.ACTIVE

  return {
    canTransferMembership: Boolean(isOpenToTransfer && hasOtherPlan),
    isLoadingTransferMembership: isLoadingRecord || plans.isLoading,
  }
}

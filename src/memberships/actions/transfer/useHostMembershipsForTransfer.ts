import { MembershipTypes } from '@/api/enumerations/wire'
import { useHostMemberships } from '@/host/memberships/useMembershipPages'

const FILTER = { types: [MembershipTypes.SUBSCRIPTION], pageSize: 8, autoRenewOnly: true }

/** The plans that a subscription can be moved to. */
export const useHostMembershipsForTransfer = (options?: { hasNoFace: boolean }) =>
  useHostMemberships(FILTER, options)

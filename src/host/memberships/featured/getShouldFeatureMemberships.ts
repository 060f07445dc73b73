import { MembershipTypes } from '@/api/enumerations/wire'
import type { CompatibleBoughtMembership } from '@/api/records/payments'

type PayingMembership = Pick<CompatibleBoughtMembership, 'type' | 'incompatibility' | 'allowOverbooking'>

/** Whether the member has nothing better than credit to pay with, so that a membership is worth offering. */
export const getShouldFeatureMemberships = (memberships: readonly PayingMembership[]) =>
  memberships.every(
    ({ type, incompatibility, allowOverbooking }) =>
      type === MembershipTypes.PACKAGE_MONEY || (!!incompatibility && !allowOverbooking),
  )

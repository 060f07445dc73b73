import { PaymentType } from '@/api/enumerations/entities'
import type { QueryKeyFilter } from '@/api/queries/queryKey'
import {
  QUERY_HOST_MEMBERS_HOME_LOCATIONS,
  QUERY_MEMBER_BOUGHT_MEMBERSHIP,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS,
  QUERY_MEMBER_HOST_CARDS,
} from '@/api/queries/queryKeys'

import { getBoughtMembershipIds } from './buyerFields'
import type { PurchaseInput } from './purchase'

/** What any payment can change: the saved card, the home location, and the credits it was paid with. */
export const getStaleAfterPayment = (
  input: PurchaseInput,
  compatibleMemberships: QueryKeyFilter[] = [],
): QueryKeyFilter[] => {
  const hostId = input.host.id
  const keys: QueryKeyFilter[] = [[QUERY_MEMBER_HOST_CARDS, hostId]]
  if (input.cart.homeLocation) keys.push([QUERY_HOST_MEMBERS_HOME_LOCATIONS, { hostId }])
  if (input.cart.paymentType === PaymentType.MEMBERSHIP) {
    keys.push(...compatibleMemberships, QUERY_MEMBER_BOUGHT_MEMBERSHIPS)
    getBoughtMembershipIds(input).forEach(id => keys.push([QUERY_MEMBER_BOUGHT_MEMBERSHIP, id]))
  }
  return keys
}

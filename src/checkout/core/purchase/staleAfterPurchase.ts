import { PaymentType } from '@/api/enumerations/entities'
import type { QueryKeyFilter } from '@/api/queries/queryKey'
import {
  QUERIES_OF_BOUGHT_MEMBERSHIPS,
  QUERY_HOST_MEMBERS_HOME_LOCATIONS,
  QUERY_MEMBER_HOST_CARDS,
} from '@/api/queries/queryKeys'

import type { PurchaseInput } from './purchase'

/** What any payment can change: the saved card, the home location, and the credits it was paid with. */
export const getStaleAfterPayment = ({ cart, host }: PurchaseInput): QueryKeyFilter[] => {
  const keys: QueryKeyFilter[] = [[QUERY_MEMBER_HOST_CARDS, host.id]]
  if (cart.homeLocation) keys.push([QUERY_HOST_MEMBERS_HOME_LOCATIONS, { hostId: host.id }])
  if (cart.paymentType === PaymentType.MEMBERSHIP) keys.push(...QUERIES_OF_BOUGHT_MEMBERSHIPS)
  return keys
}

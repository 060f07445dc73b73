import type { EntityType } from '@/api/enumerations/entities'

import type { AutoBookEntity } from './cart/cartTypes'

/** What a checkout is opened with. */
export type HostCheckoutParams = {
  entityType: EntityType
  /** Without one for appointments and gift cards: the member makes them. */
  id?: number
  /** The online half of a hybrid class. */
  hybridOnlineSessionId?: number
  /** Booked right after the purchase of a membership. */
  autoBookSessionId?: number
  autoBookEntity?: AutoBookEntity
  /** The account to buy for. */
  defaultMemberId?: number
  giftCardValue?: number
  spotfillerAttemptId?: number
}

import type { EntityType } from '@/api/enumerations/entities'

import type { AutoBookEntity } from './cart/cartTypes'

/** What a checkout can be told when it opens, whatever it sells. */
export type CheckoutStart = {
  entityType: EntityType
  id?: number
  /** The online half of a hybrid class. */
  hybridOnlineSessionId?: number
  spotfillerAttemptId?: number
  /** Booked right after the purchase of a membership. */
  autoBookSessionId?: number
  autoBookEntity?: AutoBookEntity
  /** The account to buy for. */
  defaultMemberId?: number
  giftCardValue?: number
}

type Start<Type extends EntityType, Details extends keyof CheckoutStart = never> = {
  entityType: Type
} & Pick<CheckoutStart, Details>

type Existing = { id: number }

/** What a checkout is opened with. Appointments and gift cards have no id: the member makes them. */
export type HostCheckoutParams =
  | (Existing & Start<typeof EntityType.SESSION, 'hybridOnlineSessionId' | 'spotfillerAttemptId'>)
  | Start<typeof EntityType.APPOINTMENT>
  | (Existing &
      Start<typeof EntityType.MEMBERSHIP, 'autoBookSessionId' | 'autoBookEntity' | 'defaultMemberId'>)
  | (Existing & Start<typeof EntityType.ONDEMAND_VIDEO>)
  | (Existing & Start<typeof EntityType.ONDEMAND_COURSE>)
  | (Existing & Start<typeof EntityType.PRODUCT>)
  | Start<typeof EntityType.GIFT_CARD, 'giftCardValue'>

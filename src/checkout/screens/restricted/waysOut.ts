import { EntityType, RestrictionType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'

type Restricted = {
  restriction: RestrictionType
  entity: CheckoutEntity
  hostId: number
  hasFeaturedMemberships: boolean
  isWaitlistJoin: boolean
}

/** What a member can do who may not book or buy it. */
export type WayOut = 'featured-memberships' | 'other-memberships' | 'other-sessions' | { webPath: string }

const getWebPath = (entity: CheckoutEntity, hostId: number) => {
  switch (entity.type) {
    case EntityType.MEMBERSHIP:
      return `/m/${entity.data.id}`
    case EntityType.SESSION:
      return `/s/${entity.data.id}`
    case EntityType.PRODUCT:
      return `/g/${entity.data.id}`
    case EntityType.GIFT_CARD:
      return `/gcc/${hostId}`
    default:
      return undefined
  }
}

export const getWayOut = ({
  restriction,
  entity,
  hostId,
  hasFeaturedMemberships,
  isWaitlistJoin,
}: Restricted): WayOut | undefined => {
  if (restriction === RestrictionType.CARD_REQUIRED_BUT_NOT_AVAILABLE) return undefined
  if (restriction === RestrictionType.NO_AVAILABLE_PAYMENT_METHOD) {
    const webPath = getWebPath(entity, hostId)
    return webPath ? { webPath } : undefined
  }
  if (
    restriction === RestrictionType.REQUIRED_MEMBERSHIP_RESTRICTION &&
    hasFeaturedMemberships &&
    !isWaitlistJoin
  ) {
    return 'featured-memberships'
  }
  if (entity.type === EntityType.SESSION) return 'other-sessions'
  return entity.type === EntityType.MEMBERSHIP ? 'other-memberships' : undefined
}

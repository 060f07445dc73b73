/*
 * Decides what to offer a member whom a restriction stops. Payment restrictions are settled first,
 * by a web path or nothing; after them come featured memberships, and last a fallback by the
 * entity's type.
 */
import { EntityType, RestrictionType } from '@/api/enumerations/entities'
import type { ByKind, CheckoutEntity } from '@/checkout/core/cart/cartTypes'

type Restricted = {
  restriction: RestrictionType
  entity: CheckoutEntity
  hostId: number
  hasFeaturedMemberships: boolean
  isWaitlistJoin: boolean
}

/** What a member can do who may not book or buy it. */
export type WayOut = 'featured-memberships' | 'other-memberships' | 'other-sessions' | { webPath: string }

/** The host's web page that sells it; not all has one. */
const webPaths: ByKind<[hostId: number], string | undefined> = {
  [EntityType.SESSION]: ({ id }) => `/s/${id}`,
  [EntityType.APPOINTMENT]: () => undefined,
  [EntityType.MEMBERSHIP]: ({ id }) => `/m/${id}`,
  [EntityType.ONDEMAND_VIDEO]: () => undefined,
  [EntityType.ONDEMAND_COURSE]: () => undefined,
  [EntityType.PRODUCT]: ({ id }) => `/g/${id}`,
  // One page per host, so the path takes hostId and ignores the card's data.
  [EntityType.GIFT_CARD]: (_, hostId) => `/gcc/${hostId}`,
}

const getWebPath = <Type extends EntityType>({ type, data }: CheckoutEntity<Type>, hostId: number) =>
  webPaths[type](data, hostId)

export const getWayOut = ({
  restriction,
  entity,
  hostId,
  hasFeaturedMemberships,
  isWaitlistJoin,
}: Restricted): WayOut | undefined => {
  // Both payment checks return early. Otherwise a session would fall through to 'other-sessions'.
  if (restriction === RestrictionType.CARD_REQUIRED_BUT_NOT_AVAILABLE) return undefined
  if (restriction === RestrictionType.NO_AVAILABLE_PAYMENT_METHOD) {
    const webPath = getWebPath(entity, hostId)
    return webPath ? { webPath } : undefined
  }
  // A waitlist join skips this offer, so a session ends at 'other-sessions' even when featured
  // memberships exist.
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

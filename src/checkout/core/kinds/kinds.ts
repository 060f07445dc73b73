/*
 * Gathers the kinds in one table by entity type and looks up there how to describe an entity. The
 * mapped type demands an entry for each type, made for the record that belongs to it.
 */
import { EntityType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'

import { appointment } from './appointment'
import type { EntityDescription, Kind } from './kind'
import { membership } from './membership'
import { course, video } from './onDemand'
import { session } from './session'
import { giftCard, product } from './shop'

/** Everything that the checkout sells. */
export const kinds: { [Type in EntityType]: Kind<Type> } = {
  [EntityType.SESSION]: session,
  [EntityType.APPOINTMENT]: appointment,
  [EntityType.MEMBERSHIP]: membership,
  [EntityType.ONDEMAND_VIDEO]: video,
  [EntityType.ONDEMAND_COURSE]: course,
  [EntityType.PRODUCT]: product,
  [EntityType.GIFT_CARD]: giftCard,
}

/**
 * A missing entity gives undefined. The type parameter keeps the kind and its record matched for
 * the compiler.
 */
export const describeEntity = <Type extends EntityType>(
  entity?: CheckoutEntity<Type>,
): EntityDescription | undefined => entity && kinds[entity.type].describe(entity.data)

import { EntityType } from '@/api/enumerations/entities'
import type { ByKind, CheckoutEntity } from '@/checkout/core/cart/cartTypes'

import { getAppointmentPurchase } from './appointmentPurchase'
import { getCoursePurchase, getVideoPurchase } from './contentPurchases'
import { getMembershipPurchase } from './membershipPurchase'
import type { Purchase, PurchaseInput } from './purchase'
import { getSessionPurchase } from './sessionPurchase'
import { getGiftCardPurchase, getProductPurchase } from './shopPurchases'

const purchases: ByKind<[input: PurchaseInput], Purchase> = {
  [EntityType.SESSION]: getSessionPurchase,
  [EntityType.APPOINTMENT]: getAppointmentPurchase,
  [EntityType.MEMBERSHIP]: getMembershipPurchase,
  [EntityType.ONDEMAND_VIDEO]: getVideoPurchase,
  [EntityType.ONDEMAND_COURSE]: getCoursePurchase,
  [EntityType.PRODUCT]: getProductPurchase,
  [EntityType.GIFT_CARD]: (_, input) => getGiftCardPurchase(input),
}

/** How a thing is bought. */
export const getPurchase = <Type extends EntityType>(
  { type, data }: CheckoutEntity<Type>,
  input: PurchaseInput,
): Purchase => purchases[type](data, input)

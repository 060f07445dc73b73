import { EntityType } from '@/api/enumerations/entities'

import { getAppointmentPurchase } from './appointmentPurchase'
import { getCoursePurchase, getVideoPurchase } from './contentPurchases'
import { getMembershipPurchase } from './membershipPurchase'
import type { Purchase, PurchaseInput } from './purchase'
import { getSessionPurchase } from './sessionPurchase'
import { getGiftCardPurchase, getProductPurchase } from './shopPurchases'

/** How the thing in the cart is bought. */
export const getPurchase = (input: PurchaseInput): Purchase | undefined => {
  const { entity } = input.cart
  switch (entity?.type) {
    case EntityType.SESSION:
      return getSessionPurchase(entity.data, input)
    case EntityType.APPOINTMENT:
      return getAppointmentPurchase(entity.data, input)
    case EntityType.MEMBERSHIP:
      return getMembershipPurchase(entity.data, input)
    case EntityType.ONDEMAND_VIDEO:
      return getVideoPurchase(entity.data, input)
    case EntityType.ONDEMAND_COURSE:
      return getCoursePurchase(entity.data, input)
    case EntityType.PRODUCT:
      return getProductPurchase(entity.data, input)
    case EntityType.GIFT_CARD:
      return getGiftCardPurchase(input)
    default:
      return undefined
  }
}

import type { Fetcher } from '@/api/core/request'
import { EntityType } from '@/api/enumerations/entities'
import type { ByKind, CheckoutEntity } from '@/checkout/core/cart/cartTypes'

import { getAppointmentDetails, getAppointmentPurchase } from './appointmentPurchase'
import type { ConfirmationParams } from './confirmationParams'
import { getCoursePurchase, getVideoPurchase } from './contentPurchases'
import { getMembershipPurchase } from './membershipPurchase'
import type { Bought, Purchase, PurchaseInput } from './purchase'
import { getSessionPurchase } from './sessionPurchase'
import { getGiftCardDetails, getGiftCardPurchase, getProductPurchase } from './shopPurchases'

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

type GetDetails = (bought: Bought, hostId: number) => Fetcher<ConfirmationParams>

const details: Partial<Record<EntityType, GetDetails>> = {
  [EntityType.APPOINTMENT]: getAppointmentDetails,
  [EntityType.GIFT_CARD]: getGiftCardDetails,
}

/** What only the bought thing itself tells the confirmation, such as a gift card's code. */
export const getBoughtDetails = (type: EntityType, ...args: Parameters<GetDetails>) =>
  details[type]?.(...args) ?? (async () => ({}))

/*
 * Picks the builder for whatever is in the checkout and, after payment, finds the details the
 * confirmation still needs. Both steps are lookups by entity type, so a new kind needs an entry in
 * the first table and may go without one in the second.
 */
import type { Fetcher } from '@/api/core/request'
import { EntityType } from '@/api/enumerations/entities'
import { getAppointmentReservation } from '@/api/operations/appointments'
import { getGiftCard } from '@/api/operations/giftCards'
import type { ByKind, CheckoutEntity } from '@/checkout/core/cart/cartTypes'

import { getAppointmentPurchase, toAppointmentDetails } from './appointmentPurchase'
import type { ConfirmationParams } from './confirmationParams'
import { getCoursePurchase, getVideoPurchase } from './contentPurchases'
import { getMembershipPurchase } from './membershipPurchase'
import type { Bought, Purchase, PurchaseInput } from './purchase'
import { getSessionPurchase } from './sessionPurchase'
import { getGiftCardPurchase, getProductPurchase, toGiftCardDetails } from './shopPurchases'

/**
 * ByKind ties each type to a builder that takes the data of that type.
 */
const purchases: ByKind<[input: PurchaseInput], Purchase> = {
  [EntityType.SESSION]: getSessionPurchase,
  [EntityType.APPOINTMENT]: getAppointmentPurchase,
  [EntityType.MEMBERSHIP]: getMembershipPurchase,
  [EntityType.ONDEMAND_VIDEO]: getVideoPurchase,
  [EntityType.ONDEMAND_COURSE]: getCoursePurchase,
  [EntityType.PRODUCT]: getProductPurchase,
  // The entity data is dropped because the gift card builder works from the input alone.
  [EntityType.GIFT_CARD]: (_, input) => getGiftCardPurchase(input),
}

/** How a thing is bought. */
export const getPurchase = <Type extends EntityType>(
  { type, data }: CheckoutEntity<Type>,
  input: PurchaseInput,
): Purchase => purchases[type](data, input)

/**
 * The record is unknown on purpose: each toDetails has to check its shape itself.
 */
type Details = {
  read: (id: number, hostId: number) => Fetcher<unknown>
  toDetails: (record: unknown) => ConfirmationParams
}

/**
 * Kinds left out here give the confirmation no extra details and cause no request.
 */
const details: Partial<Record<EntityType, Details>> = {
  [EntityType.APPOINTMENT]: { read: getAppointmentReservation, toDetails: toAppointmentDetails },
  [EntityType.GIFT_CARD]: {
    read: (giftCardId, hostId) => getGiftCard({ hostId, giftCardId }),
    toDetails: toGiftCardDetails,
  },
}

/** What only the bought thing itself tells the confirmation, such as a gift card's code. */
export const getBoughtDetails =
  (type: EntityType, { record, id }: Bought, hostId: number): Fetcher<ConfirmationParams> =>
  async context => {
    // A record that came with the purchase is used as it is, which saves a request. Otherwise it
    // is read by id, and with neither, toDetails receives undefined. A failing read rejects the
    // whole fetcher.
    const kind = details[type]
    if (!kind) return {}
    return kind.toDetails(record ?? (id === undefined ? undefined : await kind.read(id, hostId)(context)))
  }

/*
 * Builds a string key from type, service and time for an appointment, and from the type and one
 * value otherwise.
 */
import { EntityType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { CheckoutStart } from '@/checkout/core/checkoutParams'

/** Names what is bought, however often its checkout is opened. */
export const getThingId = (
  { entityType, id, giftCardValue }: Pick<CheckoutStart, 'entityType' | 'id' | 'giftCardValue'>,
  entity?: CheckoutEntity,
): string => {
  // Without an id the value takes its place, so gift cards of 50 and 80 get different keys.
  if (entity?.type !== EntityType.APPOINTMENT) return `${entityType}/${id ?? giftCardValue}`
  const { selectedService, selectedTime } = entity.data
  return `${entityType}/${selectedService.id}/${selectedTime.value}`
}

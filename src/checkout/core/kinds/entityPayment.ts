import { EntityType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'

/** The session is only paid by tuition, so only by a card that can be charged again. */
export const isTuitionExclusiveEntity = (entity?: CheckoutEntity) =>
  entity?.type === EntityType.SESSION && entity.data.isTuitionExclusive

/** Nothing is paid at booking, but the host wants a card in case the member doesn't come. */
export const isFreeAppointmentWithRequiredCard = (entity?: CheckoutEntity) =>
  entity?.type === EntityType.APPOINTMENT &&
  Boolean(entity.data.selectedService.isCardOnFileRequired) &&
  !entity.data.selectedService.isPaymentRequiredOnMemberBooking

/** All but appointments that are paid at the host. */
export const isPaidAtBooking = (entity?: CheckoutEntity) =>
  entity?.type !== EntityType.APPOINTMENT ||
  Boolean(entity.data.selectedService.isPaymentRequiredOnMemberBooking)

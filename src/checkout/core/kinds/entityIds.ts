/*
 * Translates what is bought into three forms: the server's query parameters, the item for the tax
 * calculation and a string key. The first needs only the type and the choices made so far, so it
 * can be used before a record has arrived. The second reads the entity, and the key does so only
 * for an appointment, falling back on type and id otherwise.
 */
import { EntityType } from '@/api/enumerations/entities'
import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import type { PricedItem } from '@/api/records/vat'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { EntityIdVariable } from '@/api/records/payments'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { HostCheckoutParams } from '@/checkout/core/checkoutParams'

type EntityIdsInput = {
  entityType: EntityType
  /** With which the checkout was opened. */
  id?: number
  variantId?: number
  appointment?: AppointmentSelection
  /** The place that the server has picked for "any location". */
  randomVenueId?: number
}

/** What is bought, by the names of the server's query parameters. No record is needed for it. */
export const getEntityIdVariable = ({
  entityType,
  id,
  variantId,
  appointment,
  randomVenueId,
}: EntityIdsInput): EntityIdVariable => {
  // There is no default, so under strict checks the compiler reports an entity type that isn't
  // handled.
  switch (entityType) {
    case EntityType.SESSION:
      return { sessionId: id }
    case EntityType.APPOINTMENT: {
      // The placeholder for any location gives way to the server's pick, say 12; until there is
      // one, the placeholder itself is returned. A venue that the member chose stays as it is,
      // even if randomVenueId is set.
      const venueId = appointment?.selectedVenue?.id
      return {
        appointmentServiceId: appointment?.selectedService.id,
        appointmentVenueId:
          venueId === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID ? (randomVenueId ?? venueId) : venueId,
        appointmentReservationId: appointment?.selectedExistingReservation?.id,
      }
    }
    case EntityType.MEMBERSHIP:
      return { membershipId: id }
    case EntityType.ONDEMAND_VIDEO:
      return { videoId: id }
    case EntityType.ONDEMAND_COURSE:
      return { courseId: id }
    case EntityType.PRODUCT:
      return { productId: id, variantId }
    case EntityType.GIFT_CARD:
      return {}
  }
}

/** The same for the calculation of taxes. */
export const getPricedItem = (entity?: CheckoutEntity): PricedItem | undefined => {
  // A product goes by its own id, whatever variant was chosen. Without an entity the result is
  // undefined.
  switch (entity?.type) {
    case EntityType.SESSION:
      return { sessionId: entity.data.id }
    case EntityType.APPOINTMENT:
      return { appointmentServiceId: entity.data.selectedService.id }
    case EntityType.MEMBERSHIP:
      return { membershipId: entity.data.id }
    case EntityType.ONDEMAND_VIDEO:
      return { videoId: entity.data.id }
    case EntityType.ONDEMAND_COURSE:
      return { courseId: entity.data.id }
    case EntityType.PRODUCT:
      return { productId: entity.data.id }
    case EntityType.GIFT_CARD:
      return { isGiftCard: true }
    default:
      return undefined
  }
}

/** Names what is bought, however often its checkout is opened. */
export const getThingId = (
  { entityType, id }: Pick<HostCheckoutParams, 'entityType' | 'id'>,
  entity?: CheckoutEntity,
): string => {
  // An appointment is told apart by service and time, so two times of one service get two keys.
  if (entity?.type !== EntityType.APPOINTMENT) return `${entityType}/${id}`
  const { selectedService, selectedTime } = entity.data
  return `${entityType}/${selectedService.id}/${selectedTime.value}`
}

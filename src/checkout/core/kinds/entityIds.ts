import { EntityType } from '@/api/enumerations/entities'
import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import type { ProductVariant } from '@/api/records/products'
import type { PricedItem } from '@/api/records/vat'
import type { CheckoutEntity, EntityIdVariable } from '@/checkout/core/cart/cartTypes'

type EntityIdsInput = {
  entity?: CheckoutEntity
  /** The place that the server has picked for "any location". */
  randomlySelectedAppointmentVenueId?: number
  productVariant?: ProductVariant
}

/** What is bought, by the names of the server's query parameters. */
export const getEntityIdVariable = ({
  entity,
  randomlySelectedAppointmentVenueId,
  productVariant,
}: EntityIdsInput): EntityIdVariable => {
  switch (entity?.type) {
    case EntityType.SESSION:
      return { sessionId: entity.data.id }
    case EntityType.APPOINTMENT: {
      const { selectedService, selectedVenue, selectedExistingReservation } = entity.data
      const isAnyVenue = selectedVenue?.id === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID
      return {
        appointmentServiceId: selectedService.id,
        appointmentVenueId: (isAnyVenue && randomlySelectedAppointmentVenueId) || selectedVenue?.id,
        appointmentReservationId: selectedExistingReservation?.id,
      }
    }
    case EntityType.MEMBERSHIP:
      return { membershipId: entity.data.id }
    case EntityType.ONDEMAND_VIDEO:
      return { videoId: entity.data.id }
    case EntityType.ONDEMAND_COURSE:
      return { courseId: entity.data.id }
    case EntityType.PRODUCT:
      return { productId: entity.data.id, variantId: productVariant?.id }
    default:
      return {}
  }
}

/** The same for the calculation of taxes. */
export const getPricedItem = (entity?: CheckoutEntity): PricedItem | undefined => {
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

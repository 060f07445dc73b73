import { EntityType } from '@/api/enumerations/entities'
import type { CheckoutContextValue } from '@/checkout/core/checkoutValue'

/** Something could not be read without which the page would wait for ever, or stay without its button. */
export const isPageStuck = ({
  cart,
  isEntityFailed,
  isAppointmentVenueFailed,
  membershipData,
  accessRestrictions,
  priceInfo,
}: CheckoutContextValue) =>
  isEntityFailed ||
  isAppointmentVenueFailed ||
  membershipData.isMembershipFetchingFailed ||
  accessRestrictions.isRestrictionFailed ||
  // Only an appointment's price is asked for.
  (cart.entity?.type === EntityType.APPOINTMENT && !priceInfo.isPriceKnown && !priceInfo.isPriceFetching)

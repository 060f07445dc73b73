import type { CheckoutState } from '@/checkout/core/checkoutValue'
import { isFreeAppointmentWithRequiredCard } from '@/checkout/core/kinds/entityPayment'

type Checkout = Pick<CheckoutState, 'cart' | 'derivedData' | 'tuitionState'>

/** Nothing, or not all, is paid now: by tuition, after a trial, or when the member stays away. */
export const isCardChargedLater = ({ cart, derivedData, tuitionState }: Checkout) =>
  derivedData.isMembershipFreeTrial ||
  isFreeAppointmentWithRequiredCard(cart.entity) ||
  (tuitionState.isTuitionActive && !tuitionState.hasDueNowRegistrationFee && !derivedData.isFreeBooking)

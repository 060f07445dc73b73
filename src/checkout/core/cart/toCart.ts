/*
 * Turns the member's choices into the cart that the purchase takes. The way to pay is settled
 * first, since the method and its type hang on it: an appointment unpaid at booking overrides what
 * was chosen, and a phone wallet replaces the chosen method. The choices stay unchanged, so a
 * method left out here returns once the payment account fits again.
 */
import { EntityType, PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import type { HostStripeAccount } from '@/api/records/hosts'

import type { AutoBookEntity, CheckoutCart, CheckoutEntity, CheckoutMemberAccount } from './cartTypes'
import type { CheckoutChoices } from './checkoutChoices'

/** An appointment that costs nothing at booking is paid at the host. */
export const getPaymentType = ({ paymentType }: CheckoutChoices, entity?: CheckoutEntity) =>
  entity?.type === EntityType.APPOINTMENT && !entity.data.selectedService.isPaymentRequiredOnMemberBooking
    ? PaymentType.PAY_LATER
    : paymentType

type CartInput = {
  choices: CheckoutChoices
  entity?: CheckoutEntity
  memberAccount?: CheckoutMemberAccount
  autoBookEntity?: AutoBookEntity
  isAutoBookingSelected: boolean
  randomlySelectedAppointmentVenueId?: number
  hostStripeAccount?: HostStripeAccount
  phoneSystem: 'ios' | 'android'
}

/** The choices as the purchase takes them. */
export const toCart = ({ choices, phoneSystem, ...rest }: CartInput): CheckoutCart => {
  const { entity, hostStripeAccount } = rest
  const paymentType = getPaymentType(choices, entity)
  const isPlatformPay = paymentType === PaymentType.APPLE_OR_GOOGLE_PAY
  const platformPay =
    phoneSystem === 'ios'
      ? { type: PaymentMethodTypes.CARD, isApplePay: true as const }
      : { type: PaymentMethodTypes.CARD, isGooglePay: true as const }
  // A card is known to one of the host's payment accounts alone.
  const isForOtherAccount =
    choices.paymentMethod !== undefined && choices.paymentAccountId !== hostStripeAccount?.id

  // A method chosen for another account is dropped, not replaced: chosen under account 5 while
  // account 7 is given, paymentMethod becomes undefined and paymentMethodType stays. If neither
  // side has an account, both ids are undefined and the method is kept.
  return {
    ...rest,
    paymentType,
    paymentMethodType: isPlatformPay ? PaymentMethodTypes.CARD : choices.paymentMethodType,
    paymentMethod: isPlatformPay ? platformPay : isForOtherAccount ? undefined : choices.paymentMethod,
    userSelectedDynamicPrice: choices.userSelectedDynamicPrice,
    attendanceOption: choices.attendanceOption,
    customQuestionAnswers: choices.customQuestionAnswers,
    homeLocation: choices.homeLocation,
    giftCard: choices.giftCard,
    appointmentServiceAddons: choices.appointmentServiceAddons,
  }
}

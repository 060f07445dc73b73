import type { PaymentType, PaymentMethodTypes } from '@/api/enumerations/entities'
import { AttendanceOptions } from '@/api/enumerations/entities'
import type { MembershipTypes } from '@/api/enumerations/wire'
import type { RecurringAppointmentBookingSettings } from '@/api/records/appointmentBookings'
import type { AppointmentServiceAddon } from '@/api/records/appointments'
import type { HostLocation } from '@/api/records/hosts'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import type { ProductVariant } from '@/api/records/products'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'
import type { DocumentType, SpotLabelPair } from '@/checkout/core/checkoutValue'
import type { DiscountCodeInfo } from '@/checkout/core/price/priceTypes'
import { EMPTY_SIGNATURE, type Signature } from '@/host/signature/signature'

import type { CheckoutGiftCard, CheckoutPaymentMethod } from './cartTypes'

export type Address = { address?: string; city?: string; zipcode?: string; country?: string }

/** All that the member chooses and enters in one checkout. What the pages show follows from it. */
export type CheckoutChoices = {
  /** Without one the first account that can book. */
  accountId?: number
  attendanceOption?: AttendanceOptions
  homeLocation?: HostLocation

  paymentType?: PaymentType
  paymentMethodType?: PaymentMethodTypes
  paymentMethod?: CheckoutPaymentMethod
  /** The host's payment account for which the method was chosen. */
  paymentAccountId?: number
  membershipType?: MembershipTypes
  boughtMemberships?: CompatibleBoughtMembership[]

  userSelectedDynamicPrice?: number
  isPaymentPlanApplied: boolean
  isDepositPayment: boolean
  isTuitionOn: boolean
  isOfferOn: boolean
  discountCode?: DiscountCodeInfo

  sessionTierId?: number
  guests: AdditionalTicket[]
  isMemberComing: boolean
  spots: ReadonlyMap<string, SpotLabelPair>
  isSeriesOn: boolean
  isAppointmentSeriesOn: boolean
  appointmentSeries?: RecurringAppointmentBookingSettings
  appointmentServiceAddons?: AppointmentServiceAddon[]
  /** Without a choice, on as soon as there is something to book. */
  isAutoBookingSelected?: boolean

  productVariant?: ProductVariant
  productLocation?: HostLocation | null
  giftCard?: CheckoutGiftCard

  customQuestionAnswers?: Record<string, string>
  signature: Signature
  /** What was on the page that was signed. */
  signedDocuments: readonly DocumentType[]
  shippingAddress: Address
  billingAddress: Address
}

type FirstChoicesInput = {
  hybridOnlineSessionId?: number
  giftCardValue?: number
  defaultMemberId?: number
  appointment?: AppointmentSelection
}

export const getFirstChoices = ({
  hybridOnlineSessionId,
  giftCardValue,
  defaultMemberId,
  appointment,
}: FirstChoicesInput): CheckoutChoices => {
  const service = appointment?.selectedService
  return {
    accountId: defaultMemberId,
    attendanceOption: hybridOnlineSessionId ? AttendanceOptions.IN_PERSON : undefined,
    isPaymentPlanApplied: false,
    isDepositPayment: Boolean(service?.isPaymentRequiredOnMemberBooking && service.isDepositPaymentRequired),
    isTuitionOn: false,
    isOfferOn: true,
    guests: appointment?.defaultAdditionalTickets ?? [],
    isMemberComing: true,
    spots: new Map(),
    isSeriesOn: false,
    isAppointmentSeriesOn: false,
    appointmentServiceAddons: appointment?.defaultServiceAddons,
    giftCard:
      giftCardValue === undefined ? undefined : { value: giftCardValue, shouldSendEmailToRecipient: false },
    signature: EMPTY_SIGNATURE,
    signedDocuments: [],
    shippingAddress: {},
    billingAddress: {},
  }
}

type Change = (choices: CheckoutChoices) => CheckoutChoices

// Each choice takes those with it that were made for another one.

export const choosePaymentMethodType =
  (paymentMethodType?: PaymentMethodTypes): Change =>
  choices => ({ ...choices, paymentMethodType, paymentMethod: undefined })

export const choosePaymentType =
  (paymentType?: PaymentType): Change =>
  choices => ({
    ...choosePaymentMethodType()(choices),
    paymentType,
    membershipType: undefined,
    boughtMemberships: undefined,
  })

export const chooseMembershipType =
  (membershipType?: MembershipTypes): Change =>
  choices => ({ ...choices, membershipType, boughtMemberships: undefined })

export const chooseAccount =
  (accountId?: number): Change =>
  choices => ({ ...choosePaymentType()(choices), accountId, homeLocation: undefined })

export const chooseDeposit =
  (isDepositPayment: boolean): Change =>
  choices => ({ ...(isDepositPayment ? choosePaymentType()(choices) : choices), isDepositPayment })

export const chooseGiftCard =
  (values: Partial<CheckoutGiftCard>): Change =>
  choices => ({
    ...choices,
    giftCard: { shouldSendEmailToRecipient: false, ...choices.giftCard, ...values },
  })

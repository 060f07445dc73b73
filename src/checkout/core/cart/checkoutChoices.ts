import { AttendanceOptions, type PaymentMethodTypes, type PaymentType } from '@/api/enumerations/entities'
import type { MembershipTypes } from '@/api/enumerations/wire'
import type { RecurringAppointmentBookingSettings } from '@/api/records/appointmentBookings'
import type { AppointmentServiceAddon } from '@/api/records/appointments'
import type { HostLocation } from '@/api/records/hosts'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import type { ProductVariant } from '@/api/records/products'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'
import type { DocumentType } from '@/checkout/core/documents/waivers'
import type { DiscountCodeInfo } from '@/checkout/core/price/priceTypes'
import { EMPTY_SIGNATURE, type Signature } from '@/host/signature/signature'

import type { Address } from './address'
import type { CheckoutGiftCard, CheckoutPaymentMethod, SpotLabelPair } from './cartTypes'

/** How something is paid, as a page has shown it. */
export type ShownPayment = {
  /** None where nothing was to be paid. */
  paymentType?: PaymentType
  membershipType?: MembershipTypes
  /** What the member had chosen then that decides about the ways to pay. None once this one has gone by itself. */
  basis?: string
}

/** All that the member chooses and enters in one checkout. What the pages show follows from it. */
export type CheckoutChoices = {
  /** Of somebody who can't book this, the first account that can takes the place. */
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
  /** For which price and packs credits were chosen. */
  creditsBasis?: string
  /** Whoever goes on with it agrees to it: nothing else takes its place unless the member changes something. */
  shownPayment?: ShownPayment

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
  accountId?: number
  hybridOnlineSessionId?: number
  giftCardValue?: number
  appointment?: AppointmentSelection
}

export const getFirstChoices = ({
  accountId,
  hybridOnlineSessionId,
  giftCardValue,
  appointment,
}: FirstChoicesInput): CheckoutChoices => {
  const service = appointment?.selectedService
  return {
    accountId,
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

/** With another place, price or company other ways to pay are offered: the first is taken for the member again. */
export const getPaymentBasis = (choices: CheckoutChoices) =>
  JSON.stringify([
    choices.attendanceOption,
    choices.homeLocation?.id,
    choices.sessionTierId,
    choices.isDepositPayment,
    choices.isPaymentPlanApplied,
    choices.isOfferOn,
    choices.discountCode?.discount.usedCode,
    choices.guests.length,
    choices.appointmentServiceAddons?.map(({ id }) => id),
    choices.productVariant?.id,
    choices.giftCard?.value,
  ])

export type Change = (choices: CheckoutChoices) => CheckoutChoices
export type ChangeChoices = (change: Change | Partial<CheckoutChoices>) => void

// Each choice takes those with it that were made for another one.

export const choosePaymentMethodType =
  (paymentMethodType?: PaymentMethodTypes): Change =>
  choices => ({ ...choices, paymentMethodType, paymentMethod: undefined })

export const choosePaymentType =
  (paymentType?: PaymentType): Change =>
  choices => ({
    ...choosePaymentMethodType()(chooseMembershipType()(choices)),
    paymentType,
  })

/** Guests can come alone only on the passes of the one subscription. */
export const chooseMembershipType =
  (membershipType?: MembershipTypes): Change =>
  choices => ({
    ...choices,
    membershipType,
    boughtMemberships: undefined,
    isMemberComing: true,
    shownPayment: undefined,
  })

export const chooseAccount =
  (accountId?: number): Change =>
  choices => ({ ...choosePaymentType()(choices), accountId, homeLocation: undefined })

/** The other half of a hybrid class has tiers of its own. */
export const chooseAttendance =
  (attendanceOption: AttendanceOptions): Change =>
  choices => ({ ...choices, attendanceOption, sessionTierId: undefined })

export const chooseDeposit =
  (isDepositPayment: boolean): Change =>
  choices => ({ ...(isDepositPayment ? choosePaymentType()(choices) : choices), isDepositPayment })

/** A price is parted by the host's plan or by a tuition, never by both. */
export const choosePaymentPlan =
  (isPaymentPlanApplied: boolean): Change =>
  choices => ({ ...choices, isPaymentPlanApplied, isTuitionOn: choices.isTuitionOn && !isPaymentPlanApplied })

export const chooseTuition =
  (isTuitionOn: boolean): Change =>
  choices => ({ ...choices, isTuitionOn, isPaymentPlanApplied: choices.isPaymentPlanApplied && !isTuitionOn })

export const chooseGiftCard =
  (values: Partial<CheckoutGiftCard>): Change =>
  choices => ({
    ...choices,
    giftCard: { shouldSendEmailToRecipient: false, ...choices.giftCard, ...values },
  })

import type {
  AttendanceOptions,
  EntityType,
  PaymentMethodTypes,
  PaymentType,
} from '@/api/enumerations/entities'
import type { AppointmentAutoBookType } from '@/api/enumerations/payments'
import type {
  AppointmentAvailableTime,
  AppointmentService,
  AppointmentServiceAddon,
  AppointmentStaff,
  AppointmentVenue,
} from '@/api/records/appointments'
import type { MemberAccount } from '@/api/records/children'
import type { HostLocation, HostStripeAccount } from '@/api/records/hosts'
import type { Membership } from '@/api/records/memberships'
import type { CollectionVideo, Course } from '@/api/records/ondemand'
import type { Product } from '@/api/records/products'
import type { FullSession, RoomLabelNode, RoomSpotNode, WithTimezoneDates } from '@/api/records/sessions'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'

export type CheckoutSession = WithTimezoneDates<FullSession>

/** By kind. */
export type CheckoutRecords = {
  [EntityType.SESSION]: CheckoutSession
  [EntityType.APPOINTMENT]: AppointmentSelection
  [EntityType.MEMBERSHIP]: Membership
  [EntityType.ONDEMAND_VIDEO]: CollectionVideo
  [EntityType.ONDEMAND_COURSE]: Course
  [EntityType.PRODUCT]: Product
  [EntityType.GIFT_CARD]: Record<string, never>
}

/** What the checkout sells, with its record. */
export type CheckoutEntity<Type extends EntityType = EntityType> = {
  [Kind in Type]: { type: Kind; data: CheckoutRecords[Kind] }
}[Type]

/** One function for each kind, of its record. */
export type ByKind<Args extends unknown[], Result> = {
  [Kind in EntityType]: (record: CheckoutRecords[Kind], ...args: Args) => Result
}

type AutoBookPrice = { attemptedPriceInCurrency?: number; appliedPriceRuleIds?: number[] }

/** The session's own card, and the price at which it was offered. */
export type AutoBookSessionData = Pick<
  CheckoutSession,
  | 'id'
  | 'sessionName'
  | 'topImage1'
  | 'topImage2'
  | 'hostName'
  | 'semester'
  | 'hostImage'
  | 'type'
  | 'loadDate'
  | 'durationMinutes'
  | 'startsAt'
  | 'startsAtInTimezoneDate'
  | 'endsAt'
  | 'endsAtInTimezoneDate'
  | 'inPerson'
  | 'location'
  | 'isRestrictedByAge'
  | 'minEligibleAge'
  | 'maxEligibleAge'
> &
  AutoBookPrice & { userSelectedDynamicPriceInCurrency?: number; isWaitlistJoin: boolean }

export type AutoBookAppointmentData = AutoBookPrice & {
  type: AppointmentAutoBookType
  appointmentBoardId: number
  appointmentService: AppointmentService
  appointmentStaff?: AppointmentStaff
  appointmentAdditionalStaff?: AppointmentStaff
  appointmentVenue?: AppointmentVenue
  selectedTime: AppointmentAvailableTime
  appointmentReservationId?: number
  appointmentAddons?: AppointmentServiceAddon[]
}

/** What a membership books in the same purchase. */
export type AutoBookEntity =
  | { type: typeof EntityType.SESSION; data: AutoBookSessionData }
  | { type: typeof EntityType.APPOINTMENT; data: AutoBookAppointmentData }

type BecsFormData = { accountNumber: string; bsbNumber: string; email: string; name: string }

export type CardPaymentMethod = {
  type: typeof PaymentMethodTypes.CARD
  /** The payment service's name for the card. */
  id: string
  cardData?: { last4: string; expiresAt?: string }
}

/** The means of payment as the member chose it. Only `toSentPaymentMethod` decides what of it is sent. */
export type CheckoutPaymentMethod =
  | CardPaymentMethod
  | { type: typeof PaymentMethodTypes.CARD; isApplePay: true }
  | { type: typeof PaymentMethodTypes.CARD; isGooglePay: true }
  | { type: typeof PaymentMethodTypes.BECS; formData: BecsFormData }
  | { type: typeof PaymentMethodTypes.ACH_DIRECT_DEBIT; id: string }

export type CheckoutMemberAccount = MemberAccount & {
  /** The account is booked already: it can only bring guests. */
  supportGuestBookingOnly: boolean
}

export type CheckoutGiftCard = {
  value?: number
  recipientFirstName?: string
  recipientLastName?: string
  recipientEmail?: string
  customMessage?: string
  /** None delivers the card at once. */
  scheduleAt?: Date
  shouldSendEmailToRecipient: boolean
}

export type SpotLabelPair = [spot: RoomSpotNode, label: RoomLabelNode]

/** What is bought, for whom and how it is paid: as the member chose, or what counts where they haven't. */
export type CheckoutCart = {
  entity?: CheckoutEntity
  memberAccount?: CheckoutMemberAccount
  paymentType?: PaymentType
  paymentMethodType?: PaymentMethodTypes
  paymentMethod?: CheckoutPaymentMethod
  userSelectedDynamicPrice?: number
  attendanceOption?: AttendanceOptions
  autoBookEntity?: AutoBookEntity
  isAutoBookingSelected: boolean
  /** By the question's id, written as text. */
  customQuestionAnswers?: Record<string, string>
  homeLocation?: HostLocation
  randomlySelectedAppointmentVenueId?: number
  hostStripeAccount?: HostStripeAccount
  giftCard?: CheckoutGiftCard
  appointmentServiceAddons?: AppointmentServiceAddon[]
}

import type { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { AppointmentGroupEndModes } from '@/api/enumerations/wire'

import type { CustomQuestionAnswer } from './customQuestion'
import type { BillingAddress, CustomerFieldAnswers, PurchaseRequest, SentPaymentMethod } from './payments'

/** How a series of appointments goes on and ends. */
export type RecurringAppointmentBookingSettings = { intervalInDays: number } & (
  | { mode: typeof AppointmentGroupEndModes.WITH_DATE; endsAt: string }
  // The server spells the field this way.
  | { mode: typeof AppointmentGroupEndModes.AFTER_MAX_OCURRENCES; maxOcurrences: number }
)

type MainAttendee = {
  isGuest: false
  isPaying: true
  /** Always the signed-in member's, also when a child attends. */
  memberId: number
  buyForMemberId?: number
  appointmentAddonIds: number[]
  customerFields: CustomerFieldAnswers
}

type OtherAttendee = {
  /** Books on a guest pass of the member's subscription. */
  isGuest: boolean
  isPaying: false
  firstName: string
  lastName: string
  email: string
  appointmentAddonIds: number[]
}

/** The member's own entry comes first, and is left out when only guests attend. */
export type AppointmentAttendee = MainAttendee | OtherAttendee

/**
 * What the booking calls send: a common part, the appointment that is booked, joined or waited for, and
 * the way to pay.
 */
export type AppointmentBookingRequest<Appointment, Payment = unknown> = PurchaseRequest & {
  customQuestionAnswers?: CustomQuestionAnswer[]
  appointmentAddonIds: number[]
  attendees: AppointmentAttendee[]
} & Appointment &
  Payment

type AppointmentSlot = {
  appointmentBoardId: number
  appointmentServiceId: number
  additionalAppointmentStaffId?: number
  /** The chosen time's `value`. */
  startsAt: string
}

export type NewAppointment = AppointmentSlot & {
  appointmentVenueId?: number
  appointmentStaffId?: number
  recurringBooking?: RecurringAppointmentBookingSettings
}

export type JoinedAppointment = { appointmentReservationId: number }

/** The waitlist wants null for what was not chosen. */
export type AwaitedAppointment = AppointmentSlot & {
  appointmentVenueId: number | null
  appointmentStaffId: number | null
}

export type AppointmentCard = Extract<SentPaymentMethod, { type: typeof PaymentMethodTypes.CARD }>

/** For services that take no payment at booking; some want a card on file all the same. */
export type AppointmentCardOnFile = { paymentMethod?: AppointmentCard }

type AppointmentPrice = {
  priceInCurrency: number
  discountCode?: string
  appliedPriceRuleIds: number[]
  isDepositPayment: boolean
}

export type AppointmentMoneyPayment = AppointmentPrice & {
  stripeConnectedAccountId?: number
  billingAddress?: BillingAddress
  /** Absent when the booking is free. */
  paymentMethod?: AppointmentCard
}

export type AppointmentMembershipPayment = AppointmentPrice & { boughtMembershipIds: number[] }

export type AppointmentOverlapsRequest = {
  hostId: number
  appointmentBoardId: number
  appointmentServiceId: number
  appointmentVenueId: number | null
  appointmentStaffId: number | null
  additionalAppointmentStaffId: number | null
  startsAt: string
  durationInMinutes: number
  recurringBooking: RecurringAppointmentBookingSettings
}

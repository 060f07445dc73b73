import type {
  AppointmentCheckoutFlowParts,
  AppointmentRandomPickingModes,
  AppointmentServiceCheckoutBehaviour,
} from '@/api/enumerations/entities'
import type { CancellationMessageCode } from '@/api/enumerations/wire'

import type { CustomQuestion } from './customQuestion'
import type { HostLocation, Teacher } from './hosts'

/** Values that a board leaves unset come from the host's `appointmentSettings`. */
export type AppointmentBoard = {
  id: number
  name: string
  hasStaff: boolean
  hasVenues: boolean
  checkoutFlowOrder?: AppointmentCheckoutFlowParts[] | null
  staffRandomPickingMode?: AppointmentRandomPickingModes | null
  venueRandomPickingMode?: AppointmentRandomPickingModes | null
  /** 0 is unset too. */
  daysShownInAdvance?: number | null
}

export type AppointmentServiceAddon = {
  id: number
  name: string
  description?: string | null
  priceInCurrency: number
  priceInEventCredits: number
  durationInMinutes?: number | null
}

export type AppointmentService = {
  id: number
  name: string
  description?: string | null
  appointmentServiceCategory?: { id: number; name: string } | null
  minDurationInMinutes: number
  maxAttendeeCapacity: number
  areGuestsAllowed: boolean
  /** Two staff members are needed. */
  isMultiStaff: boolean
  /** Staff have prices of their own. */
  hasCustomPriceTeachers: boolean
  checkoutBehaviour?: AppointmentServiceCheckoutBehaviour | null
  /** The list price. */
  priceInCurrency: number
  priceInEventCredits: number
  /** The member's own price, when it differs from the list price. */
  priceData?: { price: number; depositInCurrency?: number | null } | null
  depositInCurrency?: number | null
  /** Counts only when there's no deposit amount. */
  depositPercentage?: number | null
  isPaymentRequiredOnMemberBooking: boolean
  isDepositPaymentRequired: boolean
  isCardOnFileRequired: boolean
  isMembershipPaymentRequired: boolean
  isMembershipPaymentDisabled: boolean
  isMemberAllowedToBookRecurring: boolean
  /** Null is no limit. */
  maxRecurringOccurrencesOnMemberBooking?: number | null
  customQuestions?: CustomQuestion[] | null
  appointmentServiceAddons: AppointmentServiceAddon[]
}

/** An existing reservation that a new booking would join. */
export type AppointmentOccupancy = {
  maxAttendeeCapacity: number
  numberOfAttendees: number
}

export type AppointmentStaff = {
  id: number
  teacherId: number
  teacher: Teacher
  hostId: number
  isAvailable: boolean
  occupiedByExistingReservations: AppointmentOccupancy[] | null
}

export type AppointmentVenue = {
  id: number
  locationId: number
  location: HostLocation
  hostId: number
  isAvailable: boolean
  occupiedByExistingReservations: AppointmentOccupancy[] | null
}

export type AppointmentAvailableTime = {
  /** The start, sent back as `startsAt`. */
  value: string
  /** Too late to book. */
  isCutOff: boolean
  isTaken: boolean
  isAvailableForSelectedStaffIds: boolean
  occupiedByExistingReservations: AppointmentOccupancy[] | null
}

export type ExistingReservation = AppointmentOccupancy & {
  id: number
  /** Joining costs nothing. */
  isZeroPaymentForced: boolean
  /** Joining takes no deposit. */
  isZeroDepositPaymentForced: boolean
}

export type AppointmentAttendeeAddon = {
  appointmentAttendeeMemberId: number
  id: number
  name: string
  priceInCurrency: number
  durationInMinutes: number
}

export type AppointmentReservation = {
  id: number
  /** The service's name. */
  name: string
  description?: string | null
  startsAt: string
  endsAt: string
  durationInMinutes: number
  location?: string | null
  additionalNote?: string | null
  zoomLink?: string | null
  zoomPassword?: string | null
  hostImage: string
  host: { name: string; profileImage: string }
  teachers: Teacher[]
  /** Those of the member's accounts that attend. */
  attendeeIds: number[]
  appointmentAttendeeAddons: AppointmentAttendeeAddon[]
  isPaid: boolean
  isDepositPaid: boolean
}

/** The price of the whole reservation: all attendees and add-ons, after price rules. */
export type AppointmentPriceData = {
  price: number
  depositInCurrency: number | null
  appliedPriceRuleDiscounts: { rule: { id: number } }[]
}

export type AppointmentCancellationResult = {
  /** When false the booking stands, and `messageCode` says why. */
  isCancelled: boolean
  messageCode: CancellationMessageCode
  messageSettings: { policyHours: number; isLateCancellation: boolean }
}

/** The appointments of a series that can't be made. */
export type AppointmentOverlaps = {
  failedTimes: { time: { startsAt: string } }[]
}

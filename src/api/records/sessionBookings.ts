import type { PaymentProcessor } from '@/api/enumerations/wire'

import type { BillingAddress, PurchaseRequest, SentCard, SentPaymentMethod } from './payments'
import type { TuitionInstallment } from './sessions'

/** A booking as the review of it shows it. */
export type SessionBooking = {
  startsAt: string
  session: { sessionName: string; teacher?: { firstName: string } | null }
}

export type CancellationPenaltyCheck = {
  isLateCancellation: boolean
  chargeLateCancellationPenalty: boolean
}

export type SessionTicket = {
  email: string
  firstName: string
  lastName: string
  /** Guests only. */
  dateOfBirth?: string
  isAdditionalTicket: boolean
  roomSpotId?: number
}

type SessionBookingRequest = PurchaseRequest & {
  /** The signed-in member's own ticket comes first, guests follow. */
  tickets: SessionTicket[]
  totalPriceInCurrency: number
  /** The device's IP location as it came. */
  customerLocation?: object
  /** The session's `loadDate` as it came. */
  loadDate: unknown
  tierId?: number
}

type PricedSessionBookingRequest = SessionBookingRequest & {
  discountCode?: string
  userSelectedDynamicPriceInCurrency?: number
  appliedPriceRuleIds: number[]
  customData?: { name?: string; data?: string }[]
}

type PaidSessionBookingRequest = PricedSessionBookingRequest & {
  /** Books the whole series. */
  createRecurringBooking: boolean
  /** The last-minute offer being taken. */
  spotfillerAttemptId?: number
}

type TuitionPayment = {
  selectedTuitionId: number
  tuitionInstallments: TuitionInstallment[]
  tuitionRegistrationFee?: number
  isTuitionRegistrationFeePaidUponBooking: boolean
}

export type PaySessionRequest = PaidSessionBookingRequest &
  Partial<TuitionPayment> & {
    billingAddress?: BillingAddress
    paymentProcessor: PaymentProcessor
    /** Not with Yappy. */
    stripeConnectedAccountId?: number
    isPaymentPlanUsed?: boolean
    paymentMethod?: SentPaymentMethod
  }

export type PaySessionWithMembershipRequest = PaidSessionBookingRequest & {
  isGuestOnlyBooking: boolean
  boughtMembershipIds: number[]
}

export type PaySessionLaterRequest = SessionBookingRequest & { totalPriceInCurrency: 0 }

export type JoinSessionWaitlistRequest = PricedSessionBookingRequest & {
  sessionId: number
  billingAddress?: BillingAddress
  /** Not with Yappy. */
  stripeConnectedAccountId?: number
  isPaymentPlanUsed: boolean
  boughtMembershipIds?: number[]
  paymentMethod?: SentCard
}

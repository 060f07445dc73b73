import type { AppointmentAutoBookType } from '@/api/enumerations/payments'
import type { PaymentProcessor } from '@/api/enumerations/wire'

import type { CustomQuestionAnswer } from './customQuestion'
import type { BillingAddress, PurchaseRequest, SentPaymentMethod } from './payments'

/** A session to book with the new membership. */
export type AutoBookSessionItem = {
  sessionId: number
  userSelectedDynamicPriceInCurrency?: number
  attemptedPriceInCurrency?: number
  /** The session's `loadDate` as it came. */
  loadDate?: unknown
  appliedPriceRuleIds?: number[]
  isWaitlistJoin?: boolean
}

type AutoBookAppointmentPrice = {
  appointmentAddonIds?: number[]
  attemptedPriceInCurrency?: number
  appliedPriceRuleIds?: number[]
}

/** An appointment to book with the new membership: a new one, or a place in an existing one. */
export type AutoBookAppointmentItem = AutoBookAppointmentPrice &
  (
    | {
        type: typeof AppointmentAutoBookType.RESERVATION
        appointmentBoardId: number
        appointmentServiceId: number
        appointmentStaffId: number | null
        appointmentVenueId: number | null
        startsAt: string
      }
    | { type: typeof AppointmentAutoBookType.ATTENDEE; appointmentReservationId: number }
  )

type MembershipPurchaseRequest = PurchaseRequest & {
  /** With a free trial the renewal price, when there is one. */
  priceInCurrency: number
  userSelectedDynamicPriceInCurrency?: number
  discountCode?: string
  appliedPriceRuleIds: number[]
  customQuestionAnswers?: CustomQuestionAnswer[]
  autoBookSessionsWithMembership?: [AutoBookSessionItem]
  autoBookAppointmentsWithMembership?: [AutoBookAppointmentItem]
  /** The full name typed under the plan's contract. A drawn one is the `signature`. */
  contractAgreementSignature?: string
}

export type PayMembershipRequest = MembershipPurchaseRequest & {
  isPaymentPlanUsed: boolean
  isGift: false
  includesFreeTrial: boolean
  freeTrialPriceInCurrency?: number
  applyDiscountToPaidTrial?: boolean
  paymentProcessor: PaymentProcessor
  /** Not with Yappy. */
  stripeConnectedAccountId?: number
  billingAddress?: BillingAddress
  paymentMethod?: SentPaymentMethod
}

export type PayMembershipWithMembershipRequest = MembershipPurchaseRequest & {
  boughtMembershipIds: number[]
}

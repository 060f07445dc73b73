/*
 * Derives from the chosen way to pay the facts that depend on it: whether money is paid, which
 * kind of membership pays, what guest passes a subscription brings and whether a payment plan is
 * possible. It is a pure function of its input and keeps no state.
 */
import { PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import {
  type CheckoutGuestPassInfo,
  getCheckoutMembershipGuestPassInfo,
} from '@/host/memberships/tiles/guestPassInfo'

/**
 * Membership payments and paying later are not in this list, so neither counts as a money payment.
 */
export const MONEY_PAYMENT_TYPES: readonly PaymentType[] = [
  PaymentType.CARD,
  PaymentType.DIRECT_DEBIT,
  PaymentType.APPLE_OR_GOOGLE_PAY,
  PaymentType.YAPPY,
]

export type PaymentDerivedData = {
  isMoneyPayment: boolean
  isSubscription: boolean
  isPackageMoney: boolean
  isPackageEvents: boolean
  subscriptionGuestPassInfo: CheckoutGuestPassInfo | null
  isPaymentPlanAllowed: boolean
}

type PaymentInput = {
  paymentType?: PaymentType
  membershipType?: MembershipTypes
  subscription?: CompatibleBoughtMembership
  isMembershipFreeTrial: boolean
}

/** What follows from the way to pay. */
export const getPaymentDerivedData = ({
  paymentType,
  membershipType,
  subscription,
  isMembershipFreeTrial,
}: PaymentInput): PaymentDerivedData => {
  // False as long as no way to pay is chosen, which rules out a payment plan as well.
  const isMoneyPayment = paymentType !== undefined && MONEY_PAYMENT_TYPES.includes(paymentType)
  return {
    isMoneyPayment,
    isSubscription: membershipType === MembershipTypes.SUBSCRIPTION,
    isPackageMoney: membershipType === MembershipTypes.PACKAGE_MONEY,
    isPackageEvents: membershipType === MembershipTypes.PACKAGE_EVENTS,
    subscriptionGuestPassInfo: (subscription && getCheckoutMembershipGuestPassInfo(subscription)) ?? null,
    isPaymentPlanAllowed: !isMembershipFreeTrial && isMoneyPayment && paymentType !== PaymentType.YAPPY,
  }
}

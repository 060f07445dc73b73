import type {
  BoughtMembershipMoneyCreditsType,
  BoughtMembershipSubscriptionSeriesStatus,
  MembershipDurationUnits,
  MembershipSubscriptionType,
  MembershipTypes,
  PriceTypes,
} from '@/api/enumerations/wire'

import type { CustomQuestion } from './customQuestion'
import type { HandwrittenSignature } from './signature'

/** A purchase of the plan by one of the member's accounts, as the plan lists it. */
export type OwnMembershipPurchase = {
  id: number
  memberId: number
  sharedWithMemberIds: number[]
  startDate: string | null
  renewalCancelled: boolean
}

/** A plan on sale. */
export type Membership = {
  id: number
  name: string
  description: string | null
  type: MembershipTypes
  /** On the plan's own record. */
  host?: { id: number }

  priceType: PriceTypes
  /** What a purchase charges now. */
  price: number | null
  /** The regular price of a period. */
  priceBeforeProration: number | null
  /** The range of a dynamic price. */
  minimumPrice: number | null
  maximumPrice: number | null
  priceRules?: { id: number }[]
  freeTrial: boolean
  freeTrialDurationInDays?: number | null
  /** What the trial costs. It is charged first, `price` at the renewal. */
  paidTrialAmount: number | null
  newPriceAfterRenewals: number | null
  renewalsUntilNewPrice: number | null

  duration: number | null
  durationUnit: MembershipDurationUnits
  autoRenew: boolean
  autoRenewOnDayInMonth: number | null
  minimumAutoRenews?: number | null
  isAutomaticallyRenewContractEnabled?: boolean
  subscriptionType: MembershipSubscriptionType
  /** The fixed dates of a "specific" subscription. */
  startDate: string | null
  endDate: string | null

  /** Credits of an event package. */
  numberOfEvents: number | null
  /** Credits of a money package. */
  money: number | null
  usageLimitForSessions: number | null
  usageLimitForAppointments: number | null
  /** One limit shared by sessions and appointments. */
  combinedUsageLimitEnabled: boolean
  combinedUsageLimit: number | null
  usageLimitRenewalEnabled: boolean
  usageLimitRenewalDuration: number
  usageLimitRenewalDurationUnit: MembershipDurationUnits

  /** The text to sign. Null or empty: no contract. */
  contractAgreement: string | null
  customQuestions: CustomQuestion[]
  isRestrictedByAge: boolean
  minEligibleAge: number | null
  maxEligibleAge: number | null

  /** On a host's membership lists. */
  boughtMemberships?: OwnMembershipPurchase[] | null
}

/** The signature on record. The contract's text is the plan's `contractAgreement`. */
export type ContractAgreement = {
  createdAt: string
  document: {
    /** The typed full name. */
    signature: string
    realSignature: HandwrittenSignature | null
  }
}

/** A plan that the member or a child owns. */
export type BoughtMembership = {
  id: number
  membership: Membership
  type: MembershipTypes
  host: { id: number }
  hostId?: number

  memberId: number
  sharedWithMemberIds: number[]
  isShared: boolean

  startDate: string | null
  endDate: string | null
  /** The plan starts at first use and has no end until then. */
  membershipActivateOnFirstUse: boolean
  renewalCancelled: boolean
  isFreezed: boolean
  /** Only its presence counts. */
  scheduledFreeze: object | null
  isComplementary: boolean

  membershipAutoRenew: boolean
  /** Only its presence counts. */
  scheduledRenew: object | null
  renewalsLeftUntilMax: number | null
  boughtMembershipNumberInSeries: number
  numberOfBoughtMembershipsInSeries: number
  /** Packages have none. */
  subscriptionSeriesStatus: BoughtMembershipSubscriptionSeriesStatus | null
  /** The next renewal's plan and price, when the member moves to another plan. */
  scheduledRenewMembershipId: number | null
  scheduledRenewPrice: number | null
  /** False while a minimum number of renewals binds the member. */
  canBeCancelledDueToMinimumAutoRenews: boolean
  renewalsLeftUntilContractEnd: number | null

  classesLeft: number | null
  totalClasses: number | null
  moneyLeft: number | null
  /** Null counts as real money. */
  moneyCreditsType: BoughtMembershipMoneyCreditsType | null
  usedSessions?: number | null
  usedAppointments?: number | null
  combinedUsage?: number | null
  usageLimitForSessions: number | null
  usageLimitForAppointments: number | null
  combinedUsageLimit: number | null
  usageLimitStartDate: string | null
  usageLimitEndDate: string | null
  isGuestPassEnabled: boolean
  guestUsageLimit: number | null
  usedGuestPasses: number

  /** In cents. */
  paid: number

  isContractAgreementSigned: boolean
  /** The signed version is the plan's current contract. */
  isContractAgreementUpToDate: boolean
  contractAgreement: ContractAgreement | null
}

import type { UseFormReturn } from 'react-hook-form'

import type {
  AttendanceOptions,
  EntityType,
  PaymentMethodTypes,
  PaymentType,
  RestrictionType,
} from '@/api/enumerations/entities'
import type { MemberBoughtMembershipSeriesCompatibilityDtoIncompatibility } from '@/api/enumerations/generated'
import type { MembershipTypes, WaiverType } from '@/api/enumerations/wire'
import type { RecurringAppointmentBookingSettings } from '@/api/records/appointmentBookings'
import type { AppointmentOverlaps, AppointmentServiceAddon } from '@/api/records/appointments'
import type { CustomQuestion } from '@/api/records/customQuestion'
import type { CustomerField, HostLocation, LatestPaymentMethod } from '@/api/records/hosts'
import type { Membership } from '@/api/records/memberships'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import type { ProductInventory, ProductVariant } from '@/api/records/products'
import type { RoomLabelNode, RoomSpotNode, SessionTier } from '@/api/records/sessions'
import type { CustomerFieldValues } from '@/bookings/customerFields/customerFieldValues'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'
import type { CheckoutGuestPassInfo } from '@/host/memberships/tiles/guestPassInfo'
import type { Signature } from '@/host/signature/signature'

import type {
  CheckoutCart,
  CheckoutGiftCard,
  CheckoutMemberAccount,
  CheckoutPaymentMethod,
  EntityIdVariable,
} from './cart/cartTypes'
import type {
  CheckoutDiscount,
  CheckoutPaymentPlan,
  ItemPriceInfo,
  PaymentPlanState,
  PriceDerivedData,
  TuitionState,
} from './price/priceTypes'
import type { CheckoutStructure } from './sections/structureTypes'

export const OfferStatus = {
  NONE: 'none',
  LOADING: 'loading',
  UNAVAILABLE: 'unavailable',
  ACTIVE: 'active',
  INACTIVE: 'inactive',
} as const
export type OfferStatus = (typeof OfferStatus)[keyof typeof OfferStatus]

/** A last-minute spot that the member was offered. */
export type OfferState = {
  offerStatus: OfferStatus
  identification?: { spotfillerAttemptId: number; type: 'spotfiller' }
  /** While the offer is active or switched off. */
  priceData?: { priceInCurrency: number; priceInEventCredits: number; discountInCurrency: number }
  setIsSpotfillerOfferActive: (isActive: boolean) => void
}

export type DepositPaymentState = {
  isDepositPayment: boolean
  setDepositPayment: (isDeposit: boolean) => void
}

export type CheckoutDiscountState = {
  discount?: CheckoutDiscount
  discountedPaymentPlan?: CheckoutPaymentPlan
}

export type MembershipPaymentState = {
  isMembershipPaymentDisabled: boolean
  membershipType?: MembershipTypes
  boughtMemberships?: CompatibleBoughtMembership[]
  selectMembershipType: (type?: MembershipTypes) => void
  selectMemberships: (memberships?: CompatibleBoughtMembership[]) => void
}

export type ProductVariantState = {
  productVariant?: ProductVariant
  setProductVariant: (variant?: ProductVariant) => void
}

export type CustomerFieldsState = {
  fields?: CustomerField[]
  isLoading: boolean
  formProps: UseFormReturn<CustomerFieldValues>
  /** The form's `isValid`, read where the form is made: the form itself stays the same object when it changes. */
  isFormValid: boolean
}

export type SessionTiersState = {
  selectedSessionTier?: SessionTier
  sessionTiers: SessionTier[]
  sessionTiersLength: number
  isSessionTiersFetching: boolean
  selectSessionTier: (tier?: SessionTier) => void
}

export type SpotLabelPair = [spot: RoomSpotNode, label: RoomLabelNode]

export type SelectedSpotsState = {
  /** By ticket: "main", or "additional-" and the guest's e-mail. */
  selectedSpots: ReadonlyMap<string, SpotLabelPair>
  areAllSpotsSelected: boolean
  selectSpot: (ticketId: string, spot: SpotLabelPair) => void
}

export type ProductInventoriesData = {
  productInventories: ProductInventory[]
  isProductInventoriesFetching: boolean
  /** Without the stock nobody knows what is sold out. */
  isProductInventoriesFailed: boolean
  refetchProductInventories: () => void
}

export type ProductLocationState = {
  productLocation: HostLocation | null
  setProductLocation: (location: HostLocation | null) => void
}

export type AddressState = {
  address?: string
  city?: string
  zipcode?: string
  country?: string
  setAddress: (address: string) => void
  setCity: (city: string) => void
  setZipCode: (zipCode: string) => void
  setCountry: (country: string) => void
}

export type RecurringSessionBookingState = {
  isRecurringSessionBooking: boolean
  setRecurringSessionBooking: (isRecurring: boolean) => void
  isRecurringSessionBookingEnabled: boolean
  isRecurringSessionBookingAvailable: boolean
  isRecurringSessionBookingLoading: boolean
  recurringSessionBookingIncompatibility: MemberBoughtMembershipSeriesCompatibilityDtoIncompatibility | null
}

export type RecurringAppointmentBookingState = {
  isRecurringAppointmentBooking: boolean
  setRecurringAppointmentBooking: (isRecurring: boolean) => void
  isAppointmentRecurringBookingSet: boolean
  /** Only while they are complete. */
  recurringAppointmentBookingSettings?: RecurringAppointmentBookingSettings
  setRecurringAppointmentBookingSettings: (settings?: RecurringAppointmentBookingSettings) => void
  isRecurringAppointmentBookingAvailable: boolean
}

export type CheckoutWaiver = { waiverType: WaiverType; waiverText: string; isWaiverAccepted: boolean }

export const OtherDocumentType = { MEMBERSHIP_CONTRACT: 'membership-contract' } as const
export type DocumentType = WaiverType | (typeof OtherDocumentType)[keyof typeof OtherDocumentType]
export type DocumentToSign = { text: string; type: DocumentType }

export type DocumentsSignatureState = {
  signature: Signature
  setSignature: (signature: Signature) => void
  isWaiverAccepted: boolean
}

export type EntityDerivedData = {
  isWaitlistJoin: boolean
  selectedCredits: number
  isSubscription: boolean
  isPackageMoney: boolean
  isPackageEvents: boolean
  roomId?: number
  isMembershipPaymentRequired: boolean
  waivers: CheckoutWaiver[]
  documentsToSign: DocumentToSign[]
  showWaiver: boolean
  showHomeLocation: boolean
  isChildMember: boolean
  customQuestions?: CustomQuestion[] | null
  isHybridSession: boolean
  memberAccounts: CheckoutMemberAccount[]
  productVariants?: ProductVariant[]
  isCustomGiftCardValue: boolean
  isMembershipFreeTrial: boolean
  isMoneyPayment: boolean
  subscriptionGuestPassInfo: CheckoutGuestPassInfo | null
  isPaymentPlanAllowed: boolean
  isGuestOnlyCheckout: boolean
  numberOfAvailableSpots: number | null
}

export type CheckoutDerivedData = PriceDerivedData & EntityDerivedData

export const AdditionalTicketsType = { DROP_IN: 'drop-in', GUEST_PASS: 'guest-pass' } as const
export type AdditionalTicketsType = (typeof AdditionalTicketsType)[keyof typeof AdditionalTicketsType]

export const MembershipGuestPassAvailabilityType = {
  AVAILABLE: 'available',
  UNAVAILABLE: 'unavailable',
  EXISTING_USERS_UNSUPPORTED: 'existing-users-unsupported',
} as const

export type GuestPassAvailability =
  | {
      type:
        | typeof MembershipGuestPassAvailabilityType.AVAILABLE
        | typeof MembershipGuestPassAvailabilityType.UNAVAILABLE
    }
  | {
      type: typeof MembershipGuestPassAvailabilityType.EXISTING_USERS_UNSUPPORTED
      existingUserEmails: string[]
    }

export type AdditionalTicketsState = {
  additionalTicketsEnabled: boolean
  additionalTicketsType?: AdditionalTicketsType
  additionalTicketCount: number
  additionalTicketData: AdditionalTicket[]
  includeMainTicket: boolean
  totalTicketCount: number
  maxAdditionalTicketsCount: number
  isGuestPass: boolean
  isAddAndRemoveTicketsAllowed: boolean
  isAppointmentWithGuests: boolean
  isGuestOnlyBookingAllowed: boolean
  addTicket: (ticket: { data: AdditionalTicket }) => void
  removeTicket: (ticket: { ticketNumber: number }) => void
  updateDataForTicket: (ticket: { ticketNumber: number; data: AdditionalTicket }) => void
  removeAllTickets: () => void
  toggleIncludeMainTicket: () => void
  guestPassAvailability: GuestPassAvailability | null
}

export type CheckoutMembershipData = {
  categorizedMemberships: Partial<Record<MembershipTypes, CompatibleBoughtMembership[]>>
  membershipTypes: MembershipTypes[]
  membershipTypesLength: number
  featuredMemberships: Membership[]
  featuredMembershipsLength: number
  featuredMembershipsTotalCount?: number
  isMembershipFetchingComplete: boolean
  isFeaturedMembershipFetchingComplete: boolean
  isAllMembershipFetchingComplete: boolean
  /** Without them nobody knows how the member can pay. */
  isMembershipFetchingFailed: boolean
  shouldFeatureMemberships: boolean
}

export type PaymentTypesState = {
  /** In the order in which they are offered. */
  availablePaymentTypes: PaymentType[]
  /** In the host's order. */
  availableDirectDebitTypes: PaymentMethodTypes[]
  /** Nothing that decides about them is still on its way. */
  arePaymentTypesKnown: boolean
}

export type AccessRestrictions = {
  restriction?: RestrictionType
  isRestrictionKnown: boolean
  /** The server could not be asked: without its answer nobody pays. */
  isRestrictionFailed: boolean
  refetchRestriction: () => void
}

/** What follows from all else: the ways to pay, why not to, and what stands on the pages. */
export type CheckoutDecisions = {
  /** With the saved card, where one pays by card. */
  cart: CheckoutCart
  paymentTypes: PaymentTypesState
  cardOnFile?: LatestPaymentMethod | null
  accessRestrictions: AccessRestrictions
  overlaps?: AppointmentOverlaps
  structure: CheckoutStructure
}

/** All that the checkout's pages show and do. Read it through `useCheckout`, with a selector for the part you need. */
export type CheckoutContextValue = CheckoutState &
  CheckoutDecisions & {
    payCart: () => Promise<void>
    /**
     * A field that reports what was typed only after a pause registers here what is still on its way: pressing pay
     * calls it first. Gives back how to leave.
     */
    registerLateInput: (flush: () => void) => () => void
    /** Brings in what was typed last, before anyone judges the page. */
    flushLateInputs: () => void
  }

export type CheckoutState = {
  cart: CheckoutCart
  /** Known before the entity has loaded. */
  entityType: EntityType
  selectPaymentType: (type?: PaymentType) => void
  selectPaymentMethodType: (type?: PaymentMethodTypes) => void
  selectPaymentMethod: (method?: CheckoutPaymentMethod) => void
  selectAccount: (account?: CheckoutMemberAccount) => void
  selectAttendance: (attendance: AttendanceOptions) => void
  setUserSelectedDynamicPrice: (price?: number) => void
  setAutoBooking: (isSelected: boolean) => void
  setCustomQuestionsAnswers: (answers: Record<string, string>) => void
  setHomeLocation: (location?: HostLocation) => void
  setGiftCardValues: (values: Partial<CheckoutGiftCard>) => void
  selectAppointmentServiceAddons: (addons: AppointmentServiceAddon[]) => void

  offerState: OfferState
  depositPaymentState: DepositPaymentState
  discountState: CheckoutDiscountState
  applyDiscount: (accessCode: string) => Promise<void>
  clearDiscount: () => void
  isVerifyDiscountLoading: boolean

  entityIdVariable: EntityIdVariable
  membershipState: MembershipPaymentState
  productVariantState: ProductVariantState
  customerFields: CustomerFieldsState

  itemPrice: ItemPriceInfo
  /** Of the registration fee while one is due now, else of the item. */
  priceInfo: ItemPriceInfo
  paymentPlanState: PaymentPlanState
  sessionTiersState: SessionTiersState
  tuitionState: TuitionState
  selectedSpotsState: SelectedSpotsState
  productInventoriesData: ProductInventoriesData
  productLocationState: ProductLocationState
  shippingInfoState: AddressState
  billingAddressState: AddressState
  recurringSessionBookingState: RecurringSessionBookingState
  recurringAppointmentBookingState: RecurringAppointmentBookingState

  derivedData: CheckoutDerivedData
  documentsSignatureState: DocumentsSignatureState
  additionalTicketsState: AdditionalTicketsState
  membershipData: CheckoutMembershipData

  isCheckoutDataReady: boolean
  isEntityFetching: boolean
  /** The entity could not be read: the pages offer to try again. */
  isEntityFailed: boolean
  refetchEntity: () => void
  /** For "any location" no place could be picked. */
  isAppointmentVenueFailed: boolean
  isStripeAccountFetching: boolean
}

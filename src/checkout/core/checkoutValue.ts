import type { PaymentInDoubt } from '@/api/clients/paymentsInDoubt'
import type {
  AttendanceOptions,
  EntityType,
  PaymentMethodTypes,
  PaymentType,
  RestrictionType,
} from '@/api/enumerations/entities'
import type { AppointmentOverlaps, AppointmentServiceAddon } from '@/api/records/appointments'
import type { HostLocation, LatestPaymentMethod } from '@/api/records/hosts'
import type { EntityIdVariable } from '@/api/records/payments'

import type { AddressState } from './cart/address'
import type {
  CheckoutCart,
  CheckoutGiftCard,
  CheckoutMemberAccount,
  CheckoutPaymentMethod,
} from './cart/cartTypes'
import type { CustomerFieldsState } from './customerFields/useCustomerFieldsState'
import type { DocumentsSignatureState } from './documents/signatureState'
import type { EntityDerivedData } from './kinds/entityDerivedData'
import type { ProductState } from './kinds/useProductState'
import type { SessionTiersState } from './kinds/useSessionTiers'
import type { MembershipPaymentState } from './memberships/membershipState'
import type { CheckoutMembershipData } from './memberships/useMembershipData'
import type { PaymentDerivedData } from './payment/paymentDerivedData'
import type { PaymentStage } from './payment/usePaymentRun'
import type { PaymentTypesState } from './payment/usePaymentTypes'
import type { PriceDerivedData } from './price/priceTypes'
import type { OfferState } from './price/useOfferState'
import type { PriceState } from './price/usePriceState'
import type { RecurringStates } from './recurring/useRecurringStates'
import type { CheckoutStructure } from './sections/structureTypes'
import type { AdditionalTicketsState } from './tickets/getAdditionalTicketsState'
import type { SelectedSpotsState } from './tickets/selectedSpots'

/** What the member does to the cart. */
export type CartActions = {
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
}

export type CheckoutDerivedData = PriceDerivedData &
  EntityDerivedData &
  PaymentDerivedData & {
    /** All that the memberships that pay hold, in their unit. */
    selectedCredits: number
  }

/** The member's choices, what the server knows about them, and all that follows. */
export type CheckoutState = CartActions &
  PriceState &
  ProductState &
  RecurringStates & {
    cart: CheckoutCart
    /** Known before the entity has loaded. */
    entityType: EntityType
    entityIdVariable: EntityIdVariable
    derivedData: CheckoutDerivedData

    offerState: OfferState
    paymentTypes: PaymentTypesState
    cardOnFile?: LatestPaymentMethod | null
    membershipState: MembershipPaymentState
    membershipData: CheckoutMembershipData

    sessionTiersState: SessionTiersState
    additionalTicketsState: AdditionalTicketsState
    selectedSpotsState: SelectedSpotsState
    customerFields: CustomerFieldsState
    documentsSignatureState: DocumentsSignatureState
    shippingInfoState: AddressState
    billingAddressState: AddressState
    /** The invoice needs one, and the member has saved none. */
    isBillingAddressMissing: boolean

    /** All that the purchase depends on is there, and belongs to what is shown. */
    isCheckoutDataReady: boolean
    /** Some of it could not be read: the pages offer to try again. */
    isCheckoutDataFailed: boolean
    isEntityFetching: boolean
    isEntityFailed: boolean
    isStripeAccountFetching: boolean
  }

export type AccessRestrictions = {
  restriction?: RestrictionType
  isRestrictionKnown: boolean
  /** The server could not be asked: without its answer nobody pays. */
  isRestrictionFailed: boolean
}

/** What follows from all else: why not to pay, and what stands on the pages. */
export type CheckoutDecisions = {
  accessRestrictions: AccessRestrictions
  overlaps?: AppointmentOverlaps
  structure: CheckoutStructure
}

/** All that the checkout's pages show and do. Read it through `useCheckout`, with a selector for the part you need. */
export type CheckoutContextValue = CheckoutState &
  CheckoutDecisions & {
    payCart: () => void
    /** Nothing until the member pays. */
    purchaseStage?: PaymentStage
    /** It has to be decided before another one. */
    earlierPurchase?: PaymentInDoubt
    /** After a lost answer. */
    tryPaymentAgain: () => void
    /** The member goes on without knowing how it ended. */
    forgetPayment: () => void
  }

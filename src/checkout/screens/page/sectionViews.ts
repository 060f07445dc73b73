import type { ComponentType } from 'react'

import { CheckoutSectionType } from '@/checkout/core/sections/sectionTypes'

import { AutoBookSection } from '../memberships/AutoBookSection'
import { HomeLocationSection } from '../buyer/HomeLocationSection'
import { ProductLocationSection } from '../variants/ProductLocationSection'
import { ProductVariantSection } from '../variants/ProductVariantSection'
import { SessionTiersSection } from '../variants/SessionTiersSection'
import { GiftCardSection } from '../giftCard/GiftCardSection'
import { GiftCardValueSection } from '../giftCard/GiftCardValueSection'
import { FeaturedMembershipsSection } from '../memberships/FeaturedMembershipsSection'
import { MembershipSection } from '../memberships/MembershipSection'
import { MembershipTypesSection } from '../memberships/MembershipTypesSection'
import { BillingAddressSection, ShippingAddressSection } from '../buyer/AddressForm'
import { AppointmentServiceAddonsSection } from '../variants/AppointmentServiceAddonsSection'
import { OfferSection } from '../discount/OfferSection'
import { PayDepositSection } from '../payment/plans/PayDepositSection'
import { CardSelectionSection } from '../payment/CardSelectionSection'
import { AchSection } from '../payment/directDebit/AchSection'
import { BecsSection } from '../payment/directDebit/BecsSection'
import { DirectDebitTypesSection } from '../payment/directDebit/DirectDebitTypesSection'
import { PaymentTypeSection } from '../payment/PaymentTypeSection'
import { PaymentPlanSection } from '../payment/plans/PaymentPlanSection'
import { TuitionSection } from '../payment/plans/TuitionSection'
import { DynamicPriceSection } from '../price/DynamicPriceSection'
import { CustomerFieldsSection } from '../buyer/CustomerFieldsSection'
import { CustomQuestionsSection } from '../buyer/CustomQuestionsSection'
import { RecurringAppointmentBookingSection } from '../recurring/RecurringAppointmentBookingSection'
import { RecurringAppointmentOverlapsSection } from '../recurring/RecurringAppointmentOverlapsSection'
import { RecurringSessionSection } from '../recurring/RecurringSessionSection'
import { RestrictedSection } from '../restricted/RestrictedSection'
import { AccountSection } from '../buyer/AccountSection'
import { AttendSection } from '../variants/AttendSection'
import { DiscountCodeSection } from '../discount/DiscountCodeSection'
import { ContractAgreementSection } from '../signatures/ContractAgreementSection'
import { WaiverSection } from '../signatures/WaiverSection'
import { SpotSelectionSection } from '../spots/SpotSelectionSection'
import { SummarySection } from '../summary/SummarySection'
import { AdditionalTicketsSection } from '../tickets/AdditionalTicketsSection'
import { SessionGuestPassSection } from '../tickets/SessionGuestPassSection'

/** Each section renders itself from the checkout's state. */
export const sectionViews: Record<CheckoutSectionType, ComponentType> = {
  [CheckoutSectionType.ACCOUNT]: AccountSection,
  [CheckoutSectionType.PAYMENT_TYPE]: PaymentTypeSection,
  [CheckoutSectionType.PAYMENT_PLAN]: PaymentPlanSection,
  [CheckoutSectionType.TUITION]: TuitionSection,
  [CheckoutSectionType.ATTEND]: AttendSection,
  [CheckoutSectionType.AUTO_BOOK]: AutoBookSection,
  [CheckoutSectionType.DYNAMIC_PRICE]: DynamicPriceSection,
  [CheckoutSectionType.FEATURED_MEMBERSHIPS]: FeaturedMembershipsSection,
  [CheckoutSectionType.MEMBERSHIP_TYPES]: MembershipTypesSection,
  [CheckoutSectionType.MEMBERSHIP]: MembershipSection,
  [CheckoutSectionType.DIRECT_DEBIT]: DirectDebitTypesSection,
  [CheckoutSectionType.CARD_SELECTION]: CardSelectionSection,
  [CheckoutSectionType.BECS_DIRECT_DEBIT]: BecsSection,
  [CheckoutSectionType.ACH_DIRECT_DEBIT]: AchSection,
  [CheckoutSectionType.DISCOUNT_CODE]: DiscountCodeSection,
  [CheckoutSectionType.OFFER]: OfferSection,
  [CheckoutSectionType.SUMMARY]: SummarySection,
  [CheckoutSectionType.CHECKOUT_RESTRICTED]: RestrictedSection,
  [CheckoutSectionType.HOME_LOCATION]: HomeLocationSection,
  [CheckoutSectionType.PRODUCT_VARIANT]: ProductVariantSection,
  [CheckoutSectionType.GIFT_CARD_VALUE]: GiftCardValueSection,
  [CheckoutSectionType.APPOINTMENT_SERVICE_ADDONS]: AppointmentServiceAddonsSection,
  [CheckoutSectionType.PAY_DEPOSIT]: PayDepositSection,
  [CheckoutSectionType.ADDITIONAL_TICKETS]: AdditionalTicketsSection,
  [CheckoutSectionType.SESSION_GUEST_PASS]: SessionGuestPassSection,
  [CheckoutSectionType.RECURRING_SESSION_BOOKING]: RecurringSessionSection,
  [CheckoutSectionType.RECURRING_APPOINTMENT_BOOKING]: RecurringAppointmentBookingSection,
  [CheckoutSectionType.RECURRING_APPOINTMENT_BOOKING_OVERLAPS]: RecurringAppointmentOverlapsSection,
  [CheckoutSectionType.WAIVER]: WaiverSection,
  [CheckoutSectionType.SPOT_SELECTION]: SpotSelectionSection,
  [CheckoutSectionType.CUSTOM_QUESTIONS]: CustomQuestionsSection,
  [CheckoutSectionType.CUSTOMER_FIELDS]: CustomerFieldsSection,
  [CheckoutSectionType.CONTRACT_AGREEMENT]: ContractAgreementSection,
  [CheckoutSectionType.SHIPPING_ADDRESS]: ShippingAddressSection,
  [CheckoutSectionType.BILLING_ADDRESS]: BillingAddressSection,
  [CheckoutSectionType.GIFT_CARD]: GiftCardSection,
  [CheckoutSectionType.PRODUCT_LOCATION]: ProductLocationSection,
  [CheckoutSectionType.SESSION_TIERS]: SessionTiersSection,
}

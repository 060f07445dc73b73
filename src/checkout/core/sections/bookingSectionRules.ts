/*
 * Says when the sections about the purchase itself and the person it is for are shown and filled
 * in. Some depend on one another: a contract takes the waiver's place, and an active offer hides
 * the choice of account and the featured memberships. While the entity is still being fetched, the
 * account section can already stand, but tiers and waiver wait. Helpers hold the conditions that
 * are too long for the table.
 */
import { EntityType, RestrictionType } from '@/api/enumerations/entities'
import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { OfferStatus } from '@/checkout/core/price/offer'
import {
  AdditionalTicketsType,
  MembershipGuestPassAvailabilityType,
} from '@/checkout/core/tickets/ticketRules'
import { describeEntity } from '@/checkout/core/kinds/kinds'

import type { SectionFacts, SectionRule } from './sectionRule'
import { CheckoutSectionType } from './sectionTypes'

/**
 * Both WAIVER and CONTRACT_AGREEMENT ask this, one negated, so the two never show together.
 */
const isSoldWithContract = ({ cart: { entity } }: SectionFacts) =>
  entity?.type === EntityType.MEMBERSHIP && Boolean(entity.data.contractAgreement)

/**
 * Shows the choice of person when there may be somebody else to book for; a member without
 * children sees it only if the session or the host wants that.
 */
const isAccountSectionVisible = ({
  cart: { entity },
  isEntityFetching,
  offerState: { offerStatus },
  memberChildrenLength,
  host,
}: SectionFacts) => {
  // Until the entity is there its settings can't be read, so without an offer the section shows in
  // the meantime.
  if (isEntityFetching && offerStatus === OfferStatus.NONE) return true

  // One of three is enough: the member has children, the session always shows them, or the host
  // does.
  const areChildrenOffered =
    memberChildrenLength > 0 ||
    (entity?.type === EntityType.SESSION && entity.data.alwaysShowChildrenWhenBooking) ||
    host?.memberChildrenSettings?.alwaysShowChildrenWhenBooking
  // An active offer or goods hide the section even when children are offered.
  return Boolean(areChildrenOffered) && offerStatus !== OfferStatus.ACTIVE && !describeEntity(entity)?.isGoods
}

/** A membership's purchase can name only one person for the appointment that it books along. */
const isSecondStaffNamed = (entity?: CheckoutEntity) => {
  // An existing reservation counts as naming nobody, even if a second staff member is selected.
  if (entity?.type !== EntityType.APPOINTMENT || entity.data.selectedExistingReservation) return false
  // A missing second staff member falls back to the id for a random choice, so nobody selected and
  // "anyone" are treated alike.
  const { id = RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } = entity.data.selectedAdditionalStaff ?? {}
  return id !== RANDOMLY_SELECTED_VENUE_OR_STAFF_ID
}

/** Memberships are sold beside a booking that one of them could pay for. */
const areMembershipsFeatured = ({
  cart: { entity },
  offerState,
  accessRestrictions: { restriction },
  derivedData,
  membershipData,
  additionalTicketsState,
}: SectionFacts) =>
  !isSecondStaffNamed(entity) &&
  offerState.offerStatus !== OfferStatus.ACTIVE &&
  (!restriction || restriction === RestrictionType.REQUIRED_MEMBERSHIP_RESTRICTION) &&
  !derivedData.isFreeBooking &&
  !derivedData.isGuestOnlyCheckout &&
  (entity?.type === EntityType.SESSION || entity?.type === EntityType.APPOINTMENT) &&
  !describeEntity(entity)?.isPaidAtHost &&
  (!membershipData.isFeaturedMembershipFetchingComplete || membershipData.featuredMembershipsLength > 0) &&
  (membershipData.membershipTypesLength === 0 || membershipData.shouldFeatureMemberships) &&
  additionalTicketsState.additionalTicketCount <= 0

/** What is bought, and for whom. */
export const bookingSectionRules = {
  [CheckoutSectionType.OFFER]: {
    isVisibleWhenRestricted: true,
    // An unavailable offer isn't shown here; resolveLocalRestriction turns it into a reason that
    // CHECKOUT_RESTRICTED can show.
    isVisible: ({ offerState: { offerStatus } }) =>
      offerStatus === OfferStatus.ACTIVE || offerStatus === OfferStatus.INACTIVE,
  },
  [CheckoutSectionType.GIFT_CARD_VALUE]: {
    entityType: EntityType.GIFT_CARD,
    isRequired: true,
    isVisible: ({ derivedData }) => derivedData.isCustomGiftCardValue,
    // Both a missing value and 0 fail, so a custom gift card needs an amount above zero.
    isValid: ({ cart }) => cart.giftCard?.value !== undefined && cart.giftCard.value > 0,
  },
  [CheckoutSectionType.APPOINTMENT_SERVICE_ADDONS]: {
    entityType: EntityType.APPOINTMENT,
    isVisibleWhenRestricted: true,
    isVisible: ({ cart }) => Boolean(cart.appointmentServiceAddons?.length),
  },
  [CheckoutSectionType.ACCOUNT]: {
    isVisibleWhenRestricted: true,
    isRequired: true,
    isVisible: isAccountSectionVisible,
    isValid: ({ cart }) => cart.memberAccount !== undefined,
  },
  [CheckoutSectionType.HOME_LOCATION]: {
    isRequired: true,
    isVisible: ({ derivedData }) => derivedData.showHomeLocation,
    isValid: ({ cart }) => cart.homeLocation !== undefined,
  },
  [CheckoutSectionType.AUTO_BOOK]: { isVisible: ({ cart }) => cart.autoBookEntity !== undefined },
  [CheckoutSectionType.ATTEND]: {
    isVisibleWhenRestricted: true,
    isRequired: true,
    isVisible: ({ derivedData }) => derivedData.isHybridSession,
    isValid: ({ cart }) => cart.attendanceOption !== undefined,
  },
  [CheckoutSectionType.SESSION_TIERS]: {
    // Waits for the fetch to end, even if tiers are already counted.
    isVisible: ({ isEntityFetching, sessionTiersState }) =>
      !isEntityFetching && sessionTiersState.sessionTiersLength > 0,
    // A full tier blocks a normal booking but not a place on the waitlist. Any entity other than a
    // session is invalid here.
    isValid: ({ cart: { entity }, derivedData }) =>
      entity?.type === EntityType.SESSION && (!entity.data.tierFull || derivedData.isWaitlistJoin),
  },
  [CheckoutSectionType.WAIVER]: {
    isRequired: true,
    isVisible: facts => !facts.isEntityFetching && !isSoldWithContract(facts) && facts.derivedData.showWaiver,
    // Fails while the host is unknown, since it isn't clear yet whether a checkbox is needed. A
    // host without the checkbox passes with nothing ticked.
    isValid: ({ host, documentsSignatureState }) =>
      host !== undefined && (!host.showWaiverCheckbox || documentsSignatureState.isWaiverAccepted),
  },
  [CheckoutSectionType.CONTRACT_AGREEMENT]: {
    entityType: EntityType.MEMBERSHIP,
    isRequired: true,
    isVisible: isSoldWithContract,
    // Reads the same flag as the waiver, which works because only one of the two sections is ever
    // shown.
    isValid: ({ documentsSignatureState }) => documentsSignatureState.isWaiverAccepted,
  },
  [CheckoutSectionType.FEATURED_MEMBERSHIPS]: {
    isVisibleWhenRestricted: true,
    isVisible: areMembershipsFeatured,
  },
  [CheckoutSectionType.PRODUCT_VARIANT]: {
    entityType: EntityType.PRODUCT,
    isRequired: true,
    // No variants or an empty list hide the section, and a hidden section is never counted as
    // invalid.
    isVisible: ({ derivedData }) => Boolean(derivedData.productVariants?.length),
    isValid: ({ productVariantState }) => productVariantState.productVariant !== undefined,
  },
  [CheckoutSectionType.PRODUCT_LOCATION]: {
    entityType: EntityType.PRODUCT,
    isRequired: true,
    // Only a product whose stock is kept per location needs to know where it comes from.
    isVisible: ({ cart: { entity } }) =>
      entity?.type === EntityType.PRODUCT && Boolean(entity.data.useInventoryPerLocation),
    // No choice is null here, where the product variant uses undefined.
    isValid: ({ productLocationState }) => productLocationState.productLocation !== null,
  },
  [CheckoutSectionType.SESSION_GUEST_PASS]: {
    entityType: EntityType.SESSION,
    isVisible: ({ additionalTicketsState }) =>
      additionalTicketsState.additionalTicketsEnabled &&
      additionalTicketsState.additionalTicketsType === AdditionalTicketsType.GUEST_PASS,
    // Needs at least one ticket as well as available passes: a count of 0 fails even when passes
    // are left.
    isValid: ({ additionalTicketsState: { totalTicketCount, guestPassAvailability } }) =>
      totalTicketCount >= 1 && guestPassAvailability?.type === MembershipGuestPassAvailabilityType.AVAILABLE,
  },
  [CheckoutSectionType.CHECKOUT_RESTRICTED]: {
    isVisibleWhenRestricted: true,
    // Shows only a reason that is settled, so nothing flashes up while the checks are still
    // loading.
    isVisible: ({ accessRestrictions: { isRestrictionKnown, restriction } }) =>
      isRestrictionKnown && restriction !== undefined,
  },
} satisfies Partial<Record<CheckoutSectionType, SectionRule>>

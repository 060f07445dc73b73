/*
 * Finds the heading for a group of the checkout page, or undefined where the group has none. Most
 * groups have a fixed translation id in a table, while a few depend on the documents to sign, the
 * host's own wording or the way of paying. All hooks run before the switch because React needs
 * them called in the same order on every render, whichever group is asked for.
 */
import { CheckoutSectionType, CheckoutSegmentType } from '@/checkout/core/sections/sectionTypes'
import type { CheckoutSegment } from '@/checkout/core/sections/structureTypes'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHost } from '@/host/context/useHost'
import { useHostTranslation } from '@/host/wording/useHostTranslation'

import { useDocumentTypeTitle } from '../signatures/useDocumentTypeTitle'

/**
 * The table is partial: a group that is neither listed here nor handled in the switch has no
 * heading. An entry for a group with its own case would never be read.
 */
const titleIds: Partial<Record<CheckoutSegmentType, string>> = {
  [CheckoutSegmentType.ACCOUNT]: 'host.checkout.accountGroup.title',
  [CheckoutSegmentType.ATTEND]: 'host.checkout.attendanceGroup.title',
  [CheckoutSegmentType.CONTRACT_AGREEMENT]: 'host.checkout.contractAgreementGroup.title',
  [CheckoutSegmentType.SESSION_TIERS]: 'host.checkout.sessionTiers.title',
  [CheckoutSegmentType.HOME_LOCATION]: 'host.checkout.homeLocationGroup.title',
  [CheckoutSegmentType.SPOT_SELECTION]: 'host.checkout.spotSelectionGroup.title',
  [CheckoutSegmentType.CUSTOM_INFO]: 'host.checkout.additionalInformationGroup.title',
  [CheckoutSegmentType.SHIPPING]: 'host.checkout.shippingGroup.title',
  [CheckoutSegmentType.BILLING_ADDRESS]: 'host.checkout.billingAddressGroup.title',
  [CheckoutSegmentType.PRODUCT]: 'host.checkout.productGroup.title',
  [CheckoutSegmentType.APPOINTMENT_ADDONS]: 'host.checkout.appointmentAddOnsGroup.title',
  [CheckoutSegmentType.GIFT_CARD_VALUE]: 'host.checkout.giftCardValueGroup.title',
  [CheckoutSegmentType.GIFT_CARD_RECIPIENT]: 'host.checkout.giftCardRecipientGroup.title',
  [CheckoutSegmentType.GUEST_PASS]: 'host.checkout.guestPassGroup.title',
}

/** Guests and a promotion code alone are no choice of how to pay. */
const SECTIONS_WITHOUT_PAYMENT: readonly string[] = [
  CheckoutSectionType.ADDITIONAL_TICKETS,
  CheckoutSectionType.DISCOUNT_CODE,
  'separator',
]

/** What a group of the page is called, where it has a name. */
export const useSegmentTitle = ({ segment, structure }: CheckoutSegment) => {
  const { t } = useHostTranslation()
  const { host } = useHost()
  const { getDocumentsTypeTitle } = useDocumentTypeTitle()
  const documentsToSign = useCheckout(({ derivedData }) => derivedData.documentsToSign)
  const isPaidWithoutMoney = useCheckout(
    ({ derivedData }) => derivedData.isSubscription || derivedData.isPackageEvents,
  )

  switch (segment) {
    case CheckoutSegmentType.WAIVER:
      return getDocumentsTypeTitle(documentsToSign)
    // The heading appears as soon as one element is a real payment section. Tickets and a
    // separator alone give undefined, and so does an empty structure, since every is true for an
    // empty list; add the payment type section and the title is back.
    case CheckoutSegmentType.PAYMENT_METHOD:
      return structure.every(element => SECTIONS_WITHOUT_PAYMENT.includes(element))
        ? undefined
        : t('host.checkout.paymentMethodGroup.title')
    case CheckoutSegmentType.FEATURED_MEMBERSHIPS:
      // The host's own text is shown as it stands, without translation; a missing or empty one
      // falls back to the standard title.
      return host?.customization?.checkoutEventPacksText || t('host.checkout.featuredMembershipsGroup.title')
    case CheckoutSegmentType.SUMMARY:
      return t(isPaidWithoutMoney ? 'host.checkout.summary.title' : 'host.checkout.priceBreakdown.title')
    default: {
      // An unlisted group has no id, and the undefined is returned before t is called.
      const id = titleIds[segment]
      return id && t(id, { wording: ['session'] })
    }
  }
}

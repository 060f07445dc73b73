/*
 * Tests which ways to pay are offered, and in which order, for classes, appointments and
 * memberships. The starting point is a class for which every way is open, and each case changes a
 * few facts to show which ways fall away. The last test covers the direct debit methods on their
 * own.
 */
import { PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import { OfferStatus } from '@/checkout/core/price/offer'
import { appointmentOf, membershipOf, sessionOf } from '@/checkout/core/testing/entities'

import { getAvailablePaymentTypes, getDirectDebitTypes, type PaymentTypesInput } from './paymentTypes'

const { MEMBERSHIP, CARD, DIRECT_DEBIT, APPLE_OR_GOOGLE_PAY, YAPPY, PAY_LATER } = PaymentType
const { IDEAL, BECS } = PaymentMethodTypes

/**
 * Returns the complete set of facts, all false but those given. It has to be complete because a
 * case is spread over `everything` one level deep: a partial `derivedData` would replace the whole
 * object and lose the other facts.
 */
const derived = (facts: Partial<PaymentTypesInput['derivedData']> = {}) => ({
  derivedData: {
    isWaitlistJoin: false,
    isFree: false,
    isAllDueLater: false,
    isMembershipPaymentRequired: false,
    isMembershipFreeTrial: false,
    isGuestOnlyCheckout: false,
    ...facts,
  },
})

/** A class that can be paid in every way there is. */
const everything: PaymentTypesInput = {
  entity: sessionOf({ enableCheckoutPayLaterBooking: true }),
  hostMethodTypes: [PaymentMethodTypes.CARD, PaymentMethodTypes.YAPPY, IDEAL, BECS],
  hasPaymentAccount: true,
  isPlatformPaySupported: true,
  membershipTypesLength: 1,
  offerStatus: OfferStatus.NONE,
  ...derived(),
}

// A row names the case, gives what differs from `everything`, and lists the expected types;
// `toEqual` compares arrays by position, so their order is tested too. Some rows are best read
// against each other: a class for members only keeps YAPPY and PAY_LATER, while the same class for
// guests alone leaves just MEMBERSHIP. With no methods from the host, APPLE_OR_GOOGLE_PAY is gone
// although the device supports it.
it.each<[string, Partial<PaymentTypesInput>, PaymentType[]]>([
  ['a class', {}, [MEMBERSHIP, CARD, DIRECT_DEBIT, APPLE_OR_GOOGLE_PAY, YAPPY, PAY_LATER]],
  ['a place on the waitlist', derived({ isWaitlistJoin: true }), [MEMBERSHIP, CARD]],
  [
    'a class for members only',
    derived({ isMembershipPaymentRequired: true }),
    [MEMBERSHIP, YAPPY, PAY_LATER],
  ],
  ['guests alone', derived({ isMembershipPaymentRequired: true, isGuestOnlyCheckout: true }), [MEMBERSHIP]],
  ['a last-minute offer', { offerStatus: OfferStatus.ACTIVE }, [MEMBERSHIP, CARD, APPLE_OR_GOOGLE_PAY]],
  ['a class of which all is due later', derived({ isAllDueLater: true }), [CARD, DIRECT_DEBIT]],
  ['a class paid by tuition only', { entity: sessionOf({ isTuitionExclusive: true }) }, [CARD]],
  ['a host without an account', { hasPaymentAccount: false }, [MEMBERSHIP, YAPPY, PAY_LATER]],
  ['a member without a membership', { membershipTypesLength: 0, hostMethodTypes: [] }, [PAY_LATER]],
  [
    'a membership with a trial',
    { entity: membershipOf({ freeTrial: true }), ...derived({ isMembershipFreeTrial: true }) },
    [CARD, YAPPY],
  ],
  [
    'a subscription to videos',
    { entity: membershipOf({ type: MembershipTypes.ON_DEMAND_SUBSCRIPTION }) },
    [MEMBERSHIP, CARD, DIRECT_DEBIT, YAPPY],
  ],
  [
    'an appointment',
    { entity: appointmentOf({ selectedService: { isPaymentRequiredOnMemberBooking: true } }) },
    [MEMBERSHIP, CARD, APPLE_OR_GOOGLE_PAY],
  ],
  [
    'an appointment that only wants a card on file',
    { entity: appointmentOf({ selectedService: { isCardOnFileRequired: true } }) },
    [CARD],
  ],
])('%s is paid by', (_, facts, types) =>
  expect(getAvailablePaymentTypes({ ...everything, ...facts })).toEqual(types),
)

// The card in the middle is dropped, and the two that remain keep their places relative to each
// other.
it('offers direct debits in the order of the host', () =>
  expect(getDirectDebitTypes([IDEAL, PaymentMethodTypes.CARD, BECS])).toEqual([IDEAL, BECS]))

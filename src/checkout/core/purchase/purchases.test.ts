/*
 * Runs a table of checkouts through getPurchase and checks which operation is chosen and which
 * request goes with it. Each row states how it differs from one usual purchase, a single class
 * ticket paid by a saved card; buy merges the difference in and returns the operation with the
 * request in its sent form. A row then names fields that must be there and fields that must be
 * missing. The fetcher in the call is never run, so no purchase is made.
 */
import { EntityType, PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import {
  bookAppointmentReservation,
  joinPayAppointmentReservation,
  payAppointmentReservation,
  payAppointmentReservationWithMembership,
} from '@/api/operations/appointments'
import { payGiftCard } from '@/api/operations/giftCards'
import { payMembership, payMembershipWithMembership } from '@/api/operations/memberships'
import {
  addMemberSessionBookingsWaitlist,
  payLater,
  paySession,
  paySessionWithMembership,
} from '@/api/operations/sessionBookings'
import { payVideo } from '@/api/operations/videos'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { appointmentOf, membershipOf, sessionOf } from '@/checkout/core/testing/entities'

import { getPurchase } from './getPurchase'
import type { PurchaseInput } from './purchase'

/**
 * Partial for one level: a row may give just some fields of a part, but a value inside it, such as
 * a cart's entity, replaces the usual one whole.
 */
type Changes = { [Field in keyof PurchaseInput]?: Partial<PurchaseInput[Field]> }

/**
 * The smallest drawing, one path with one point. The row signed by hand expects the same structure
 * back as the request's signature.
 */
const drawn = { paths: [{ points: [{ x: 1, y: 1 }] }] }
/**
 * Rows look for the type and the id of this card in the request; cardData belongs to the cart's
 * copy and no row expects it to be sent.
 */
const savedCard = {
  type: PaymentMethodTypes.CARD,
  id: 'pm_1',
  cardData: { last4: '4242', expiresAt: '08/28' },
}
/**
 * The first entry is the one whose id becomes the ticket's roomSpotId, here 7. The second just
 * fills the pair, hence the cast.
 */
const spot = [{ id: 7 }, {}] as never

/** A class in a room, paid by a saved card. */
const usual = {
  user: { id: 1, memberId: 101, email: 'robin@plavern.test', firstName: 'Robin', lastName: 'Hale' },
  host: { id: 1, showWaiverCheckbox: true },
  customerFieldAnswers: {},
  cart: {
    entity: sessionOf({ id: 5 }),
    paymentType: PaymentType.CARD,
    paymentMethod: savedCard,
    memberAccount: { id: 101 },
    hostStripeAccount: { id: 11 },
  },
  itemPrice: { priceFinal: 17.991, priceRulesIds: [] },
  derivedData: { waivers: [], roomId: 3 },
  discountState: {},
  documentsSignatureState: { signature: { handwritten: null, name: null } },
  additionalTicketsState: { totalTicketCount: 1, additionalTicketData: [], includeMainTicket: true },
  selectedSpotsState: { selectedSpots: new Map([['main', spot]]) },
  membershipState: { boughtMemberships: [{ id: 721 }] },
  sessionTiersState: {},
  offerState: {},
  paymentPlanState: {},
  recurringSessionBookingState: {},
  recurringAppointmentBookingState: {},
  depositPaymentState: { isDepositPayment: false },
  tuitionState: {},
  billingAddressState: {},
}

/**
 * Merges shallowly, part by part: a change to cart.entity keeps the usual card and account. A
 * field set to undefined overwrites the usual value and so disappears from the request, which is
 * how the iDEAL row drops the saved card.
 */
const buy = (changes: Changes) => {
  // Walks the parts of the usual purchase, so a change to a part that is missing there, such as
  // customerLocation, would be ignored without an error. Add the part to the usual purchase first.
  const input = Object.fromEntries(
    Object.entries(usual).map(([field, value]) => [
      field,
      { ...value, ...(changes[field as keyof Changes] as object | undefined) },
    ]),
  )
  // The entity is taken from the merged cart, so a row that swaps it changes the kind of purchase
  // as well as the input.
  const { call } = getPurchase(
    (input.cart as { entity: CheckoutEntity }).entity,
    input as unknown as PurchaseInput,
  )
  // As it travels: what isn't set is not sent.
  return [call.operation, JSON.parse(JSON.stringify(call.request)) as object]
}

/**
 * Takes one way of signing and leaves the other null. The waiver's own isWaiverAccepted stays
 * false while the signature state says true; the row signed by name expects true to be sent.
 */
const withDocuments = (signature: object): Changes => ({
  derivedData: {
    showWaiver: true,
    waivers: [{ waiverType: 'waiver', waiverText: '', isWaiverAccepted: false }],
  },
  documentsSignatureState: {
    isWaiverAccepted: true,
    signature: { handwritten: null, name: null, ...signature },
  },
})
/**
 * Shared by both trial rows. What is due now is priceFinal and goes out as the trial's price,
 * while renewalPriceFinal is the membership's: 3.75 and 30 become freeTrialPriceInCurrency 3.75
 * and priceInCurrency 30.
 */
const trial = membershipOf({ id: 9, freeTrial: true })

/** At any place. */
const massage = {
  selectedBoard: { id: 41 },
  selectedService: { id: 411, isPaymentRequiredOnMemberBooking: true },
  selectedVenue: { id: -1 },
  selectedTime: { value: '2030-03-12T09:00:00.000Z' },
} as Parameters<typeof appointmentOf>[0]

// In each row: its name, the changes, the expected operation, fields the request must contain, and
// fields it must not have. Extra fields pass unnoticed unless the last list names them, so put
// there whatever must not be sent. The first row has no buyForMemberId because account 101 is the
// user's own memberId; account 111 in the next row is another member's. Free rows set
// isFreeBooking beside the zero price, since a price of 0 alone doesn't make a session booking
// free.
it.each<[string, Changes, unknown, object, string[]]>([
  [
    'a saved card, the price not rounded',
    {},
    paySession,
    {
      totalPriceInCurrency: 17.991,
      paymentMethod: { type: 'card', id: 'pm_1' },
      stripeConnectedAccountId: 11,
    },
    ['buyForMemberId', 'waiverTypes', 'discountCode'],
  ],
  ['a child', { cart: { memberAccount: { id: 111 } as never } }, paySession, { buyForMemberId: 111 }, []],
  [
    'answers to questions of any kind',
    {
      cart: { customQuestionAnswers: { 4: 'Left' } },
      derivedData: { customQuestions: [{ id: 4, question: 'Which knee?' }] },
    },
    paySession,
    { customData: [{ name: 'Which knee?', data: 'Left' }] },
    [],
  ],
  [
    'nothing to pay',
    { derivedData: { isFreeBooking: true }, itemPrice: { priceFinal: 0 } },
    paySession,
    { totalPriceInCurrency: 0, paymentProcessor: 'stripe' },
    ['paymentMethod'],
  ],
  [
    'Yappy',
    { cart: { paymentType: PaymentType.YAPPY } },
    paySession,
    { paymentProcessor: 'yappy' },
    ['paymentMethod', 'stripeConnectedAccountId'],
  ],
  [
    'iDEAL',
    {
      cart: {
        paymentType: PaymentType.DIRECT_DEBIT,
        paymentMethodType: PaymentMethodTypes.IDEAL,
        paymentMethod: undefined,
      },
    },
    paySession,
    { paymentMethod: { type: 'ideal' } },
    [],
  ],
  [
    'pay later',
    { cart: { paymentType: PaymentType.PAY_LATER } },
    payLater,
    { totalPriceInCurrency: 0 },
    ['paymentProcessor', 'appliedPriceRuleIds'],
  ],
  [
    'credits',
    { cart: { paymentType: PaymentType.MEMBERSHIP } },
    paySessionWithMembership,
    { boughtMembershipIds: [721], isGuestOnlyBooking: false },
    ['paymentMethod', 'stripeConnectedAccountId'],
  ],
  [
    'the waitlist, where nobody has a place yet',
    { derivedData: { isWaitlistJoin: true } },
    addMemberSessionBookingsWaitlist,
    {
      tickets: [
        { email: 'robin@plavern.test', firstName: 'Robin', lastName: 'Hale', isAdditionalTicket: false },
      ],
    },
    ['createRecurringBooking'],
  ],
  [
    'documents signed by name',
    withDocuments({ name: 'Robin Hale' }),
    paySession,
    { waiverTypes: ['waiver'], isWaiverAccepted: true },
    ['signature'],
  ],
  ['documents signed by hand', withDocuments({ handwritten: drawn }), paySession, { signature: drawn }, []],
  [
    'a paid trial',
    { cart: { entity: trial }, itemPrice: { priceFinal: 3.75, renewalPriceFinal: 30 } },
    payMembership,
    { priceInCurrency: 30, freeTrialPriceInCurrency: 3.75, includesFreeTrial: true },
    ['applyDiscountToPaidTrial'],
  ],
  [
    'a trial for nothing leaves the card',
    {
      cart: { entity: trial },
      itemPrice: { priceFinal: 0, renewalPriceFinal: 12 },
      derivedData: { isFreeBooking: true, isMembershipFreeTrial: true },
    },
    payMembership,
    { freeTrialPriceInCurrency: 0, paymentMethod: { type: 'card', id: 'pm_1' } },
    [],
  ],
  [
    'a membership for credits',
    { cart: { entity: membershipOf({ id: 9 }), paymentType: PaymentType.MEMBERSHIP } },
    payMembershipWithMembership,
    { boughtMembershipIds: [721] },
    ['paymentProcessor', 'includesFreeTrial'],
  ],
  [
    'a free film of a host without a payment account',
    {
      cart: {
        entity: { type: EntityType.ONDEMAND_VIDEO, data: { id: 8 } as never },
        hostStripeAccount: undefined,
      },
      itemPrice: { priceFinal: 0 },
      derivedData: { isFreeBooking: true },
    },
    payVideo,
    { priceInCurrency: 0 },
    ['paymentMethod', 'stripeConnectedAccountId'],
  ],
  [
    'a gift card, its amounts as texts',
    {
      cart: {
        entity: { type: EntityType.GIFT_CARD, data: {} },
        giftCard: { value: 50, shouldSendEmailToRecipient: false },
      },
      itemPrice: { priceFinal: 45 },
    },
    payGiftCard,
    { valueInCurrency: '50', priceInCurrency: '45' },
    ['recipientEmail', 'sendEmailToRecipientAt'],
  ],
  [
    'an appointment by card, at the place that was picked',
    { cart: { entity: appointmentOf(massage), randomlySelectedAppointmentVenueId: 20401 } },
    payAppointmentReservation,
    { appointmentVenueId: 20401, priceInCurrency: 17.991, paymentMethod: { type: 'card', id: 'pm_1' } },
    ['recurringBooking', 'appointmentReservationId'],
  ],
  [
    'an appointment for credits, its place still open',
    { cart: { entity: appointmentOf(massage), paymentType: PaymentType.MEMBERSHIP } },
    payAppointmentReservationWithMembership,
    { appointmentVenueId: -1, boughtMembershipIds: [721] },
    ['paymentMethod', 'stripeConnectedAccountId'],
  ],
  [
    "others' appointment, which has its time and place",
    { cart: { entity: appointmentOf({ ...massage, selectedExistingReservation: { id: 870 } as never }) } },
    joinPayAppointmentReservation,
    { appointmentReservationId: 870, paymentMethod: { type: 'card', id: 'pm_1' } },
    ['startsAt', 'appointmentVenueId', 'appointmentBoardId'],
  ],
  [
    'an appointment that is paid at the host, who wants a card',
    {
      cart: {
        entity: appointmentOf({ ...massage, selectedService: { id: 443, isCardOnFileRequired: true } }),
        paymentType: PaymentType.PAY_LATER,
      },
    },
    bookAppointmentReservation,
    { paymentMethod: { type: 'card', id: 'pm_1' } },
    ['priceInCurrency', 'stripeConnectedAccountId'],
  ],
])('%s', (_, changes, operation, sent, unsent) => {
  // The operation is compared by identity, which works because toPayCall keeps the function itself
  // beside the fetcher made from it.
  const [usedOperation, request] = buy(changes)
  expect(usedOperation).toBe(operation)
  expect(request).toMatchObject(sent)
  for (const field of unsent) expect(request).not.toHaveProperty(field)
})

// The refusal is thrown while the purchase is being built, so buy has to run inside a function for
// expect to catch it. The rest of the purchase is the usual one, which shows that a working card
// doesn't help when the count is 0.
it('asks for a guest where nobody comes', () =>
  expect(() => buy({ additionalTicketsState: { totalTicketCount: 0 } })).toThrow(
    'No tickets selected - please add at least one guest.',
  ))

/*
 * Checks the ticket state through getAdditionalTicketsState alone, so the rules for kind, limit
 * and passes are tested together. getState fills in a class paid by card with unlimited places,
 * and each case names what differs. One table compares the ticket kind and the largest number of
 * guests, the next the total count, and the last test the e-mails of guests whom a pass doesn't
 * let in.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'
import { OfferStatus } from '@/checkout/core/price/offer'

import { getAdditionalTicketsState } from './getAdditionalTicketsState'

type Input = Parameters<typeof getAdditionalTicketsState>[0]

const guest = (name: string, existingMemberId: number | null = null): AdditionalTicket => ({
  firstName: name,
  lastName: 'Quill',
  email: `${name}@plavern.test`,
  existingMemberId,
})
/**
 * bo has a member id and so counts as an existing customer; ada and cy have null and count as new.
 */
const [ada, bo, cy] = [guest('ada'), guest('bo', 7), guest('cy')]

/**
 * One credit per guest, so the credits and the tickets left are the same number.
 */
const passes = (remainingGuestTickets: number, isNewCustomersOnly = false) => ({
  totalGuestCredits: 10,
  remainingGuestCredits: remainingGuestTickets,
  remainingGuestTickets,
  creditsPerGuest: 1,
  isNewCustomersOnly,
})

type Case = { [Field in keyof Input]?: Input[Field] } & {
  spots?: number | null
  guests?: AdditionalTicket[]
  isMemberComing?: boolean
  guestPassInfo?: ReturnType<typeof passes>
  isWaitlistJoin?: boolean
}

/**
 * isMoneyPayment and isSubscription follow from the payment and membership type of the case, so no
 * case has to repeat them. The rest of the input is spread last and overrides the defaults.
 */
const getState = ({
  spots = null,
  guests = [],
  isMemberComing = true,
  guestPassInfo,
  isWaitlistJoin = false,
  ...input
}: Case) =>
  getAdditionalTicketsState({
    entityType: EntityType.SESSION,
    paymentType: PaymentType.CARD,
    offerStatus: OfferStatus.NONE,
    areMultipleTicketsEnabled: true,
    isFreeForAll: false,
    isGuestOnlyCheckout: false,
    // Does nothing, because these tests read the state and call none of its callbacks.
    change: () => {},
    guests,
    isMemberComing,
    derivedData: {
      isMoneyPayment: (input.paymentType ?? PaymentType.CARD) === PaymentType.CARD,
      isSubscription: input.membershipType === MembershipTypes.SUBSCRIPTION,
      isWaitlistJoin,
      numberOfAvailableSpots: spots,
      subscriptionGuestPassInfo: guestPassInfo ?? null,
    },
    ...input,
  })

const bySubscription = { paymentType: PaymentType.MEMBERSHIP, membershipType: MembershipTypes.SUBSCRIPTION }
const byCredits = { paymentType: PaymentType.MEMBERSHIP, membershipType: MembershipTypes.PACKAGE_EVENTS }
const appointment = { entityType: EntityType.APPOINTMENT }
/**
 * More than the 9 guests that drop-in tickets allow, which shows that an appointment keeps them
 * all: 11 and the member make 12.
 */
const eleven = Array.from({ length: 11 }, (_, number) => guest(`guest${number}`))

// With four places the member takes one and leaves 3. A subscription with no pass left still gives
// the guest-pass kind, with a limit of 0.
it.each<[string, Case, string | undefined, number]>([
  ['a class without a limit', {}, 'drop-in', 9],
  ['four places left', { spots: 4 }, 'drop-in', 3],
  ['the last place', { spots: 1 }, undefined, 0],
  ['a host that sells one ticket at a time', { areMultipleTicketsEnabled: false }, undefined, 0],
  ['the waitlist', { isWaitlistJoin: true }, undefined, 0],
  ['a last-minute offer', { offerStatus: OfferStatus.ACTIVE }, undefined, 0],
  ['paying at the host', { paymentType: PaymentType.PAY_LATER }, 'drop-in', 9],
  ['event credits', byCredits, undefined, 0],
  ['event credits where the class is free', { ...byCredits, isFreeForAll: true }, 'drop-in', 9],
  ['a subscription without passes', bySubscription, undefined, 0],
  ['a subscription with two passes', { ...bySubscription, guestPassInfo: passes(2) }, 'guest-pass', 2],
  ['no pass left', { ...bySubscription, guestPassInfo: passes(0) }, 'guest-pass', 0],
  [
    'the last place given to a guest',
    { ...bySubscription, guestPassInfo: passes(2), spots: 1, isMemberComing: false },
    'guest-pass',
    1,
  ],
  ['an appointment alone', appointment, undefined, 0],
  ['a membership', { entityType: EntityType.MEMBERSHIP }, undefined, 0],
])('%s', (_, input, type, mostGuests) => {
  const state = getState(input)
  expect(state.additionalTicketsType).toBe(type)
  // Without a kind the limit has no meaning: for a membership it comes out as 9, so the 0 in such
  // rows isn't compared.
  if (type) expect(state.maxAdditionalTicketsCount).toBe(mostGuests)
})

// Two places with three guests count 2: the member and the one guest who fits. On event credits
// the stored guest is left out, so 1 remains. isMemberComing: false lowers the count on a pass,
// but not with drop-in tickets.
it.each<[string, Case, number]>([
  ['the member and two guests', { guests: [ada, bo] }, 3],
  ['only as many guests as there are places', { guests: [ada, bo, cy], spots: 2 }, 2],
  ['the member alone when guests are no longer possible', { guests: [ada], ...byCredits }, 1],
  ['everybody who comes to an appointment', { ...appointment, guests: eleven }, 12],
  ['them too where nobody knows of passes', { ...appointment, ...bySubscription, guests: eleven }, 12],
  ['nobody yet for an account that only brings guests', { isGuestOnlyCheckout: true }, 0],
  ['the member too, once guests pay for themselves', { guests: [ada], isMemberComing: false }, 2],
  [
    'the guest alone on a pass',
    { ...bySubscription, guestPassInfo: passes(2), guests: [ada], isMemberComing: false },
    1,
  ],
])('counts %s', (_, input, tickets) => expect(getState(input).totalTicketCount).toBe(tickets))

it('names the guests whom a pass for new customers does not let in', () => {
  // Three passes are enough for both guests, so the refusal comes from bo's member id and not from
  // their number.
  const forNewOnes = { ...bySubscription, guestPassInfo: passes(3, true) }
  expect(getState({ ...forNewOnes, guests: [ada, bo] }).guestPassAvailability).toEqual({
    type: 'existing-users-unsupported',
    existingUserEmails: ['bo@plavern.test'],
  })
  expect(getState({ ...forNewOnes, guests: [ada] }).guestPassAvailability).toEqual({ type: 'available' })
})

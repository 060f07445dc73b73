/** @jest-environment node */
import { io } from 'socket.io-client'

import { BoughtMembershipMoneyCreditsType, type WaiverType } from '@/api/enumerations/wire'
import type { SentPaymentMethod } from '@/api/records/payments'

import { startServer } from '../createServer'
import { BOARD, SERVICE, staffIdOf } from './appointments/boards'
import { bookAppointment, cancelAppointment } from './appointments/bookAppointment'
import { availableTimes } from './appointments/slots'
import { rememberBuyer } from './buyer'
import { findEvents } from './events'
import { HOST } from './hosts'
import { findPlan, PLAN } from './memberships/plans'
import { purchasePlan } from './memberships/purchasePlan'
import { type Bill, payFromWallet } from './memberships/wallet'
import { askForTransaction, pay, settle } from './payments'
import { ACCOUNT, type Member, accountsOf } from './people'
import { bookWithMemberships, cancelBooking, findBookingById } from './sessions/bookSession'
import { findBooking, placesTaken } from './sessions/bookings'
import { sendFromHost } from './social/chat'
import { TEACHER } from './teachers'
import { DAY, HOUR, after } from './time'
import { type World, createWorld } from './world'

/**
 * Throws instead of giving undefined, so a missing record stops the test where it is looked up,
 * and the result needs no check.
 */
const found = <Item extends { id: number }>(items: Item[], id: number) => {
  const item = items.find(candidate => candidate.id === id)
  if (!item) throw new Error(`Nothing has the id ${id}`)
  return item
}

/**
 * Both are set anew before each test. Helpers must read them when called, not when they are
 * defined.
 */
let world: World
let robin: Member

/**
 * Used as a difference before and after, so the tests do not depend on how many events the world
 * starts with.
 */
const upcoming = () => findEvents(world, { accounts: accountsOf(robin), isUpcoming: true }).length
/**
 * Looks the pack up on each call, so it shows the credits as they are at that moment.
 */
const classPack = () => world.boughtMemberships.find(({ membership }) => membership.id === PLAN.YOGA_TEN)

/** A class with one place left, so many hours ahead. */
const classIn = (hours: number) => {
  // Takes a class that the world already has and reshapes it, which keeps its price in credits and
  // its other settings.
  const session = world.sessions.find(({ name }) => name === 'Reformer Pilates')
  if (!session) throw new Error('No class')
  const startsAt = after(world.now(), hours * HOUR)
  // Object.assign changes the stored session itself, so booking code that looks it up by id sees
  // the new times. Nine others leave one of its ten places.
  return Object.assign(session, {
    startsAt,
    endsAt: after(startsAt, HOUR),
    othersBooked: 9,
    isCancelled: false,
  })
}

/**
 * Pays with the membership 702 and reads the new booking's id from the answer, then returns the
 * stored booking, which cancelBooking needs.
 */
const book = (sessionId: number) => {
  const order = { sessionId, accountId: robin.memberId, tickets: [{ isAdditionalTicket: false }] }
  const answer = bookWithMemberships(world, order, { price: 24, boughtMembershipIds: [702] })
  return findBookingById(world, (answer.payload as { id: number }).id)
}

// A new world for each test, since bookings, payments and the helpers above change it in place.
beforeEach(() => {
  world = createWorld()
  const [first] = world.people
  if (!first) throw new Error('Nobody lives here')
  robin = first
})

// The two starts, 13 and 11 hours ahead, lie on either side of the limit for a free cancellation.
// The last number is what the pack holds after cancelling.
it.each([
  ['in time, which gives the credits back', 13, 4],
  ['too late, which does not', 11, 2],
])('books the last place and cancels it %s', (_, hoursAhead, creditsAfterwards) => {
  // The class is moved before the events are counted, so the move itself does not show up in the
  // difference.
  const session = classIn(hoursAhead)
  const before = upcoming()

  const booking = book(session.id)
  // Nine others and the member fill the class. The booking takes two credits, which leaves 2, and
  // a cancellation in time brings the pack back to 4.
  expect(placesTaken(world, session)).toBe(10)
  expect(classPack()?.classesLeft).toBe(2)
  expect(upcoming()).toBe(before + 1)
  // The refused second try must leave no trace, or the counts after the cancellation below would
  // be off.
  expect(() => book(session.id)).toThrow('There are not enough free places')

  cancelBooking(world, booking)
  // The place is free again in both cases; only the credits depend on the time.
  expect(placesTaken(world, session)).toBe(9)
  expect(classPack()?.classesLeft).toBe(creditsAfterwards)
  expect(upcoming()).toBe(before)
})

it('keeps a booked therapist out of the free times until the appointment is cancelled', () => {
  const board = found(world.appointmentBoards, BOARD.BODYWORK)
  const service = found(world.appointmentServices, SERVICE.DEEP_TISSUE)
  const staffId = staffIdOf(TEACHER.HELEN)
  // Asks the calendar afresh on each call, with the same window from two to five days ahead. Only
  // times that suit the chosen therapist are kept.
  const freeTimes = () =>
    availableTimes(world, board, service, {
      from: after(world.now(), 2 * DAY),
      to: after(world.now(), 5 * DAY),
      minutes: 60,
      staffIds: [staffId],
    })
      .filter(time => time.isAvailableForSelectedStaffIds)
      .map(({ value }) => value)
  // The earliest free time is the one to book. The test then follows this one value out of the
  // list and back into it.
  const [first = ''] = freeTimes()

  const order = {
    appointmentBoardId: board.id,
    appointmentServiceId: service.id,
    appointmentStaffId: staffId,
    startsAt: new Date(first),
    appointmentAddonIds: [],
    attendees: [{ isPaying: true }],
  }
  bookAppointment(world, robin, order, { hostId: HOST.STILLWATER, price: 0 })
  expect(freeTimes()).not.toContain(first)

  // The new reservation is found by its highest id, which relies on ids going up.
  const booked = found(world.reservations, Math.max(...world.reservations.map(({ id }) => id)))
  expect(cancelAppointment(world, booked, robin.memberId)).toMatchObject({ isCancelled: true })
  expect(freeTimes()).toContain(first)
})

describe('a payment', () => {
  // Stands in for handing over the goods. It returns one item, which is where the
  // purchasedItemsCount of 1 comes from.
  const buy = jest.fn(() => [{ id: 7 }])
  const bill = { hostId: HOST.KLANGWERK, price: 20, stripeConnectedAccountId: 13 }
  // The card's id decides how the payment goes: in these tests one is declined, one asks the bank
  // and one succeeds at once.
  const payBy = (id: string) => pay(world, { ...bill, paymentMethod: { type: 'card', id } }, buy)
  // The mock is shared by the whole block, so its calls are wiped before each test. mockClear
  // keeps its return value.
  beforeEach(() => buy.mockClear())

  it('is refused with a declined card, and nothing is bought', () => {
    expect(() => payBy('pm_visa_0002')).toThrow('declined')
    expect(buy).not.toHaveBeenCalled()
  })

  // The second column is the member's answer at the bank, the third the transaction that must come
  // of it.
  it.each([
    ['confirms', true, { status: 'succeeded', purchasedItemsCount: 1 }],
    ['declines', false, { status: 'failed', purchasedItemsCount: 0 }],
  ])('waits until the member %s it at the bank', (_, isConfirmed, outcome) => {
    const { payload } = payBy('pm_visa_3155')
    const { paymentTransactionId: id } = payload as { paymentTransactionId: number }
    // Asking does not move this payment on: it waits for the member, and nothing has been handed
    // over.
    expect(askForTransaction(world, id)).toMatchObject({ status: 'pending', purchasedItemsCount: 0 })

    // Plays the member's answer at the bank. Only after it does the transaction get its final
    // status.
    settle(world, id, isConfirmed ? 'succeeded' : 'failed')
    expect(askForTransaction(world, id)).toMatchObject(outcome)
  })

  it('that the device confirms is settled soon after', () => {
    const { payload } = pay(world, { ...bill, paymentMethod: { type: 'ideal' } }, buy)
    const { paymentTransactionId: id } = payload as { paymentTransactionId: number }

    // The first question still finds it pending and the second finds it settled, without a call to
    // settle.
    expect([1, 2].map(() => askForTransaction(world, id).status)).toEqual(['pending', 'succeeded'])
    // Asking twice must not buy twice.
    expect(buy).toHaveBeenCalledTimes(1)
  })

  // Each row has the payment to play, the statuses that questions about it get one after the
  // other, and how often something is bought. No statuses means that the pay call itself throws.
  // An unpaid booking does hand over its item, a voided one does not.
  it.each([
    ['a refused one', { answer: 'declined' }, undefined, 0],
    ['one that is voided in the end', { answer: 'redirect', outcome: 'voided' }, ['pending', 'voided'], 0],
    ['one booked before it is paid', { answer: 'redirect', outcome: 'unpaid' }, ['pending', 'unpaid'], 1],
    [
      'one that takes long',
      { answer: 'redirect', questions: 2, meanwhile: 'incomplete' },
      ['incomplete', 'incomplete', 'succeeded'],
      1,
    ],
  ] as const)('plays what a test wants: %s', (_, played, statuses, purchases) => {
    // Goes into the world's queue before paying, and takes the place of what the card would do.
    world.playedPayments.push(played)
    if (!statuses) expect(() => payBy('pm_visa_4242')).toThrow('declined')
    else {
      const { paymentTransactionId: id } = payBy('pm_visa_4242').payload as { paymentTransactionId: number }
      // Each status takes one question, so the length of the list is also the number of questions
      // asked. With two questions set to wait, the third gets the outcome.
      expect(statuses.map(() => askForTransaction(world, id).status)).toEqual(statuses)
    }
    // Counted before the payment below, which goes through the same mock.
    expect(buy).toHaveBeenCalledTimes(purchases)
    // The next payment goes by its card again.
    expect(payBy('pm_visa_4242').status).toBe('success')
  })

  it.each([
    ['without a means', { paymentMethod: undefined }, 'nothing to pay it with'],
    ['in a way that the host does not take', { paymentMethod: { type: 'becs' } }, 'takes no becs'],
    ['to the account of another host', { stripeConnectedAccountId: 11 }, 'no account of this host'],
  ] as const)('%s is the fault of the app', (_, sent, violation) => {
    // What the row sends is spread last and so replaces the good card or account. A paymentMethod
    // of undefined replaces it too, since spreading copies the key.
    const card = { type: 'card', id: 'pm_visa_4242' } as const
    expect(() => pay(world, { ...bill, paymentMethod: card, ...sent }, buy)).toThrow(violation)
  })
})

describe('a pack that is bought for a class', () => {
  type Means = { paymentMethod: SentPaymentMethod } | { boughtMembershipIds: number[] }
  // Buys the pack and names the class to book with it in one step. The means are either a payment
  // method or credits.
  const buy = (sessionId: number, means: Means) =>
    purchasePlan(
      world,
      robin,
      findPlan(world, PLAN.YOGA_TEN),
      { autoBookSessionsWithMembership: [{ sessionId }] },
      { hostId: HOST.HARBOUR_YOGA, price: 10, stripeConnectedAccountId: 11, ...means },
    )
  // A deep copy is needed here. The live arrays would be compared with themselves later, and the
  // test could not fail.
  const belongings = () =>
    structuredClone([world.boughtMemberships, world.accountCredits, world.receipts, world.bookings])

  it.each<[string, Means]>([
    ['a card', { paymentMethod: { type: 'card', id: 'pm_visa_4242' } }],
    ['credits', { boughtMembershipIds: [752] }],
  ])('paid by %s is neither charged nor given when the class is full', (_, means) => {
    // Ten others make the class full before anything is paid.
    const session = Object.assign(classIn(48), { othersBooked: 10 })
    const before = belongings()
    expect(() => buy(session.id, means)).toThrow('not enough free places')
    // Memberships, credits, receipts and bookings must all be as they were, so the free places
    // have to be checked before anything is taken or given.
    expect(belongings()).toEqual(before)
  })

  it('is neither charged nor given when the class fills up while the bank asks', () => {
    // One place is left at first, so the purchase gets past the first check and stops at the bank.
    const session = classIn(48)
    const before = belongings()
    const { payload } = buy(session.id, { paymentMethod: { type: 'card', id: 'pm_visa_3155' } })
    const { paymentTransactionId: id } = payload as { paymentTransactionId: number }
    // Filled after the purchase began and before the bank answers. This order is the point of the
    // test.
    session.othersBooked = 10

    settle(world, id, 'succeeded')
    // The bank said yes, yet the transaction fails, because the class is looked at again when the
    // payment settles.
    expect(askForTransaction(world, id)).toMatchObject({ status: 'failed', purchasedItemsCount: 0 })
    expect(belongings()).toEqual(before)
  })
})

describe('credits', () => {
  // A function, because the world does not exist yet when this block is read. The lesson costs
  // four credits.
  const song = (): Bill => ({
    hostId: HOST.KLANGWERK,
    accountId: robin.memberId,
    kind: 'session',
    price: 140,
    credits: 4,
    date: world.now(),
  })
  // The three packs start with 1, 2 and 3 credits.
  const left = () => [711, 712, 713].map(id => found(world.boughtMemberships, id).classesLeft)

  it('of several packs pay together, and only as many as are needed', () => {
    // Two packs hold 1 + 2 = 3 of the four credits. The refusal must leave both untouched, as the
    // next line checks.
    expect(() => payFromWallet(world, song(), [711, 712])).toThrow('do not cover')
    expect(left()).toEqual([1, 2, 3])
    payFromWallet(world, song(), [711, 712, 713])
    // Taken in the given order: 1, then 2, then the one still missing from the third pack, which
    // keeps 2.
    expect(left()).toEqual([0, 0, 2])
  })

  it('of promotions never pay beside real money', () => {
    const shop = { ...song(), hostId: HOST.HARBOUR_YOGA, kind: 'product', price: 30 } as const
    const [credit] = world.accountCredits
    if (!credit) throw new Error('The demo member has no credit')
    // A copy of the member's own credit that differs in id and type, so its type is what the
    // refusal is about.
    const promotion = { ...credit, id: 751, moneyCreditsType: BoughtMembershipMoneyCreditsType.PROMOTIONAL }
    world.accountCredits.push(promotion)
    expect(() => payFromWallet(world, shop, [credit.id, promotion.id])).toThrow("can't pay together")
  })
})

// The four calls build on each other in one world, so their order matters.
it('wants the documents of each account that something is bought for, once', () => {
  const buy = (buyForMemberId: number | undefined, waiverTypes: WaiverType[]) =>
    rememberBuyer(world, robin, HOST.KLANGWERK, { buyForMemberId, waiverTypes, isWaiverAccepted: true })

  expect(() => buy(undefined, [])).toThrow('privacy-policy')
  buy(undefined, ['privacy-policy'])
  // The policy was accepted in the call before and is remembered, so it need not be sent again.
  buy(undefined, [])
  // Another account starts with nothing accepted, and a child needs a waiver of its own besides
  // the policy.
  expect(() => buy(ACCOUNT.MILA, ['privacy-policy'])).toThrow('child-waiver')
})

// The one ticket is an additional one. It fills the last place, but the member has no booking and
// can still make one.
it('sends guests without the member, who can still come', () => {
  const { id: sessionId } = classIn(48)
  const order = { sessionId, accountId: robin.memberId }
  bookWithMemberships(
    world,
    { ...order, tickets: [{ isAdditionalTicket: true }] },
    { price: 24, boughtMembershipIds: [702] },
  )
  const session = found(world.sessions, sessionId)
  expect(placesTaken(world, session)).toBe(10)
  expect(findBooking(world, session, robin.memberId)).toBeUndefined()
})

// This test runs a real server with its own world, so it sends through server.world and not
// through the world set up above.
it('brings a message of the host over the socket', async () => {
  const server = await startServer()
  // The token holds just the member's id, and the server finds the member in its own list by it.
  // That is why robin from the other world works here.
  const { accessToken } = server.world.tokens.issue(robin)
  const socket = io(server.url, {
    transports: ['websocket'],
    auth: { accessToken, memberId: robin.memberId },
  })
  try {
    // The message is sent only once the connection stands, or it could go out before anyone is
    // there to receive it.
    await new Promise(resolve => socket.once('connect', () => resolve(undefined)))
    // The listener is in place before the message is sent; added afterwards, it could miss it.
    const arrived = new Promise<unknown>(resolve => socket.once('inbox-message-new', resolve))
    sendFromHost(server.world, robin, HOST.IRONLINE, 'Your bottle is at the desk')

    expect(await arrived).toEqual([
      expect.objectContaining({ hostId: HOST.IRONLINE, body: 'Your bottle is at the desk', readAt: null }),
    ])
  } finally {
    // Runs even when an expectation fails, so no open socket or server keeps the test run from
    // ending.
    socket.close()
    await server.close()
  }
})

/** @jest-environment node */
import { io } from 'socket.io-client'

import { startServer } from '../createServer'
import { BOARD, SERVICE, staffIdOf } from './appointments/boards'
import { bookAppointment, cancelAppointment } from './appointments/bookAppointment'
import { availableTimes } from './appointments/slots'
import { findEvents } from './events'
import { HOST } from './hosts'
import { PLAN } from './memberships/plans'
import { askForTransaction, pay, settle } from './payments'
import { type Member, accountsOf } from './people'
import { bookWithMemberships, cancelBooking, findBookingById } from './sessions/bookSession'
import { placesTaken } from './sessions/bookings'
import { sendFromHost } from './social/chat'
import { TEACHER } from './teachers'
import { DAY, HOUR, after } from './time'
import { type World, createWorld } from './world'

const found = <Item extends { id: number }>(items: Item[], id: number) => {
  const item = items.find(candidate => candidate.id === id)
  if (!item) throw new Error(`Nothing has the id ${id}`)
  return item
}

let world: World
let robin: Member

const upcoming = () => findEvents(world, { accounts: accountsOf(robin), isUpcoming: true }).length
const classPack = () => world.boughtMemberships.find(({ membership }) => membership.id === PLAN.YOGA_TEN)

/** A class with one place left, so many hours ahead. */
const classIn = (hours: number) => {
  const session = world.sessions.find(({ name }) => name === 'Reformer Pilates')
  if (!session) throw new Error('No class')
  const startsAt = after(world.now(), hours * HOUR)
  return Object.assign(session, {
    startsAt,
    endsAt: after(startsAt, HOUR),
    othersBooked: 9,
    isCancelled: false,
  })
}

const book = (sessionId: number) => {
  const order = { sessionId, accountId: robin.memberId, tickets: [{ isAdditionalTicket: false }] }
  const answer = bookWithMemberships(world, order, { price: 24, boughtMembershipIds: [702] })
  return findBookingById(world, (answer.payload as { id: number }).id)
}

beforeEach(() => {
  world = createWorld()
  const [first] = world.people
  if (!first) throw new Error('Nobody lives here')
  robin = first
})

it.each([
  ['in time, which gives the credits back', 13, 4],
  ['too late, which does not', 11, 2],
])('books the last place and cancels it %s', (_, hoursAhead, creditsAfterwards) => {
  const session = classIn(hoursAhead)
  const before = upcoming()

  const booking = book(session.id)
  expect(placesTaken(world, session)).toBe(10)
  expect(classPack()?.classesLeft).toBe(2)
  expect(upcoming()).toBe(before + 1)
  expect(() => book(session.id)).toThrow('There are not enough free places')

  cancelBooking(world, booking)
  expect(placesTaken(world, session)).toBe(9)
  expect(classPack()?.classesLeft).toBe(creditsAfterwards)
  expect(upcoming()).toBe(before)
})

it('keeps a booked therapist out of the free times until the appointment is cancelled', () => {
  const board = found(world.appointmentBoards, BOARD.BODYWORK)
  const service = found(world.appointmentServices, SERVICE.DEEP_TISSUE)
  const staffId = staffIdOf(TEACHER.HELEN)
  const freeTimes = () =>
    availableTimes(world, board, service, {
      from: after(world.now(), 2 * DAY),
      to: after(world.now(), 5 * DAY),
      minutes: 60,
      staffIds: [staffId],
    })
      .filter(time => time.isAvailableForSelectedStaffIds)
      .map(({ value }) => value)
  const [first = ''] = freeTimes()

  const order = {
    appointmentBoardId: board.id,
    appointmentServiceId: service.id,
    appointmentStaffId: staffId,
    startsAt: new Date(first),
    appointmentAddonIds: [],
    attendees: [{ isPaying: true }],
  }
  bookAppointment(world, robin, order, { price: 115 })
  expect(freeTimes()).not.toContain(first)

  const booked = found(world.reservations, Math.max(...world.reservations.map(({ id }) => id)))
  expect(cancelAppointment(world, booked, robin.memberId)).toMatchObject({ isCancelled: true })
  expect(freeTimes()).toContain(first)
})

describe('a payment', () => {
  const buy = jest.fn(() => [{ id: 7 }])
  const payBy = (id: string) => pay(world, { price: 20, paymentMethod: { type: 'card', id } }, buy)
  beforeEach(() => buy.mockClear())

  it('is refused with a declined card, and nothing is bought', () => {
    expect(() => payBy('pm_visa_0002')).toThrow('declined')
    expect(buy).not.toHaveBeenCalled()
  })

  it.each([
    ['confirms', true, { status: 'succeeded', purchasedItemsCount: 1 }],
    ['declines', false, { status: 'failed', purchasedItemsCount: 0 }],
  ])('waits until the member %s it at the bank', (_, isConfirmed, outcome) => {
    const { payload } = payBy('pm_visa_3155')
    const { paymentTransactionId: id } = payload as { paymentTransactionId: number }
    expect(askForTransaction(world, id)).toMatchObject({ status: 'pending', purchasedItemsCount: 0 })

    settle(world, id, isConfirmed)
    expect(askForTransaction(world, id)).toMatchObject(outcome)
  })

  it('that the device confirms is settled soon after', () => {
    const { payload } = pay(world, { price: 20, paymentMethod: { type: 'ideal' } }, buy)
    const { paymentTransactionId: id } = payload as { paymentTransactionId: number }

    expect([1, 2].map(() => askForTransaction(world, id).status)).toEqual(['pending', 'succeeded'])
    expect(buy).toHaveBeenCalledTimes(1)
  })
})

it('brings a message of the host over the socket', async () => {
  const server = await startServer()
  const { accessToken } = server.world.tokens.issue(robin)
  const socket = io(server.url, {
    transports: ['websocket'],
    auth: { accessToken, memberId: robin.memberId },
  })
  try {
    await new Promise(resolve => socket.once('connect', () => resolve(undefined)))
    const arrived = new Promise<unknown>(resolve => socket.once('inbox-message-new', resolve))
    sendFromHost(server.world, robin, HOST.IRONLINE, 'Your bottle is at the desk')

    expect(await arrived).toEqual([
      expect.objectContaining({ hostId: HOST.IRONLINE, body: 'Your bottle is at the desk', readAt: null }),
    ])
  } finally {
    socket.close()
    await server.close()
  }
})

/*
 * Lists sessions, describes a single one, and takes, queues and cancels bookings. Reads find
 * sessions in world and shape them for the accounts that accountsOf gives for the member. The
 * three booking routes and the waitlist turn the sent body into a SessionOrder through placeOrder,
 * which also remembers the buyer, and pass it to the booking functions. Price and rule checks
 * stand before placeOrder, so a refused request leaves nothing behind.
 */
import { SessionType } from '@/api/enumerations/wire'

import {
  Mismatch,
  anything,
  day,
  decimal,
  flag,
  instant,
  integer,
  listOf,
  oneOf,
  optional,
  record,
  text,
} from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import {
  buyerFields,
  membershipFields,
  moneyFields,
  priceFields,
  processorField,
} from '../http/purchaseFields'
import { found } from '../http/refusal'
import { hostApi, memberApi } from '../http/routes'
import { checkAge } from '../world/ageRestriction'
import { rememberBuyer } from '../world/buyer'
import { rulesOf } from '../world/hosts'
import { type Member, accountsOf } from '../world/people'
import { creditsFor } from '../world/prices/taxes'
import {
  type SessionOrder,
  bookWithMemberships,
  bookWithMoney,
  cancelBooking,
  findBookingById,
  findSession,
  isLateCancellation,
  joinWaitlist,
  leaveWaitlist,
} from '../world/sessions/bookSession'
import { blockedSpots, takenSpots } from '../world/sessions/bookings'
import { findSessions } from '../world/sessions/findSessions'
import { participantsOf } from '../world/sessions/participants'
import { ROOMS } from '../world/sessions/rooms'
import { groupHybrids, toBasicSession, toFullSession, toSession } from '../world/sessions/sessionRecords'
import { priceSession } from '../world/sessions/sessionPrice'
import { checkTuition, planInstallments } from '../world/sessions/tuition'
import { findTeacher } from '../world/teachers'
import type { World } from '../world/world'

/**
 * Many queries share this optional list of ids. Inside a handler the name ids means the ids from
 * the path instead, as the parameter hides this constant.
 */
const ids = optional(listOf(integer))

/**
 * The base of three layers of fields. Pay-later uses it almost as it is, the waitlist adds prices
 * and custom data, and the two paid routes also add the series and offer fields. A field added
 * here is therefore accepted by all four.
 */
const bookingFields = {
  ...buyerFields,
  /** Some calls repeat it beside the path. */
  sessionId: optional(integer),
  tickets: listOf(
    record({
      email: text,
      firstName: text,
      lastName: text,
      dateOfBirth: optional(text),
      isAdditionalTicket: flag,
      roomSpotId: optional(integer),
    }),
  ),
  totalPriceInCurrency: decimal,
  customerLocation: optional(anything),
  loadDate: text,
  tierId: optional(integer),
}

const pricedBookingFields = {
  ...bookingFields,
  ...priceFields,
  customData: optional(listOf(record({ name: optional(text), data: optional(text) }))),
}

/**
 * Kept apart from the priced fields because the waitlist does not take them. Its orders therefore
 * have isWholeSeries and offerId undefined.
 */
const paidBookingFields = {
  ...pricedBookingFields,
  createRecurringBooking: flag,
  spotfillerAttemptId: optional(integer),
}

/**
 * Spread into the money route alone, where checkTuition receives them with the rest of the body.
 */
const tuitionFields = {
  selectedTuitionId: optional(integer),
  tuitionInstallments: optional(listOf(record({ priceInCurrency: decimal, scheduledAt: text }))),
  tuitionRegistrationFee: optional(decimal),
  isTuitionRegistrationFeePaidUponBooking: optional(flag),
}

/**
 * Takes the type of rememberBuyer's fourth parameter, so the two stay in step when the buyer
 * fields change. The optional fields are those that some of the calling routes do not send.
 */
type SentBooking = Parameters<typeof rememberBuyer>[3] & {
  tickets: { isAdditionalTicket: boolean; roomSpotId: number | undefined }[]
  tierId?: number
  createRecurringBooking?: boolean
  isGuestOnlyBooking?: boolean
  spotfillerAttemptId?: number
}

/** What the calls that book or wait for a session have in common. */
const placeOrder = (world: World, member: Member, sessionId: number, sent: SentBooking): SessionOrder => {
  // Building the order has this side effect, so call placeOrder once per request and after the
  // checks. The host comes from the session, because member routes have none in their path.
  rememberBuyer(world, member, findSession(world, sessionId).hostId, sent)
  return {
    sessionId,
    accountId: sent.buyForMemberId ?? member.memberId,
    // The member's own ticket is sent even when only guests come.
    tickets: sent.isGuestOnlyBooking
      ? sent.tickets.filter(({ isAdditionalTicket }) => isAdditionalTicket)
      : sent.tickets,
    tierId: sent.tierId,
    isWholeSeries: sent.createRecurringBooking,
    offerId: sent.spotfillerAttemptId,
  }
}

export const sessionRoutes = [
  hostApi.get(
    'sessions',
    {
      query: {
        ...pageQuery,
        groupHybridSessions: optional(flag),
        isNotClosed: optional(flag),
        isNotCancelled: optional(flag),
        locationIds: ids,
        teacherIds: ids,
        tagIds: ids,
        daysOfWeek: ids,
        childMemberIds: ids,
        dateFrom: optional(instant),
        dateTo: optional(instant),
        currentTime: optional(instant),
        sessionType: optional(oneOf(...Object.values(SessionType))),
      },
    },
    ({ world, member, host, query }) => {
      // Worked out once and reused for each session in the list and for the other halves of
      // hybrids.
      const accounts = accountsOf(member)
      const sessions = findSessions(world, host, query).map(session => toSession(world, session, accounts))
      // A missing flag and a false one both give the plain list.
      if (!query.groupHybridSessions) return toPage(sessions, query)
      // Looks in world rather than in the filtered list, so the other half of a hybrid can be
      // shown even when the query left it out.
      const halfOf = (id: number) => toSession(world, findSession(world, id), accounts)
      // Grouping has to come before paging. Otherwise two halves could land on different pages,
      // and the page would count halves instead of groups.
      return toPage(groupHybrids(sessions, halfOf), query)
    },
  ),
  hostApi.get(
    'sessions/count',
    {
      query: { dateFrom: day, locationIds: ids, isNotCancelled: optional(flag), isNotClosed: optional(flag) },
    },
    ({ world, host, query }) => {
      // Runs the same search once per session type and keeps just the length. The day is turned
      // into a Date because the search takes one, and sessionType is added to the caller's own
      // filters.
      const count = (sessionType: SessionType) =>
        findSessions(world, host, { ...query, dateFrom: new Date(query.dateFrom), sessionType }).length
      return {
        semestersCount: count(SessionType.SEMESTER),
        coursesCount: count(SessionType.COURSE),
        workshopsCount: count(SessionType.SPECIAL_EVENT_NEW),
        trainingsCount: count(SessionType.RETREAT),
      }
    },
  ),
  hostApi.get(
    'sessions/workout-compatible/:workoutId',
    { query: pageQuery },
    ({ world, member, host, ids, query }) =>
      toPage(
        findSessions(world, host, { dateFrom: world.now(), isNotCancelled: true })
          .filter(session => session.workoutId === ids.workoutId)
          .map(session => toSession(world, session, accountsOf(member))),
        query,
      ),
  ),
  hostApi.get('rooms/:roomId', {}, ({ ids }) => found(ROOMS[ids.roomId], 'Room')),
  hostApi.get(
    'tuitions/:tuitionId/upcoming-installments',
    {
      query: { totalTuitionPriceInCurrency: decimal, numberOfTicketsToBuy: integer, buyForMemberId: integer },
    },
    ({ world, host, ids, query }) =>
      planInstallments(world, host, ids.tuitionId, query.totalTuitionPriceInCurrency),
  ),

  memberApi.get(
    'sessions/:sessionId',
    { query: { childMemberIds: ids, buyForMemberId: optional(integer), tierId: optional(integer) } },
    ({ world, member, ids, query }) =>
      toFullSession(world, findSession(world, ids.sessionId), accountsOf(member), query.tierId),
  ),
  memberApi.get('sessions/:sessionId/basic', { query: { childMemberIds: ids } }, ({ world, member, ids }) =>
    toBasicSession(world, findSession(world, ids.sessionId), accountsOf(member)),
  ),
  memberApi.get(
    'sessions/:sessionId/payment-plan',
    { query: { includeFixedDate: flag } },
    ({ world, ids }) => findSession(world, ids.sessionId).paymentPlan,
  ),
  memberApi.get('sessions/:sessionId/tiers', {}, ({ world, ids }) => findSession(world, ids.sessionId).tiers),
  memberApi.get(
    'sessions/:sessionId/is-restricted',
    { query: { forMemberId: integer } },
    ({ world, member, ids, query }) => {
      // A restriction on the session itself wins. The age rules are looked at only when there is
      // none, and then for forMemberId, who may be someone other than the caller.
      const { rules, restriction } = findSession(world, ids.sessionId)
      if (!restriction) return checkAge(rules, member, query.forMemberId)
      return { hasRestrictedAccess: true, reasonType: restriction, anyChildHasAccess: false }
    },
  ),
  memberApi.get('sessions/:sessionId/taken-spots', {}, ({ world, ids }) =>
    takenSpots(world, findSession(world, ids.sessionId)),
  ),
  memberApi.get('sessions/:sessionId/blocked-spots', {}, ({ world, ids }) =>
    blockedSpots(findSession(world, ids.sessionId)),
  ),
  memberApi.get(
    'sessions/:sessionId/workout-compatible/participants',
    { query: pageQuery },
    ({ world, member, ids, query }) =>
      toPage(participantsOf(world, findSession(world, ids.sessionId), accountsOf(member)), query),
  ),

  memberApi.post(
    'sessions/:sessionId/pay',
    {
      body: record({
        ...paidBookingFields,
        ...moneyFields,
        ...processorField,
        ...tuitionFields,
        isPaymentPlanUsed: optional(flag),
      }),
    },
    ({ world, member, ids, body }) => {
      // The checks run from cheap to costly: membership rule, price, tuition. Each can end the
      // request before the buyer is remembered or a spot is booked.
      const session = findSession(world, ids.sessionId)
      if (session.rules.requireMembershipBooking) throw new Mismatch('This session takes memberships only')
      const price = priceSession(world, member.memberId, session, body)
      // checkTuition returns nothing when no tuition applies, and the full price is then due.
      // Otherwise its own figure replaces that price.
      const dueNow = checkTuition(world, session, body) ?? price
      // The body comes first so that the amount worked out above overrides any price field the app
      // sent under the same name. The host is likewise the session's own.
      const payment = { ...body, ...dueNow, hostId: session.hostId }
      // The arguments are evaluated before the call, so the buyer is remembered before booking
      // starts.
      return bookWithMoney(world, placeOrder(world, member, session.id, body), payment)
    },
  ),
  memberApi.post(
    'sessions/:sessionId/membership-pay',
    { body: record({ ...paidBookingFields, ...membershipFields, isGuestOnlyBooking: flag }) },
    ({ world, member, ids, body }) => {
      // Priced in money first, as in the money route, then converted by creditsFor. This is the
      // one route that sends isGuestOnlyBooking, so only here can placeOrder drop the member's own
      // ticket.
      const session = findSession(world, ids.sessionId)
      const price = priceSession(world, member.memberId, session, body)
      return bookWithMemberships(world, placeOrder(world, member, session.id, body), {
        price: creditsFor(world, session.hostId, price),
        boughtMembershipIds: body.boughtMembershipIds,
      })
    },
  ),
  memberApi.post(
    'sessions/:sessionId/pay-later',
    { body: record({ ...bookingFields, totalPriceInCurrency: oneOf(0) }) },
    ({ world, member, ids, body }) => {
      // The body accepts no total other than 0, and the booking goes through the money path with a
      // price of 0. That is why priceSession is not called here.
      const { hostId, rules } = findSession(world, ids.sessionId)
      // Thrown before placeOrder, so a session that must be paid at once leaves the buyer details
      // as they were.
      if (!rules.enableCheckoutPayLaterBooking) throw new Mismatch('This session is paid when it is booked')
      return bookWithMoney(world, placeOrder(world, member, ids.sessionId, body), { hostId, price: 0 })
    },
  ),

  memberApi.post(
    'session-bookings-waitlists',
    {
      body: record({
        ...pricedBookingFields,
        ...moneyFields,
        sessionId: integer,
        isPaymentPlanUsed: flag,
        boughtMembershipIds: ids,
      }),
    },
    ({ world, member, body }) => {
      // The returned price is dropped. The call is made for its checks, and whatever it throws
      // stops the member from joining the list.
      priceSession(world, member.memberId, findSession(world, body.sessionId), body)
      return joinWaitlist(world, placeOrder(world, member, body.sessionId, body))
    },
  ),
  memberApi.delete('session-bookings-waitlists/:entryId', {}, ({ world, ids }) =>
    leaveWaitlist(world, ids.entryId),
  ),

  memberApi.get('session-bookings/:bookingId', {}, ({ world, ids }) => {
    // A booking holds just the session's id, so the name, start and teacher are reached in two
    // steps: booking to session, then session to its first teacher.
    const session = findSession(world, findBookingById(world, ids.bookingId).sessionId)
    // An empty teacher list asks for id 0, which keeps the argument a number and leaves the
    // missing case to found.
    const teacher = found(findTeacher(session.teacherIds[0] ?? 0), 'Teacher')
    return {
      startsAt: session.startsAt.toISOString(),
      session: { sessionName: session.name, teacher: { firstName: teacher.firstName } },
    }
  }),
  memberApi.get('session-bookings/:bookingId/cancellation-penalty-check', {}, ({ world, ids }) => {
    // This route only reports; the delete route below does the cancelling.
    const booking = findBookingById(world, ids.bookingId)
    const isLate = isLateCancellation(world, booking)
    const { chargesLateCancellations } = rulesOf(world, findSession(world, booking.sessionId).hostId)
    // A penalty needs both a late cancellation and a host who charges for it. If the host does not
    // charge, a late booking gives true for the first field and false for the second.
    return { isLateCancellation: isLate, chargeLateCancellationPenalty: isLate && chargesLateCancellations }
  }),
  memberApi.delete(
    'session-bookings/:bookingId',
    { query: { deleteForMemberId: integer } },
    ({ world, ids }) => cancelBooking(world, findBookingById(world, ids.bookingId)),
  ),
]

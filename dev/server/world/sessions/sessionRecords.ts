/*
 * Turns stored sessions into the records that the app receives. `toSession` makes the common part,
 * and `toBasicSession` and `toFullSession` spread it and add or replace fields. Fullness, statuses
 * and waitlist numbers come from bookings.ts at the moment of the call, so a record is a snapshot.
 * `groupHybrids` works on finished records and joins the two halves of a hybrid class.
 */
import { PriceTypes, SessionStatus } from '@/api/enumerations/wire'
import type {
  BasicSession,
  FullSession,
  GroupedHybridSession,
  HostSession,
  OnlineTwin,
  Session,
  SessionMemberStatus,
} from '@/api/records/sessions'

import { found } from '../../http/refusal'
import type { Account } from '../people'
import { PLACES } from '../places'
import { findTeacher } from '../teachers'
import { iso } from '../time'
import type { World } from '../world'
import {
  findBooking,
  findWaitlistEntry,
  isClosed,
  isFull,
  isTierFull,
  isWaitlistFull,
  peopleWaiting,
  placesTaken,
} from './bookings'
import { findRoomId } from './rooms'
import { ticketPriceOf } from './sessionPrice'
import type { StoredSession } from './storedSession'

/**
 * The same meeting serves every online session.
 */
const MEETING = { zoomLink: 'https://meet.example/harbour', password: 'namaste' }

const placeOf = (session: StoredSession) =>
  found(
    PLACES.find(place => place.id === session.placeId),
    'Location',
  )

const teachersOf = (session: StoredSession) => session.teacherIds.map(id => found(findTeacher(id), 'Teacher'))

/**
 * Undefined for a session that isn't hybrid.
 */
const twinOf = (world: World, session: StoredSession) =>
  session.twinId === null ? undefined : world.sessions.find(({ id }) => id === session.twinId)

/** The session's own standing; the accounts' standings come beside it. */
const statusesOf = (world: World, session: StoredSession): SessionStatus[] => {
  // The waitlist is reported as full only when the session is full as well. `isWaitlistFull` also
  // holds for a session without a waitlist, which would otherwise carry that status while places
  // are free.
  const isSessionFull = isFull(world, session)
  return [
    ...(session.isCancelled ? [SessionStatus.SESSION_CANCELLED] : []),
    ...(isClosed(world, session) ? [SessionStatus.SESSION_CLOSED] : []),
    ...(isSessionFull ? [SessionStatus.SESSION_FULL] : []),
    ...(isSessionFull && isWaitlistFull(world, session) ? [SessionStatus.WAITLIST_FULL] : []),
  ]
}

/**
 * Accounts that neither have a booking nor wait get no entry. A booking for guests only doesn't
 * count, because `findBooking` skips it.
 */
const memberStatuses = (world: World, session: StoredSession, accounts: Account[]): SessionMemberStatus[] =>
  accounts.flatMap(member => {
    const booking = findBooking(world, session, member.id)
    const waiting = findWaitlistEntry(world, session, member.id)
    if (!booking && !waiting) return []
    // A booking outranks a waitlist entry in the status, though both ids are sent. Members stand
    // behind all the others: with 4 of them waiting, the place is 5.
    return {
      member,
      sessionId: session.id,
      sessionStatus: booking ? SessionStatus.SESSION_BOOKED : SessionStatus.WAITLIST_BOOKED,
      sessionBookingId: booking?.id ?? null,
      sessionBookingWaitlistId: waiting?.id ?? null,
      roomSpotId: booking?.spotIds[0] ?? null,
      placeInWaitlist: waiting ? session.othersWaiting + 1 : null,
    }
  })

export const toSession = (world: World, session: StoredSession, accounts: Account[]): Session => {
  // The twin is needed for the member statuses too: they cover both halves, and the `sessionId` of
  // each tells which half was booked.
  const twin = twinOf(world, session)
  // The record has room for one teacher, so the first counts; `toBasicSession` sends the whole
  // list beside it.
  const [teacher] = teachersOf(session)
  return {
    id: session.id,
    type: session.type,
    sessionName: session.name,
    topImage1: session.picture,
    topImage2: null,
    startsAt: iso(session.startsAt),
    endsAt: iso(session.endsAt),
    durationMinutes: session.minutes,
    daysOfWeekOccurences: session.occurrences.map(({ dayOfWeek }) => dayOfWeek),
    location: session.isOnline ? '' : placeOf(session).locationName,
    locationId: session.placeId,
    inPerson: !session.isOnline,
    teacher: teacher ?? null,
    salesCutoff: session.salesCutoff,
    isCancelled: session.isCancelled,
    deletedAt: null,
    allowWaitlist: session.hasWaitlist,
    sessionStatus: statusesOf(world, session),
    sessionMemberStatuses: [session, ...(twin ? [twin] : [])].flatMap(half =>
      memberStatuses(world, half, accounts),
    ),
    capacity: session.capacity,
    numberOfBookings: placesTaken(world, session),
    ticketsSold: placesTaken(world, session),
    waitlistCapacity: session.waitlistCapacity,
    numberOfWaitlistBookings: peopleWaiting(world, session),
    roomId: findRoomId(session.room),
    room: session.room,
    onlineSessionId: session.isOnline ? null : session.twinId,
    inPersonSessionId: session.isOnline ? session.twinId : null,
    onlineSession: twin && !session.isOnline ? toOnlineTwin(twin) : null,
  }
}

/**
 * Carries just the name and the meeting. A full record would call `toSession` for the twin, whose
 * twin is this session again.
 */
const toOnlineTwin = (twin: StoredSession): OnlineTwin => ({ sessionName: twin.name, ...MEETING })

const hostOf = (world: World, session: StoredSession) =>
  found(
    world.hosts.find(host => host.id === session.hostId),
    'Host',
  )

export const toBasicSession = (world: World, session: StoredSession, accounts: Account[]): BasicSession => {
  const { id, name, profileImage } = hostOf(world, session)
  // A session without a workout has null here, which matches no workout and ends as null in the
  // record.
  const workout = world.workouts.find(workout => workout.id === session.workoutId)
  // Fields after the spread replace or extend the common ones. Place and meeting exclude each
  // other: an online session has a meeting and no `locationInfo`. `semester` is null unless the
  // session has weekly occurrences.
  return {
    ...toSession(world, session, accounts),
    level: session.about,
    host: { id, name, profileImage },
    teachers: teachersOf(session),
    locationInfo: session.isOnline ? null : placeOf(session),
    zoomLink: session.isOnline ? MEETING.zoomLink : null,
    password: session.isOnline ? MEETING.password : null,
    semester: session.occurrences.length > 0 ? { occurrences: session.occurrences } : null,
    courseClasses: session.classes.map(startsAt => ({ startsAt: iso(startsAt) })),
    workout: workout ? { id: workout.id, workoutName: workout.workoutName } : null,
  }
}

export const toFullSession = (
  world: World,
  session: StoredSession,
  accounts: Account[],
  tierId?: number,
): FullSession => {
  // Unlike `toBasicSession`, the record keeps only the host's id under `host` and puts the name
  // and image into fields of their own.
  const host = hostOf(world, session)
  // The pricing and restriction fields are defaults for a plain class, and `session.rules` has to
  // stay last to override them. For Community Jam it turns the fixed price type into a dynamic one
  // from 0 to 30. `tierId` decides both `tierFull` and the ticket price, and an id that the
  // session lacks makes `ticketPriceOf` throw.
  return {
    ...toSession(world, session, accounts),
    host: { id: host.id },
    hostName: host.name,
    hostImage: host.profileImage,
    locationInfo: session.isOnline ? null : placeOf(session),
    semester: session.occurrences.length > 0 ? { occurrences: session.occurrences } : null,
    loadDate: iso(world.now()),
    sessionFull: isFull(world, session),
    waitlistFull: isWaitlistFull(world, session),
    tierFull: isTierFull(session, tierId),
    defaultTierName: session.tiers[0]?.name ?? null,
    ticketPriceType: PriceTypes.FIXED_PRICE,
    fixedTicketPrice: ticketPriceOf(session, tierId),
    dynamicTicketPriceMin: null,
    dynamicTicketPriceMax: null,
    priceInEventCredits: session.credits,
    fixedTicketPricePriceRules: [],
    requireMembershipBooking: false,
    disableMemberships: false,
    customQuestions: [],
    enableCheckoutRecurringBooking: false,
    enableCheckoutPayLaterBooking: false,
    isRestrictedByAge: false,
    minEligibleAge: null,
    maxEligibleAge: null,
    isTuitionExclusive: false,
    tuitionId: null,
    isTuitionRegistrationFeePaidUponBooking: false,
    ...session.rules,
  }
}

/** Puts the two halves of each hybrid class into one entry. */
export const groupHybrids = (
  sessions: Session[],
  halves: (id: number) => Session | undefined,
): HostSession[] =>
  sessions.flatMap((session): HostSession[] => {
    // The in-person half stands for both.
    if (session.inPersonSessionId)
      return sessions.some(({ id }) => id === session.inPersonSessionId) ? [] : [session]
    // An online half reaches this line never: it is dropped when its in-person half is in the
    // list, and otherwise stays as a single entry. The other half comes from `halves` and not from
    // the list, so a pair forms even if a filter removed the online session. If it isn't found,
    // the in-person session stands alone.
    const online = session.onlineSessionId ? halves(session.onlineSessionId) : undefined
    return [online ? toPair(session, online) : session]
  })

const toPair = (inPerson: Session, online: Session): GroupedHybridSession => {
  // `id` and `inPerson` describe one half only, so they are taken out; the id returns as
  // `inPersonSessionId`.
  const { id, inPerson: _, ...shared } = inPerson
  // The pair is full only when both halves are. With 20 of 20 in the room and 8 of 50 online, both
  // full statuses are removed, so the entry still shows as bookable. Other statuses, such as a
  // cancellation, are taken from the in-person half.
  const isPairFull = [inPerson, online].every(half => half.sessionStatus.includes(SessionStatus.SESSION_FULL))
  return {
    ...shared,
    sessionStatus: isPairFull
      ? inPerson.sessionStatus
      : inPerson.sessionStatus.filter(
          status => status !== SessionStatus.SESSION_FULL && status !== SessionStatus.WAITLIST_FULL,
        ),
    inPersonSessionId: id,
    onlineSessionId: online.id,
    inPersonSession: inPerson,
    onlineSession: online,
  }
}

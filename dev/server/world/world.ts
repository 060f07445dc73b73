/*
 * Gathers the server's whole state in one mutable object and fills it with the records that are
 * there from the start. One reading of the clock dates the seeds, and what is built first is
 * handed to what refers to it: hosts to sessions and comments, sessions to bookings and offers,
 * plans to memberships, workouts to scorings. The end-to-end tests change the same object,
 * sometimes by putting a new array in a field, so code that works on it has to read the field anew
 * instead of keeping an array from earlier.
 */
import type { Host } from '@/api/records/hosts'
import type { BoughtMembership } from '@/api/records/memberships'
import type { CourseView } from '@/api/records/ondemand'
import type { BillingAddress } from '@/api/records/payments'

import { BOARDS, SERVICES, type StoredBoard, type StoredService } from './appointments/boards'
import {
  type AppointmentWaitlistEntry,
  type StoredReservation,
  createReservations,
} from './appointments/createReservations'
import { type OpenSetup, type SavedCard, createCards } from './createCards'
import { type StoredLock, createLocks } from './createLocks'
import { FAQ, type FaqEntry } from './faq'
import { HOST, type HostRules, createHostRules, createHosts } from './hosts'
import type { AccountCredit } from './memberships/credits'
import { createAccountCredits, createOwnedMemberships } from './memberships/ownedMemberships'
import { type Plan, createPlans } from './memberships/plans'
import { type Offer, createOffers } from './offers'
import { type StoredCourse, createCourses } from './ondemand/createCourses'
import { type StoredVideo, createVideos } from './ondemand/createVideos'
import { ACCOUNT, type Member, createPeople } from './people'
import { PLACE } from './places'
import { type Ranking, createRankings } from './rankings'
import { createSessions } from './sessions/createSessions'
import { createOwnBookings } from './sessions/ownBookings'
import type { Booking, WaitlistEntry } from './sessions/storedBooking'
import type { StoredSession } from './sessions/storedSession'
import { type GiftCard, type Product, createProducts } from './shop/products'
import { type StoredComment, createComments, createPosts } from './social/createFeed'
import { type StoredMessage, createMessages } from './social/createMessages'
import { DAY, after } from './time'
import { Tokens } from './tokens'
import type { PlayedPayment, Receipt, Transaction } from './transactions'
import {
  type StoredScoring,
  type StoredWorkout,
  createScorings,
  createWorkouts,
} from './workouts/createWorkouts'

/** Everything the server knows. It lives in memory and starts anew with the server. */
export type World = {
  /**
   * A function, not a date: tokens get it to ask for the time as it passes, while the seeds are
   * dated once from a single reading.
   */
  now: () => Date
  /**
   * One counter serves every kind of record, so an id it gave for one list does not turn up again
   * in another.
   */
  newId: () => number
  /** Tells the app of a member something at once, over the socket. */
  announce: (member: { memberId: number }, event: string, value: unknown) => void
  isInMaintenance: boolean

  /**
   * The account tests find the member they have logged in as at index 0, so the order of the seeds
   * matters.
   */
  people: Member[]
  /**
   * Made with the same array as `people`. Putting a new array in that field would not reach the
   * one handed over here.
   */
  tokens: Tokens
  pushTokens: Set<string>
  pushTopics: Map<string, boolean>
  faq: FaqEntry[]
  hiddenFromLeaderboards: Set<number>
  /** By account, host and document. */
  acceptedWaivers: Set<string>
  addresses: ({ id: number; memberId: number } & BillingAddress)[]
  /** By account and host. */
  homeLocations: Map<string, number>

  hosts: Host[]
  /** What each host has set beyond its record: taxes, fees, ways to pay, feature flags. */
  hostRules: Map<number, HostRules>
  locks: StoredLock[]
  rankings: Ranking[]
  offers: Offer[]
  products: Product[]
  giftCards: GiftCard[]

  sessions: StoredSession[]
  /**
   * This and `waitlist` are filled by spreading what createOwnBookings returns, so its property
   * names have to match these two.
   */
  bookings: Booking[]
  waitlist: WaitlistEntry[]

  appointmentBoards: StoredBoard[]
  appointmentServices: StoredService[]
  reservations: StoredReservation[]
  appointmentWaitlist: AppointmentWaitlistEntry[]

  plans: Plan[]
  boughtMemberships: BoughtMembership[]
  accountCredits: AccountCredit[]
  cards: SavedCard[]
  cardSetups: OpenSetup[]
  transactions: Transaction[]
  /** What a test wants the next payments to do. */
  playedPayments: PlayedPayment[]
  /** What members paid by money, with the totals as charged. The newest is the last. */
  receipts: Receipt[]

  videos: StoredVideo[]
  /** By member and video, as the next. */
  boughtVideos: Set<string>
  /**
   * Keys are written as member, slash, video: Robin's seeds come from 101, 201 and 302, each put
   * behind the account id.
   */
  favouriteVideos: Set<string>
  courses: StoredCourse[]
  /**
   * Keeps when a rental began, not when it ends. Robin starts with two: one begun 6 days before
   * the world was made, the other 2.5 days, which is 60 hours.
   */
  courseRentals: { memberId: number; courseId: number; rentedAt: Date }[]
  courseViews: ({ memberId: number; courseId: number } & CourseView)[]

  workouts: StoredWorkout[]
  scorings: StoredScoring[]

  /**
   * The type is taken from createPosts, so a change to what that returns carries over to here.
   */
  posts: ReturnType<typeof createPosts>
  comments: StoredComment[]
  /** By member and post. */
  likes: Set<string>
  messages: StoredMessage[]
}

/**
 * What can be given from outside is the clock and the way to the socket; the rest starts from the
 * seeds.
 */
type WorldOptions = Partial<Pick<World, 'now' | 'announce'>>

/** Ids of what members make; everything that is there from the start has lower ones. */
const FIRST_NEW_ID = 1_000_000

/**
 * Without options the world runs on the real clock and announcements go nowhere. FAQ, BOARDS and
 * SERVICES are module constants, so two worlds in one process hold the same arrays: to alter one
 * world, put a new array in its field, as the appointment tests do with `map`.
 */
export const createWorld = ({ now = () => new Date(), announce = () => {} }: WorldOptions = {}): World => {
  let lastId = FIRST_NEW_ID
  // Read once, so that the seeds agree on the day even if midnight passes while they are made.
  const today = now()
  const people = createPeople()
  const hosts = createHosts()
  const plans = createPlans(today)
  // Sessions take the time zone of their host; a host id that is not in the list falls back to
  // UTC.
  const sessions = createSessions(today, hostId => hosts.find(({ id }) => id === hostId)?.timeZone ?? 'UTC')
  // Has to come after the sessions it books and before the offers, which are made from its
  // bookings.
  const own = createOwnBookings(sessions, today)
  const workouts = createWorkouts(today)
  const posts = createPosts(today)
  return {
    now,
    // The assignment gives back the raised value, so the first new id is 1,000,001 and
    // FIRST_NEW_ID itself is not handed out.
    newId: () => (lastId += 1),
    announce,
    isInMaintenance: false,

    people,
    tokens: new Tokens(people, now),
    pushTokens: new Set(),
    pushTopics: new Map(),
    faq: FAQ,
    hiddenFromLeaderboards: new Set(),
    acceptedWaivers: new Set(),
    addresses: [],
    homeLocations: new Map([[`${ACCOUNT.ROBIN}/${HOST.IRONLINE}`, PLACE.IRONLINE_DUMBO]]),

    hosts,
    hostRules: createHostRules(),
    locks: createLocks(),
    rankings: createRankings(today),
    offers: createOffers(sessions, own.bookings, today),
    products: createProducts(),
    giftCards: [],

    sessions,
    ...own,

    appointmentBoards: BOARDS,
    appointmentServices: SERVICES,
    reservations: createReservations(today),
    appointmentWaitlist: [],

    plans,
    boughtMemberships: createOwnedMemberships(plans, today),
    accountCredits: createAccountCredits(),
    cards: createCards(today),
    cardSetups: [],
    transactions: [],
    playedPayments: [],
    receipts: [],

    videos: createVideos(today),
    boughtVideos: new Set([`${ACCOUNT.ROBIN}/503`]),
    favouriteVideos: new Set([101, 201, 302].map(id => `${ACCOUNT.ROBIN}/${id}`)),
    courses: createCourses(),
    courseRentals: [
      { memberId: ACCOUNT.ROBIN, courseId: 2, rentedAt: after(today, -6 * DAY) },
      { memberId: ACCOUNT.ROBIN, courseId: 4, rentedAt: after(today, -2.5 * DAY) },
    ],
    courseViews: [],

    workouts,
    scorings: createScorings(workouts, today),

    posts,
    comments: createComments(today, posts, hosts),
    likes: new Set([`${ACCOUNT.ROBIN}/2`]),
    messages: createMessages(today),
  }
}

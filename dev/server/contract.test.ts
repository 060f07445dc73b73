/** @jest-environment node */
import * as app from '@/api'
import type { ApiSet } from '@/api/clients/createApiSet'
import { readErrorBody } from '@/api/core/errors'
import type { PagingRequestContext } from '@/api/core/request'
import type { AppointmentAttendee } from '@/api/records/appointmentBookings'
import type { User } from '@/api/records/user'
import { connectTo } from '@/api/testing/ServerConnection'
import { buildConfig } from '@/config/buildConfig'

import { startServer } from './createServer'
import type { LocalServer } from './localServer'
import { BOARD, SERVICE, staffIdOf } from './world/appointments/boards'
import { EMAIL_CODE } from './world/emailCodes'
import { HOST } from './world/hosts'
import { PLAN } from './world/memberships/plans'
import { ACCOUNT, DEMO_MEMBER } from './world/people'
import { PLACE } from './world/places'
import { isFull } from './world/sessions/bookings'
import { ROOM } from './world/sessions/rooms'
import { TUITION } from './world/sessions/specials'
import { TEACHER } from './world/teachers'
import { DAY, after, dateIn, iso } from './world/time'

/**
 * Types alone: the table of calls is checked against what the API module exports, so an operation
 * added there stops the type check until it has an entry below.
 */
type Api = typeof app

/** Everything that first takes its arguments and then sends one request. */
type Operation = Exclude<
  {
    /**
     * An export keeps its name if calling it gives another function that returns a promise;
     * otherwise it becomes never, which drops out of the union once the type is indexed by its own
     * keys. The never[] parameters let an operation with any argument list match.
     */
    [Name in keyof Api]: Api[Name] extends (...args: never[]) => (...args: never[]) => Promise<unknown>
      ? Name
      : never
  }[keyof Api],
  'authenticatedRequest' | 'authenticatedPagingRequest' | 'createApiInstance'
>

/**
 * Filled in by beforeAll, so nothing may read these three while the module loads. That is why
 * whatever depends on them below is a function, while the constants hold plain values.
 */
let server: LocalServer
let api: ApiSet
let user: User

/**
 * Second step of the operations that act for the signed-in member: they have their arguments
 * already and get the client, the user and no page parameter, so a paged request starts at its
 * first page. The client and the user are read at the time of the call, after beforeAll has set
 * them.
 */
const member = <Result>(fetcher: (context: PagingRequestContext<never>) => Promise<Result>) =>
  fetcher({ api: api.authenticatedApi, user, pageParam: undefined })

/**
 * The same record signs in, so a request that names this address speaks of the member who sends
 * it.
 */
const { email } = DEMO_MEMBER
/**
 * The yoga host takes the name hostId so that requests can pass it in shorthand. A request to
 * another host has to name that host, and must not pick up this one by a spread.
 */
const { HARBOUR_YOGA: hostId, IRONLINE, KLANGWERK, STILLWATER } = HOST

// The steps build on each other: the clients need the server's address, signing in needs the
// clients and the changed configuration, and Auth needs the answer.
beforeAll(async () => {
  server = await startServer()
  api = connectTo(server.url)
  const { outsideUrl } = server
  // Changes the imported object in place, so that other modules holding it see the new values too.
  // The store and address lookups then go to the address that the server gave for them.
  Object.assign(buildConfig, {
    API_VERSION: 'v3',
    API_ITUNES: outsideUrl,
    API_GOOGLE_PLAY: outsideUrl,
    API_IP_FIND: outsideUrl,
  })
  // One sign-in serves the whole file. Its tokens and user must therefore stay valid when the
  // world is reset before a test.
  const answer = await app.signInUser(api.basicAuthApi)(DEMO_MEMBER)
  user = answer.user
  // Operations may reach for this shared instance by themselves, and the entry for
  // refreshAccessToken reads its tokens from it.
  app.Auth.getInstance().setApi(api)
  app.Auth.getInstance().setAuth(answer)
})
// A server left listening could keep the Jest process from ending.
afterAll(() => server.close())
// Several calls change or remove what others need: one deletes the member's account, others cancel
// booking 801 or delete the reservation. With a fresh world for each test, the order of the table
// doesn't matter.
beforeEach(() => server.reset())

/**
 * Taken once, so that the dates and windows below hang on the same moment even if the run passes
 * midnight.
 */
const now = new Date()
const yesterday = dateIn(now, -1, 'UTC')

/** One that is ahead and not booked yet. */
const findSession = (name: string, { isTaken = false } = {}) => {
  // Read at the call, since the server doesn't exist yet when the module loads.
  const { world } = server
  // The start must lie more than two days ahead. By default the session must have room; with
  // isTaken it must be full, as the waitlist needs. A session with an entry in world.bookings is
  // passed over, whoever made the booking.
  const session = world.sessions.find(
    candidate =>
      candidate.name === name &&
      candidate.startsAt > after(now, 2 * DAY) &&
      isFull(world, candidate) === isTaken &&
      !world.bookings.some(({ sessionId }) => sessionId === candidate.id),
  )
  // Stops here with the name, so that a change in the demo world shows up as such and not as a
  // request with a missing id.
  if (!session) throw new Error(`No such session called ${name}`)
  return session.id
}

/**
 * Without "as const" the type would widen from 'card' to string.
 */
const card = { paymentMethod: { type: 'card', id: 'pm_visa_4242' } } as const
/**
 * Appointments are paid to account 14, while the other payments that name an account give 11. The
 * account therefore stays out of the shared card.
 */
const bodyworkCard = { ...card, stripeConnectedAccountId: 14 }
/**
 * Answers to the host's questions, keyed by number. createMemberChild sends its answers in another
 * form, as a list of id and value.
 */
const customer = { customerFields: { 1: 'A stiff knee' } }
/**
 * What purchases of several kinds have in common. The waiver types are read from the enumeration,
 * so one added there is sent along without a change here.
 */
const buyer = {
  ...customer,
  isWaiverAccepted: true,
  waiverTypes: Object.values(app.WaiverType),
  signature: null,
}
/**
 * Kept apart from the buyer because some requests, such as payLater, go out without price rules.
 */
const price = { appliedPriceRuleIds: [] }

/**
 * A function, because it searches the running server's world. A caller that puts its own sessionId
 * after the spread still sets off this search, so a free Sunrise Vinyasa must exist for those
 * tests as well.
 */
const ticket = () => ({
  ...buyer,
  sessionId: findSession('Sunrise Vinyasa'),
  tickets: [{ email, firstName: 'Robin', lastName: 'Hale', isAdditionalTicket: false }],
  loadDate: iso(now),
})

/**
 * The total of 14 goes with the one ticket above. An order for another session overrides both
 * after the spread, as the one for Open Wheel does with 45.
 */
const booking = () => ({ ...ticket(), ...price, totalPriceInCurrency: 14, createRecurringBooking: false })

/** Of the demo world. */
const RETREAT = 19002
const BOOKING = 801
/**
 * The review test can't use just any booking: its answer must not be empty, so this one has to
 * carry a review from the start.
 */
const REVIEWED_BOOKING = 809
/**
 * Separate tests read, review and delete this reservation, which works only because the world is
 * reset between them.
 */
const RESERVATION = 861

/**
 * One paying attendee and no guest, which agrees with numberOfAttendees: 1 in the request for
 * price rules.
 */
const attendees: AppointmentAttendee[] = [
  { isGuest: false, isPaying: true, memberId: ACCOUNT.ROBIN, appointmentAddonIds: [], customerFields: {} },
]

/**
 * The pair belongs together. A request for another service at this board overrides serviceId after
 * the spread.
 */
const board = { boardId: BOARD.BODYWORK, serviceId: SERVICE.DEEP_TISSUE }
/**
 * The window opens two days from now and closes seven days from now, so it spans five days.
 */
const week = { ...board, from: iso(after(now, 2 * DAY)), to: iso(after(now, 7 * DAY)) }

/** A slot that the server offers, as the wizard would take it. */
const appointment = async (boardId: number = BOARD.BODYWORK, serviceId: number = SERVICE.DEEP_TISSUE) => {
  // The default service is booked with add-on 1, so its slot must last 75 minutes: 60 and the
  // quarter of an hour. For another service the list of add-ons stays empty and the duration is
  // left out.
  const isMassage = serviceId === SERVICE.DEEP_TISSUE
  // Hot stones take a quarter of an hour more.
  const durationInMinutes = isMassage ? 75 : undefined
  // The answer is a list of lists, and the first is used. If there is none, times is undefined and
  // the search ends in the error below.
  const [times] = await member(
    app.getAppointmentBoardAvailableTimes({ ...week, boardId, serviceId, durationInMinutes }),
  )
  // A slot can be offered and still not be bookable, so both marks have to be absent. The first
  // that passes is taken, in the server's order.
  const time = times?.find(({ isTaken, isCutOff }) => !isTaken && !isCutOff)
  // Without this, a world with no free slot would surface as a puzzling refusal of a booking
  // without a start.
  if (!time) throw new Error('No free time')
  return {
    ...buyer,
    appointmentAddonIds: isMassage ? [1] : [],
    attendees,
    appointmentBoardId: boardId,
    appointmentServiceId: serviceId,
    startsAt: time.value,
  }
}

/**
 * Joins the first reservation that holds exactly one other attendee. It is looked up at each call,
 * since its id belongs to the server's world; if none is found, the id sent is 0.
 */
const joined = () => ({
  ...buyer,
  attendees,
  appointmentAddonIds: [],
  appointmentReservationId: server.world.reservations.find(({ others }) => others === 1)?.id ?? 0,
})

/**
 * 140 is the price with the add-on that appointment() puts in by default. Requests without it, or
 * those that join a group, set their own price after this spread.
 */
const forAppointment = { priceInCurrency: 140, appliedPriceRuleIds: [], isDepositPayment: false }
/**
 * The price goes with this plan, so a caller that changes membershipId has to change
 * priceInCurrency too.
 */
const plan = { ...buyer, ...price, membershipId: PLAN.YOGA_TEN, priceInCurrency: 120 }
/**
 * Shared by the card payment and the payment with a membership, so that both buy the same video at
 * the same price.
 */
const video = { ...buyer, videoId: 102, priceInCurrency: 4 }
const listed = { hostId, pageSize: 10 }
/**
 * Serves the comments and, with a commentId added, the replies to one of them. The constant type
 * keeps 'DESC' from widening to string.
 */
const comments = { postId: 1, sort: 'DESC', pageSize: 20 } as const
/**
 * The value is sent as a string. Component 11 is also the one whose leaderboard is asked for
 * further down.
 */
const score = { workoutScoringComponents: [{ workoutComponentId: 11, primaryValue: '90' }] }
/**
 * The day as New York has it, not as UTC does: at 02:00 UTC it is still the evening before there,
 * and a request for the UTC date would ask for tomorrow's workouts.
 */
const today = dateIn(now, 0, 'America/New_York')
/**
 * Two of the card operations need a setup intent that the server knows. Each opens its own, since
 * one from an earlier test is gone after the reset.
 */
const openSetup = async () => (await member(app.createSetupIntentForNewCard({}))).setupIntentId

/** Each operation once, with arguments as the screens send them. */
const calls: Record<Operation, () => Promise<unknown>> = {
  // Here the client comes first and the arguments second. The operations that go through member()
  // take them the other way round.
  signInUser: () => app.signInUser(api.basicAuthApi)(DEMO_MEMBER),
  refreshAccessToken: () => {
    // Uses the token that Auth has held since beforeAll, since the server has to recognise it.
    const { refreshToken = '' } = app.Auth.getInstance().heldTokens ?? {}
    return app.refreshAccessToken(api.basicAuthApi)({ refreshToken })
  },
  sendResetPasswordRequest: () => app.sendResetPasswordRequest(api.bareApi)({ email }),
  // Nothing asks for a code first, so the world's fixed code has to be accepted as it is. The call
  // also changes the password that DEMO_MEMBER signs in with, which the next reset undoes.
  resetPassword: () =>
    app.resetPassword(api.bareApi)({ newPassword: 'Welcome2', userEmail: email, code: EMAIL_CODE }),
  getSignUpPasswordStrengthRequirements: () => app.getSignUpPasswordStrengthRequirements(api.bareApi)(),
  getResetPasswordStrengthRequirements: () =>
    app.getResetPasswordStrengthRequirements(api.bareApi)({ email, code: EMAIL_CODE }),
  // Signs up with an address other than the demo member's, who has an account already.
  signUpUser: () =>
    app.signUpUser(api.bareApi)({
      userInfo: {
        email: 'ada@plavern.test',
        firstName: 'Ada',
        lastName: 'Bell',
        phoneNumber: '+442079460999',
      },
      password: 'Welcome1',
      hostIds: [hostId],
    }),
  sendVerificationEmail: () => app.sendVerificationEmail(api.bareApi)({ email }),
  verifyEmail: () => app.verifyEmail(api.bareApi)({ email, code: EMAIL_CODE }),
  getHealthCheck: () => app.getHealthCheck(api.bareApi)(),
  getMinimalNativeVersion: () => app.getMinimalNativeVersion({ api: api.bareApi })(),
  getLatestUpdatePromptTimestamp: () => app.getLatestUpdatePromptTimestamp({ api: api.bareApi })(),
  getLatestStoreVersion: () => app.getLatestStoreVersion(api.bareApi)('app.plavern.member'),
  getIpInfo: () => app.getIpInfo(api.bareApi)('key'),

  getUser: () => app.getUser(api.authenticatedApi)(),
  updateUser: () => member(app.updateUser({ firstName: 'Robin', lastName: 'Hale-Moss' })),
  updateUserPhone: () => member(app.updateUserPhone({ phoneNumber: '+442079460124' })),
  updateUserEmail: () => member(app.updateUserEmail({ email: 'robin.hale@plavern.test' })),
  updateUserPhoto: () => member(app.updateUserPhoto('iVBORw0KGgo=')),
  // Removes the very member that the other tests act as; they depend on the reset to bring the
  // account back.
  deleteUserAccount: () => member(app.deleteUserAccount()),
  getFAQ: () => member(app.getFAQ()),
  postDeviceToken: () =>
    member(
      app.postDeviceToken({
        deviceToken: 'a/b',
        devicePlatform: 'ios',
        appHostIds: null,
        corporateId: null,
        iosBundleId: 'app.plavern.member',
        firebaseProjectName: '',
      }),
    ),
  // The token holds a slash, which has to be escaped wherever a request puts it into its path.
  deleteDeviceToken: () => member(app.deleteDeviceToken('a/b')),
  getMemberSmsContacts: () => member(app.getMemberSmsContacts([hostId])),

  getHosts: () => member(app.getHosts({ hostIds: [hostId, IRONLINE] })),
  getCorporateHosts: () => member(app.getCorporateHosts({ corporateId: 1 })),
  getMemberFollowingHosts: () => member(app.getMemberFollowingHosts()),
  // This search takes its coordinates as strings, whereas unlockHostKisiLock takes numbers.
  getHostsBySearchParams: () =>
    member(app.getHostsBySearchParams({ query: 'yoga', latitude: '51.5', longitude: '-0.1', pageSize: 10 })),
  assignMemberToHost: () => member(app.assignMemberToHost({ hostIds: [HOST.RED_GATE] })),
  getHost: () => member(app.getHost(hostId)),
  getHostFeatureFlags: () => member(app.getHostFeatureFlags(hostId)),
  getHostEntitiesCounts: () => member(app.getHostEntitiesCounts(hostId, yesterday)),
  getHostMemberWaiversStatus: () => member(app.getHostMemberWaiversStatus(hostId, [ACCOUNT.MILA])),
  getHostPaymentMethods: () => member(app.getHostPaymentMethods(hostId)),
  getHostMemberFees: () =>
    member(app.getHostMemberFees({ hostId, paymentMethodType: 'card', priceInCurrency: 20 })),
  getHostStripeAccount: () =>
    member(app.getHostStripeAccount({ hostId, buyForMemberId: ACCOUNT.ROBIN, productId: 3, variantId: 31 })),
  getMemberHostLatestPaymentMethod: () =>
    member(
      app.getMemberHostLatestPaymentMethod({
        hostId,
        stripeConnectedAccountId: 11,
        paymentMethodType: 'card',
      }),
    ),
  getMemberIdForUserEmail: () => member(app.getMemberIdForUserEmail({ hostId, userEmail: email })),
  // Asks a host other than the usual one, because the answer must not be empty and so there must
  // be fields for children.
  getHostCustomerFields: () =>
    member(app.getHostCustomerFields({ hostId: KLANGWERK, isChildOnly: true, preserveDateOfBirth: true })),
  getAskAtCheckoutCustomerFields: () =>
    member(
      app.getAskAtCheckoutCustomerFields({ hostId, forMemberId: ACCOUNT.ROBIN, preserveDateOfBirth: true }),
    ),
  getHostLocations: () => member(app.getHostLocations({ hostId, homeLocationsOnly: false })),
  getMemberHomeLocation: () => member(app.getMemberHomeLocation({ hostId: IRONLINE, childMemberIds: [] })),
  getHostVisits: () => member(app.getHostVisits({ hostId })),
  getHostTeachers: () => member(app.getHostTeachers({ hostId, pageSize: 20 })),
  getHostTeachersByIds: () => member(app.getHostTeachersByIds({ hostId, teacherIds: [TEACHER.AMARA] })),
  getHostTags: () => member(app.getHostTags({ hostId, types: ['session'], pageSize: 6 })),
  getHostTagsByIds: () => member(app.getHostTagsByIds({ hostId, tagIds: [11] })),
  getHostEmailTemplates: () => member(app.getHostEmailTemplates(hostId)),
  getHostKisiLocks: () => member(app.getHostKisiLocks({ hostId: IRONLINE })),
  getHostKisiLockVisitPaymentMethods: () =>
    member(app.getHostKisiLockVisitPaymentMethods({ hostId: IRONLINE, lockId: 2 })),
  // Sends the phone's position and what pays for the visit: one event credit of bought membership
  // 706. Lock 2 is the one whose payment methods the entry above asks for.
  unlockHostKisiLock: () =>
    member(
      app.unlockHostKisiLock({
        hostId: IRONLINE,
        lockId: 2,
        location: { latitude: 40.7, longitude: -74 },
        visitPurchaseDetails: { priceInEventCredits: 1, boughtMembershipId: 706, openAreaVisitTypeId: 1 },
        isRetry: false,
      }),
    ),
  calculateVat: () => app.calculateVat(api.bareApi)({ price: 24, hostId, productId: 1 }),

  getMemberGeneratedKey: () => member(app.getMemberGeneratedKey(IRONLINE)),
  listCustomerRankings: () =>
    member(
      app.listCustomerRankings({
        hostId: IRONLINE,
        pageSize: 2,
        isActive: true,
        sortBy: 'activeFrom',
        sortOrder: 'DESC',
      }),
    ),
  getCustomerMemberRanking: () =>
    member(app.getCustomerMemberRanking({ hostId: IRONLINE, customerRankingMemberId: 1 })),
  getLatestMemberSpotfillerAttempt: () => member(app.getLatestMemberSpotfillerAttempt({ hostId: IRONLINE })),
  getMemberSpotfillerAttempt: () =>
    member(app.getMemberSpotfillerAttempt({ hostId: IRONLINE, attemptId: 1 })),

  getHostProducts: () => member(app.getHostProducts({ hostId, categoryId: 1 })),
  getHostProductsCategories: () => member(app.getHostProductsCategories({ hostId })),
  getHostProduct: () => member(app.getHostProduct({ hostId, productId: 4 })),
  getHostProductInventories: () => member(app.getHostProductInventories({ hostId, productId: 4 })),
  payProduct: () =>
    member(
      app.payProduct({
        ...customer,
        ...card,
        hostId,
        productId: 3,
        variantId: 31,
        priceInCurrency: 48,
        appliedPriceRuleIds: [],
        stripeConnectedAccountId: 11,
      }),
    ),
  // Bought membership 752 pays 17 here, and 10 and 4 in the tests for a plan and a video. As the
  // world is reset in between, it never has to cover the sum of 31.
  payProductWithMembership: () =>
    member(
      app.payProductWithMembership({
        ...customer,
        hostId,
        productId: 8,
        variantId: 84,
        locationId: PLACE.HARBOUR_LOFT,
        priceInCurrency: 17,
        boughtMembershipIds: [752],
      }),
    ),
  getGiftCardChoices: () => member(app.getGiftCardChoices({ hostId })),
  // Both amounts are strings here, unlike the prices in the other payments.
  payGiftCard: () =>
    member(
      app.payGiftCard({
        ...customer,
        ...card,
        hostId,
        priceInCurrency: '50',
        valueInCurrency: '50',
        shouldSendEmailToRecipient: false,
        stripeConnectedAccountId: 11,
      }),
    ),
  getGiftCard: async () => {
    // The id of a gift card is known only from the answer to its purchase, so this entry runs
    // another one first. The cast is needed because the table types its answers as unknown.
    const { payload } = (await calls.payGiftCard()) as { payload: { id: number } }
    return member(app.getGiftCard({ hostId, giftCardId: payload.id }))
  },

  // Takes a function that returns the arguments, not the arguments themselves.
  getHostSessions: () =>
    member(
      app.getHostSessions(() => ({
        hostId,
        timezone: 'Europe/London',
        pageSize: 10,
        groupHybridSessions: true,
        isNotClosed: false,
        isNotCancelled: false,
        tagIds: [11, 12],
        dateFrom: iso(now),
        dateTo: iso(after(now, 7 * DAY)),
      })),
    ),
  getHostSessionsCount: () =>
    member(
      app.getHostSessionsCount({ hostId, dateFrom: yesterday, isNotCancelled: true, isNotClosed: true }),
    ),
  getWorkoutCompatibleHostSessions: () =>
    member(app.getWorkoutCompatibleHostSessions({ hostId: IRONLINE, workoutId: 1, pageSize: 10 })),
  getHostRoom: () => member(app.getHostRoom({ hostId, roomId: ROOM.REFORMER })),
  getUpcomingTuitionInstallments: () =>
    member(
      app.getUpcomingTuitionInstallments({
        hostId: KLANGWERK,
        tuitionId: TUITION.PIANO,
        totalTuitionPriceInCurrency: 480,
        numberOfTicketsToBuy: 1,
        buyForMemberId: ACCOUNT.MILA,
      }),
    ),
  // The retreat serves this request and those for its tiers, its payment plan and its restriction.
  // The demo world must keep all of these on the one session, or an answer comes back empty.
  getMemberSession: () =>
    member(app.getMemberSession({ sessionId: RETREAT, childMemberIds: [ACCOUNT.MILA], tierId: 2 })),
  getMemberBasicSession: () => member(app.getMemberBasicSession(RETREAT)),
  getSessionPaymentPlan: () => member(app.getSessionPaymentPlan(RETREAT)),
  getSessionTiers: () => member(app.getSessionTiers(RETREAT)),
  getIsSessionRestricted: () => member(app.getIsSessionRestricted(RETREAT, ACCOUNT.ROBIN)),
  getSessionTakenSpots: () => member(app.getSessionTakenSpots({ sessionId: findSession('Night Ride') })),
  getSessionBlockedSpots: () => member(app.getSessionBlockedSpots({ sessionId: findSession('Night Ride') })),
  getWorkoutCompatibleSessionParticipants: () =>
    member(
      app.getWorkoutCompatibleSessionParticipants({ sessionId: findSession('Barbell Basics'), pageSize: 10 }),
    ),
  paySession: () =>
    member(
      app.paySession({
        ...booking(),
        ...card,
        stripeConnectedAccountId: 11,
        paymentProcessor: 'stripe',
        isPaymentPlanUsed: false,
      }),
    ),
  paySessionWithMembership: () =>
    member(
      app.paySessionWithMembership({ ...booking(), isGuestOnlyBooking: false, boughtMembershipIds: [702] }),
    ),
  payLater: () =>
    member(app.payLater({ ...ticket(), sessionId: findSession('Friday Band'), totalPriceInCurrency: 0 })),
  addMemberSessionBookingsWaitlist: () => {
    // Leaves createRecurringBooking out of the order, as a request for the waitlist has no such
    // field.
    const { createRecurringBooking, ...request } = booking()
    // Replaces the free session that booking() found with a full one of the same name, so the
    // world needs both.
    const sessionId = findSession('Sunrise Vinyasa', { isTaken: true })
    return member(app.addMemberSessionBookingsWaitlist({ ...request, sessionId, isPaymentPlanUsed: false }))
  },
  cancelMemberSessionBookingsWaitlist: () => member(app.cancelMemberSessionBookingsWaitlist(851)),
  getMemberSessionBooking: () => member(app.getMemberSessionBooking(BOOKING)),
  checkMemberSessionBookingCancellationStatus: () =>
    member(app.checkMemberSessionBookingCancellationStatus({ sessionBookingId: BOOKING })),
  cancelMemberSessionBooking: () =>
    member(app.cancelMemberSessionBooking({ sessionBookingId: BOOKING, deleteForMemberId: ACCOUNT.ROBIN })),

  getMemberEvents: () =>
    member(app.getMemberEvents({ type: 'past', sort: 'DESC', pageSize: 5, includeLateCancelled: true })),
  getCustomerReview: () => member(app.getCustomerReview({ sessionBookingId: REVIEWED_BOOKING })),
  submitCustomerReview: () =>
    member(app.submitCustomerReview({ appointmentReservationId: RESERVATION, grade: 4, comment: '' })),
  getMemberChildren: () => member(app.getMemberChildren()),
  createMemberChild: () =>
    member(
      app.createMemberChild({
        firstName: 'Uma',
        lastName: 'Hale',
        autoGenerateEmail: true,
        customerFields: [{ id: 3, value: '2019-04-02' }],
      }),
    ),
  createChildParentRequest: () => member(app.createChildParentRequest({ email })),
  getChildBookingsCount: () => member(app.getChildBookingsCount({ type: 'upcoming' })),
  getChildBookings: () => member(app.getChildBookings({ childMemberId: ACCOUNT.MILA, type: 'upcoming' })),
  deleteChildBooking: () => member(app.deleteChildBooking({ childMemberId: ACCOUNT.MILA, bookingId: 807 })),

  getAppointmentBoards: () => member(app.getAppointmentBoards(STILLWATER)),
  getAppointmentBoardServices: () => member(app.getAppointmentBoardServices(BOARD.BODYWORK)),
  getAppointmentBoardServicePriceRules: () =>
    member(
      app.getAppointmentBoardServicePriceRules({ ...board, appointmentAddonIds: [1], numberOfAttendees: 1 }),
    ),
  // The start must be that of an existing reservation, or nothing matches. It is found by the same
  // condition as in joined(), a single other attendee.
  getAppointmentBoardServiceMatchingReservation: () =>
    member(
      app.getAppointmentBoardServiceMatchingReservation({
        ...board,
        serviceId: SERVICE.SMALL_GROUP,
        startsAt: iso(server.world.reservations.find(({ others }) => others === 1)?.startsAt ?? now),
      }),
    ),
  getAppointmentBoardVenues: () =>
    member(app.getAppointmentBoardVenues({ ...board, includeUnavailable: true })),
  getAppointmentBoardRandomVenue: () => member(app.getAppointmentBoardRandomVenue(board)),
  getAppointmentBoardStaff: () => member(app.getAppointmentBoardStaff({ ...board, venueId: -1 })),
  getAppointmentBoardAvailableTimes: () => member(app.getAppointmentBoardAvailableTimes(week)),
  getIsAppointmentBoardServiceRestricted: () =>
    member(app.getIsAppointmentBoardServiceRestricted({ serviceId: SERVICE.DEEP_TISSUE })),
  // Takes a start that the server really offers. Four occurrences at steps of seven days put the
  // last one 21 days after the first.
  getAppointmentReservationOverlaps: async () =>
    member(
      app.getAppointmentReservationOverlaps({
        hostId: STILLWATER,
        appointmentBoardId: BOARD.BODYWORK,
        appointmentServiceId: SERVICE.DEEP_TISSUE,
        appointmentVenueId: null,
        appointmentStaffId: staffIdOf(TEACHER.HELEN),
        additionalAppointmentStaffId: null,
        startsAt: (await appointment()).startsAt,
        durationInMinutes: 60,
        recurringBooking: { mode: 'after_max_ocurrences', intervalInDays: 7, maxOcurrences: 4 },
      }),
    ),
  getMemberAppointmentReservations: () => member(app.getMemberAppointmentReservations([STILLWATER])),
  getAppointmentReservation: () => member(app.getAppointmentReservation(RESERVATION)),
  deleteAppointmentReservation: () =>
    member(app.deleteAppointmentReservation({ appointmentReservationId: RESERVATION })),
  // Booked without a payment, so it uses the board and service for trial lessons and sends no
  // price.
  bookAppointmentReservation: async () =>
    member(app.bookAppointmentReservation(await appointment(BOARD.TRIAL_LESSON, SERVICE.TRIAL_LESSON))),
  payAppointmentReservation: async () =>
    member(
      app.payAppointmentReservation({
        ...(await appointment()),
        ...forAppointment,
        ...bodyworkCard,
      }),
    ),
  // The later keys win: the add-on is dropped and the price falls from 140 to 115, so the add-on
  // accounts for 25. The slot was still looked up for 75 minutes, which leaves room enough for the
  // service alone.
  payAppointmentReservationWithMembership: async () =>
    member(
      app.payAppointmentReservationWithMembership({
        ...(await appointment()),
        ...forAppointment,
        appointmentAddonIds: [],
        priceInCurrency: 115,
        boughtMembershipIds: [708],
      }),
    ),
  joinAppointmentReservation: () => {
    // Joining without a payment needs a reservation of the open studio, so its id replaces the one
    // that joined() picked.
    const reservation = server.world.reservations.find(({ serviceId }) => serviceId === SERVICE.OPEN_STUDIO)
    return member(
      app.joinAppointmentReservation({ ...joined(), appointmentReservationId: reservation?.id ?? 0 }),
    )
  },
  joinPayAppointmentReservation: () =>
    member(
      app.joinPayAppointmentReservation({
        ...joined(),
        ...forAppointment,
        ...bodyworkCard,
        priceInCurrency: 40,
      }),
    ),
  joinPayAppointmentReservationWithMembership: () =>
    member(
      app.joinPayAppointmentReservationWithMembership({
        ...joined(),
        ...forAppointment,
        priceInCurrency: 40,
        boughtMembershipIds: [708],
      }),
    ),
  joinAppointmentWaitlist: async () =>
    member(
      app.joinAppointmentWaitlist({
        ...(await appointment()),
        appointmentStaffId: null,
        appointmentVenueId: null,
      }),
    ),
  // Joins the waitlist first, because the id to delete exists only in the answer. No cast is
  // needed, since this calls the operation itself and not its entry in the table.
  deleteAppointmentWaitlistReservation: async () => {
    const request = { ...(await appointment()), appointmentStaffId: null, appointmentVenueId: null }
    const { waitlistRequestId } = await member(app.joinAppointmentWaitlist(request))
    return member(
      app.deleteAppointmentWaitlistReservation({ appointmentWaitlistReservationId: waitlistRequestId }),
    )
  },

  getHostMemberships: () =>
    member(
      app.getHostMemberships({ ...listed, types: ['package-events', 'subscription'], childMemberIds: [] }),
    ),
  getHostFeaturedMembershipsForAppointments: () =>
    member(
      app.getHostFeaturedMembershipsForAppointments({
        ...listed,
        appointmentServiceId: SERVICE.PRIVATE_YOGA,
      }),
    ),
  getVideoFeaturedMemberships: () => member(app.getVideoFeaturedMemberships({ ...listed, videoId: 102 })),
  getHostMembershipsExists: () => member(app.getHostMembershipsExists({ hostId, offersOnly: true })),
  getHostHasBoughtMembershipWithGuestPasses: () =>
    member(app.getHostHasBoughtMembershipWithGuestPasses({ hostId: IRONLINE })),
  getMembership: () => member(app.getMembership({ membershipId: PLAN.YOGA_SEASON })),
  getMembershipPaymentPlan: () => member(app.getMembershipPaymentPlan(PLAN.YOGA_SEASON)),
  getIsMembershipRestricted: () => member(app.getIsMembershipRestricted(PLAN.MUSIC_YOUTH, ACCOUNT.ROBIN)),
  payMembership: () =>
    member(
      app.payMembership({
        ...plan,
        ...card,
        stripeConnectedAccountId: 11,
        paymentProcessor: 'stripe',
        isPaymentPlanUsed: false,
        isGift: false,
        includesFreeTrial: false,
        autoBookSessionsWithMembership: [{ sessionId: findSession('Sunrise Vinyasa'), loadDate: iso(now) }],
      }),
    ),
  // Sends 10 twice, as the price and as the sum that the buyer chose. Both come after the spread,
  // which would otherwise send the 120 of another plan.
  payMembershipWithMembership: () =>
    member(
      app.payMembershipWithMembership({
        ...plan,
        membershipId: PLAN.YOGA_FRIENDS,
        priceInCurrency: 10,
        userSelectedDynamicPriceInCurrency: 10,
        boughtMembershipIds: [752],
      }),
    ),
  getMemberBoughtMemberships: () =>
    member(app.getMemberBoughtMemberships({ pageSize: 5, hostIds: [hostId], order: { createdAt: 'DESC' } })),
  getMemberBoughtMembership: () => member(app.getMemberBoughtMembership({ boughtMembershipId: 701 })),
  getSessionCompatibleBoughtMemberships: () =>
    member(
      app.getSessionCompatibleBoughtMemberships({ sessionId: findSession('Sunrise Vinyasa'), tickets: 1 }),
    ),
  getAppointmentCompatibleBoughtMemberships: () =>
    member(
      app.getAppointmentCompatibleBoughtMemberships({
        appointmentServiceId: SERVICE.DEEP_TISSUE,
        appointmentDate: '',
        attendees,
      }),
    ),
  getMembershipCompatibleBoughtMemberships: () =>
    member(app.getMembershipCompatibleBoughtMemberships({ hostId, buyForMemberId: ACCOUNT.ROBIN })),
  getCollectionVideosCompatibleBoughtMemberships: () =>
    member(app.getCollectionVideosCompatibleBoughtMemberships({ hostId, buyForMemberId: ACCOUNT.ROBIN })),
  getProductCompatibleBoughtMemberships: () => member(app.getProductCompatibleBoughtMemberships({ hostId })),
  transferMembership: () =>
    member(app.transferMembership({ boughtMembershipId: 701, targetMembershipId: PLAN.YOGA_UNLIMITED })),
  cancelMembershipRenewal: () =>
    member(app.cancelMembershipRenewal({ boughtMembershipId: 701, reasonType: 'traveling-more' })),
  getReferralLink: () => member(app.getReferralLink(hostId)),
  getReferredList: () => member(app.getReferredList({ pageSize: 10 })),
  getPrivacySettings: () => member(app.getPrivacySettings()),
  updatePrivacySettings: () => member(app.updatePrivacySettings({ excludeFromWorkoutsLeaderboards: true })),
  getSettingsPushNotifications: () => member(app.getSettingsPushNotifications()),
  updateSettingsPushNotificationsAll: () =>
    member(app.updateSettingsPushNotificationsAll({ isEnabled: false })),
  updateSettingsPushNotificationsTopic: () =>
    member(app.updateSettingsPushNotificationsTopic({ topic: 'SPOTFILLER_OFFER', isEnabled: true })),
  signContractAgreement: () =>
    member(app.signContractAgreement({ boughtMembershipId: 710, signature: 'Robin Vale' })),
  getBoughtMembershipSeriesCompatibility: () =>
    member(
      app.getBoughtMembershipSeriesCompatibility({
        boughtMembershipId: 701,
        sessionId: findSession('Sunrise Vinyasa'),
        numberOfTickets: 1,
      }),
    ),
  getPaymentTransactionStatus: async () => {
    // Overrides the session and its total together, and names no card, since this payment goes
    // through another processor than the card payments.
    const order = { ...booking(), sessionId: findSession('Open Wheel'), totalPriceInCurrency: 45 }
    const answer = await member(
      app.paySession({ ...order, paymentProcessor: 'yappy', isPaymentPlanUsed: false }),
    )
    // The status can be asked for only by the transaction's number, which this payment hands out.
    // The cast picks the form of the answer that carries it.
    const { paymentTransactionId } = answer.payload as { paymentTransactionId: number }
    return member(app.getPaymentTransactionStatus({ paymentTransactionId, purchaseType: 'session' }))
  },
  getAccountCredits: () => member(app.getAccountCredits({ hostId })),
  // Adds the card's last digits to the shared payment method, which doesn't hold them.
  rechargeCredits: () =>
    member(
      app.rechargeCredits({
        hostId,
        amount: 25,
        paymentMethod: { ...card.paymentMethod, cardData: { last4: '4242' } },
      }),
    ),
  verifyDiscountCode: () =>
    member(
      app.verifyDiscountCode({
        hostId,
        price: 0,
        accessCode: 'welcome10',
        membershipId: PLAN.YOGA_SEASON,
        isCustomGiftCard: false,
        isMembershipProrated: false,
      }),
    ),

  getMemberCards: () => member(app.getMemberCards({ hostIds: [hostId, IRONLINE] })),
  getMemberMissingCardInfo: () => member(app.getMemberMissingCardInfo({})),
  createSetupIntentForNewCard: () => member(app.createSetupIntentForNewCard({})),
  // The connected account is given twice, by Stripe's name and by number, and the two must mean
  // the same account.
  createSetupIntentForExistingCard: () =>
    member(
      app.createSetupIntentForExistingCard({
        hostId,
        stripeConnectedAccount: 'acct_harbour',
        stripeConnectedAccountId: 11,
        paymentMethodId: 'pm_visa_4242',
      }),
    ),
  addMemberCardFromSetupIntent: async () =>
    member(
      app.addMemberCardFromSetupIntent({
        hostIds: [hostId],
        setupIntentId: await openSetup(),
        formerCards: undefined,
      }),
    ),
  saveCardFromSetupIntent: async () =>
    member(
      app.saveCardFromSetupIntent({ hostId, stripeConnectedAccountId: 11, setupIntentId: await openSetup() }),
    ),

  getHostVideoCollections: () => member(app.getHostVideoCollections({ hostId, videoCount: 5, pageSize: 5 })),
  getHostCollection: () => member(app.getHostCollection({ ...listed, collectionId: 1 })),
  getHostVideo: () => member(app.getHostVideo({ hostId, collectionVideoId: 102 })),
  setVideoWatchedSeconds: () =>
    member(app.setVideoWatchedSeconds({ hostId, collectionVideoId: 102, secondsWatched: 5 })),
  // No video is added beforehand, so the demo world has to start with a favourite for this answer
  // not to be empty.
  getMemberFavoriteVideos: () => member(app.getMemberFavoriteVideos({ pageSize: 5 })),
  addToFavorites: () => member(app.addToFavorites({ hostId, videoId: 102 })),
  removeFromFavorites: () => member(app.removeFromFavorites({ hostId, videoId: 101 })),
  payVideo: () => member(app.payVideo({ ...video, ...card, stripeConnectedAccountId: 11 })),
  payVideoWithMembership: () => member(app.payVideoWithMembership({ ...video, boughtMembershipIds: [752] })),
  getOndemandContent: () => member(app.getOndemandContent([hostId])),
  getHostCourses: () => member(app.getHostCourses({ hostId })),
  getHostCourse: () => member(app.getHostCourse({ hostId, courseId: 1 })),
  getHostCoursesExist: () => member(app.getHostCoursesExist({ hostId })),
  getCourseAuth: () => member(app.getCourseAuth({ hostId, courseId: 1 })),
  getCourseViews: async () => {
    // Watches a video of the course first, so that there is something to report in a freshly reset
    // world.
    await calls.setCourseVideoWatchedSeconds()
    return member(app.getCourseViews({ hostId, courseId: 1 }))
  },
  getCourseRentals: () => member(app.getCourseRentals()),
  payCourse: () =>
    member(
      app.payCourse({
        ...buyer,
        ...card,
        hostId,
        courseId: 1,
        priceInCurrency: 39,
        stripeConnectedAccountId: 11,
      }),
    ),
  getCourseVideo: () => member(app.getCourseVideo({ hostId, videoId: 101 })),
  setCourseVideoWatchedSeconds: () =>
    member(app.setCourseVideoWatchedSeconds({ hostId, courseId: 1, courseVideoId: 101, secondsWatched: 5 })),
  getCourseAudio: () => member(app.getCourseAudio({ hostId, audioId: 103 })),
  setCourseAudioWatchedSeconds: () =>
    member(app.setCourseAudioWatchedSeconds({ hostId, courseAudioId: 103, secondsWatched: 5 })),
  getPdf: () => member(app.getPdf({ hostId, pdfId: 104 })),
  getQuiz: () => member(app.getQuiz({ hostId, quizId: 105 })),
  // The numbers nest: question 1050 belongs to quiz 105, and option 10500 to that question.
  submitQuizAnswers: () =>
    member(
      app.submitQuizAnswers({
        hostId,
        quizId: 105,
        answers: [{ quizId: 105, questionId: 1050, optionId: 10500, memberId: ACCOUNT.ROBIN }],
      }),
    ),

  // The same day at both ends asks for one day, so the world needs a workout for today.
  getWorkouts: () =>
    member(app.getWorkouts({ hostId: IRONLINE, dateFrom: today, dateTo: today, pageSize: 2 })),
  getWorkout: () => member(app.getWorkout({ hostId: IRONLINE, workoutId: 1 })),
  getWorkoutScorings: () => member(app.getWorkoutScorings({ hostId: IRONLINE, pageSize: 10 })),
  getWorkoutScoringsCount: () => member(app.getWorkoutScoringsCount(IRONLINE)),
  saveWorkoutScoring: () => member(app.saveWorkoutScoring({ hostId: IRONLINE, workoutId: 1, ...score })),
  // Changes scoring 600 of the demo world, not the one that saveWorkoutScoring makes, which
  // doesn't outlast its test.
  updateWorkoutScoring: () =>
    member(app.updateWorkoutScoring({ hostId: IRONLINE, workoutScoringId: 600, note: 'Better', ...score })),
  getWorkoutComponents: () => member(app.getWorkoutComponents({ hostId: IRONLINE, pageSize: 10 })),
  getWorkoutComponentScorings: () =>
    member(app.getWorkoutComponentScorings({ hostId: IRONLINE, workoutComponentItemId: 2, pageSize: 10 })),
  getWorkoutComponentScoringsChart: () =>
    member(
      app.getWorkoutComponentScoringsChart({
        hostId: IRONLINE,
        workoutComponentItemId: 2,
        period: 30,
        timeZone: 'Europe/Rome',
      }),
    ),
  // Takes the id of a component within a workout, as the scores do. The two requests above take
  // the id of a component item, which is another number.
  getWorkoutComponentLeaderboard: () =>
    member(app.getWorkoutComponentLeaderboard({ hostId: IRONLINE, workoutComponentId: 11, pageSize: 10 })),

  getFeedsByAuthor: () => member(app.getFeedsByAuthor({ hostIds: [hostId, IRONLINE], pageSize: 3 })),
  getPost: () => member(app.getPost({ postId: 1 })),
  likePost: () => member(app.likePost({ postId: 1, like: true })),
  putPollAnswer: () => member(app.putPollAnswer({ questionId: 1, optionId: 2 })),
  getPostComments: () => member(app.getPostComments(comments)),
  getPostCommentReplies: () => member(app.getPostCommentReplies({ ...comments, commentId: 100 })),
  commentPost: () => member(app.commentPost({ postId: 1, comment: 'Yes!' })),
  replyComment: () => member(app.replyComment({ postId: 1, commentId: 100, reply: 'Me too' })),
  getChatList: () => member(app.getChatList({ sort: 'DESC', pageSize: 50, hostIds: [hostId, STILLWATER] })),
  getMessagesWithHost: () => member(app.getMessagesWithHost({ hostId, sort: 'DESC', pageSize: 50 })),
  postSendMessage: () => member(app.postSendMessage({ hostId, message: 'Hello' })),
  postMarkMessagesRead: () => member(app.postMarkMessagesRead({ hostId })),
  reportInappropriateContent: () => member(app.reportInappropriateContent({ hostId, contentType: 'chat' })),
}

/** Nothing to show, and rightly so. */
const EMPTY: Operation[] = ['getHostEmailTemplates', 'getMemberMissingCardInfo']

/**
 * Decides whether a screen would have anything to show. It looks through a wrapping payload and
 * through an object that holds nothing but one list.
 */
const isEmpty = (answer: unknown): boolean => {
  // The outer list alone counts: [[]] has a length of one, so it isn't empty.
  if (Array.isArray(answer)) return answer.length === 0
  // A bare 0, false or null counts as empty, as does an operation that answers with nothing.
  if (typeof answer !== 'object' || answer === null) return !answer
  // Whatever stands beside the payload is ignored: { payload: [], total: 3 } is empty.
  if ('payload' in answer) return isEmpty(answer.payload)
  const lists = Object.values(answer).filter(Array.isArray)
  // { items: [] } is empty, but { items: [], next: null } isn't, because of its second key. An
  // object without keys isn't empty either, as it holds no list.
  return lists.length === 1 && Object.keys(answer).length === 1 && isEmpty(lists[0])
}

/** A request's own error can't travel between Jest's processes. */
const throwServersWords = (failure: unknown) => {
  // Prefers the body that the server sent, written out as JSON; a failure without one, such as a
  // lost connection, is turned into text. Either way a plain Error is thrown, so a failed call
  // never passes for an answer.
  const body = readErrorBody(failure)
  throw new Error(body ? JSON.stringify(body) : String(failure))
}

// Each entry becomes a test of its own, named after its operation, so a failure points to one
// request.
it.each(Object.entries(calls))('%s', async (name, call) => {
  const answer = await call().catch(throwServersWords)

  // A call may succeed and still break the contract, so what the server noted is checked as well.
  // Comparing with an empty list makes Jest print the violations themselves.
  expect(server.violations).toEqual([])
  // Judges only the operations whose names start with "get"; others may answer with nothing. The
  // comparison works both ways: an operation listed in EMPTY fails as soon as it returns
  // something, so the list can't go stale.
  if (name.startsWith('get')) expect(isEmpty(answer)).toBe(EMPTY.some(empty => empty === name))
})

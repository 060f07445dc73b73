/*
 * Holds the appointment boards and their services as constant data, plus the arithmetic that turns
 * teacher and place ids into the staff and venue ids used in bookings. A service points to its
 * board by boardId, and a board lists the teachers and places it can use. Service records are
 * built through one helper that fills in defaults, so an entry states just what is special about
 * it. The id functions come in pairs that undo each other, and callers must know which kind of id
 * they hold, since all of them are plain numbers.
 */
import { AppointmentCheckoutFlowParts, AppointmentRandomPickingModes } from '@/api/enumerations/entities'
import type { AppointmentBoard, AppointmentService } from '@/api/records/appointments'

import { HOST } from '../hosts'
import { PLACE } from '../places'
import { TEACHER } from '../teachers'

/**
 * teacherIds and placeIds hold raw ids, not the offset staff and venue ids that orders carry, so
 * an order's ids must go through teacherIdOf or placeIdOf before they are compared with these
 * lists.
 */
export type StoredBoard = AppointmentBoard & { hostId: number; teacherIds: number[]; placeIds: number[] }
export type StoredService = AppointmentService & {
  hostId: number
  /**
   * A booking whose service names another board than the order does is refused by checkChoice.
   */
  boardId: number
  /** Prices of those who charge their own. */
  teacherPrices?: Record<number, number>
  /**
   * When set, toReservation gives meeting details and a null location, even if the reservation has
   * a placeId.
   */
  isOnline?: boolean
  /** Takes a share off for everybody. */
  priceRule?: { id: number; percentage: number }
}

/**
 * The literal types from "as const" keep these numbers fixed at compile time. Boards, services and
 * seeded reservations refer to each other through them.
 */
export const BOARD = { BODYWORK: 41, PRIVATE_YOGA: 42, COACHING: 43, TRIAL_LESSON: 44, STUDIO: 45 } as const
/**
 * Don't work out a board from a service's number: OPEN_STUDIO is 442 and INSTRUMENT_ADVICE is 443,
 * yet both belong to board 45, not 44. The boardId of the service record decides.
 */
export const SERVICE = {
  DEEP_TISSUE: 411,
  PREGNANCY: 412,
  FOR_TWO: 413,
  SMALL_GROUP: 414,
  SALT_STONE: 415,
  PRIVATE_YOGA: 421,
  VIDEO_CALL: 422,
  COACHING: 431,
  MOVEMENT_CHECK: 432,
  TRIAL_LESSON: 441,
  OPEN_STUDIO: 442,
  INSTRUMENT_ADVICE: 443,
} as const

/**
 * The order inside teacherIds and placeIds matters. Where a customer leaves the teacher open,
 * bookAppointment takes the first free one in this order, and where the venue is left open it
 * stores placeIds[0]. Reordering a list therefore changes who and where a customer gets. The
 * host's time zone, looked up by hostId, also decides which hours a board can offer.
 */
export const BOARDS: StoredBoard[] = [
  {
    id: BOARD.BODYWORK,
    hostId: HOST.STILLWATER,
    name: 'Massage and bodywork',
    hasStaff: true,
    hasVenues: true,
    teacherIds: [TEACHER.HELEN, TEACHER.KAI, TEACHER.RUTH],
    placeIds: [PLACE.STILLWATER_MANLY, PLACE.STILLWATER_NEWTOWN],
  },
  {
    id: BOARD.PRIVATE_YOGA,
    hostId: HOST.HARBOUR_YOGA,
    name: 'Private yoga',
    hasStaff: true,
    hasVenues: false,
    checkoutFlowOrder: [AppointmentCheckoutFlowParts.TIME, AppointmentCheckoutFlowParts.STAFF],
    staffRandomPickingMode: AppointmentRandomPickingModes.CUSTOMER_PICK,
    daysShownInAdvance: 30,
    teacherIds: [TEACHER.AMARA, TEACHER.JONAH, TEACHER.PRIYA],
    placeIds: [PLACE.HARBOUR_QUAY],
  },
  {
    id: BOARD.COACHING,
    hostId: HOST.IRONLINE,
    name: 'Personal coaching',
    hasStaff: true,
    hasVenues: true,
    checkoutFlowOrder: [
      AppointmentCheckoutFlowParts.STAFF,
      AppointmentCheckoutFlowParts.VENUE,
      AppointmentCheckoutFlowParts.TIME,
    ],
    staffRandomPickingMode: AppointmentRandomPickingModes.NONE,
    venueRandomPickingMode: AppointmentRandomPickingModes.NONE,
    daysShownInAdvance: 21,
    teacherIds: [TEACHER.MARCUS, TEACHER.DANI],
    placeIds: [PLACE.IRONLINE_DUMBO, PLACE.IRONLINE_GOWANUS],
  },
  {
    id: BOARD.TRIAL_LESSON,
    hostId: HOST.KLANGWERK,
    name: 'Trial lesson',
    hasStaff: true,
    hasVenues: true,
    checkoutFlowOrder: [AppointmentCheckoutFlowParts.TIME],
    staffRandomPickingMode: AppointmentRandomPickingModes.AUTO_PICK,
    venueRandomPickingMode: AppointmentRandomPickingModes.AUTO_PICK,
    daysShownInAdvance: 14,
    teacherIds: [TEACHER.LENA, TEACHER.TOMASZ],
    placeIds: [PLACE.KLANGWERK],
  },
  {
    id: BOARD.STUDIO,
    hostId: HOST.KLANGWERK,
    name: 'Studio and instruments',
    hasStaff: true,
    hasVenues: false,
    checkoutFlowOrder: [AppointmentCheckoutFlowParts.TIME],
    staffRandomPickingMode: AppointmentRandomPickingModes.AUTO_PICK,
    daysShownInAdvance: 14,
    teacherIds: [TEACHER.LENA, TEACHER.TOMASZ],
    placeIds: [PLACE.KLANGWERK],
  },
]

/**
 * Six fields must be given because no default would make sense for them; the rest start as a paid
 * service for one person without extras. The spread comes last so that an entry's own values win,
 * and a key passed as undefined would also replace its default. The empty arrays are created on
 * each call, so two services never share one.
 */
const service = (
  own: Pick<
    StoredService,
    'id' | 'hostId' | 'boardId' | 'name' | 'minDurationInMinutes' | 'priceInCurrency'
  > &
    Partial<StoredService>,
): StoredService => ({
  description: null,
  appointmentServiceCategory: null,
  maxAttendeeCapacity: 1,
  areGuestsAllowed: false,
  isMultiStaff: false,
  hasCustomPriceTeachers: false,
  checkoutBehaviour: null,
  priceInEventCredits: 1,
  priceData: null,
  depositInCurrency: null,
  depositPercentage: null,
  isPaymentRequiredOnMemberBooking: true,
  isDepositPaymentRequired: false,
  isCardOnFileRequired: false,
  isMembershipPaymentRequired: false,
  isMembershipPaymentDisabled: false,
  isMemberAllowedToBookRecurring: false,
  maxRecurringOccurrencesOnMemberBooking: null,
  customQuestions: [],
  appointmentServiceAddons: [],
  ...own,
})

/**
 * Services of one category hold this same object, so changing it at run time would change it for
 * each of them.
 */
const MASSAGE = { id: 1, name: 'Massage' }
const TOGETHER = { id: 2, name: 'For two and more' }

/**
 * A service repeats the hostId of its board and the two must agree: payment and cancellation rules
 * go by the service's host, opening hours by the board's. Values that depend on each other are
 * written out by hand and need changing together. Salt stone massage costs 120, its rule takes off
 * 10 percent, or 12, and priceData holds the resulting 108. Coaching costs 95 but 120 with the one
 * teacher in teacherPrices, and hasCustomPriceTeachers is set beside it.
 */
export const SERVICES: StoredService[] = [
  service({
    id: SERVICE.DEEP_TISSUE,
    hostId: HOST.STILLWATER,
    boardId: BOARD.BODYWORK,
    name: 'Deep tissue massage',
    description: '<p>Firm, slow work where it is needed most.</p>',
    appointmentServiceCategory: MASSAGE,
    minDurationInMinutes: 60,
    priceInCurrency: 115,
    isMemberAllowedToBookRecurring: true,
    maxRecurringOccurrencesOnMemberBooking: 6,
    customQuestions: [{ id: 1, question: 'Where does it hurt?' }],
    appointmentServiceAddons: [
      {
        id: 1,
        name: 'Hot stones',
        description: 'Warm basalt stones on back and legs.',
        priceInCurrency: 25,
        priceInEventCredits: 0,
        durationInMinutes: 15,
      },
      {
        id: 2,
        name: 'Half an hour more',
        description: null,
        priceInCurrency: 50,
        priceInEventCredits: 0.5,
        durationInMinutes: 30,
      },
    ],
  }),
  service({
    id: SERVICE.PREGNANCY,
    hostId: HOST.STILLWATER,
    boardId: BOARD.BODYWORK,
    name: 'Pregnancy massage',
    appointmentServiceCategory: MASSAGE,
    minDurationInMinutes: 50,
    priceInCurrency: 110,
    depositInCurrency: 30,
    isDepositPaymentRequired: true,
  }),
  service({
    id: SERVICE.FOR_TWO,
    hostId: HOST.STILLWATER,
    boardId: BOARD.BODYWORK,
    name: 'Massage for two',
    description: '<p>Two tables, two therapists, one room.</p>',
    appointmentServiceCategory: TOGETHER,
    minDurationInMinutes: 60,
    maxAttendeeCapacity: 2,
    areGuestsAllowed: true,
    isMultiStaff: true,
    priceInCurrency: 220,
    priceInEventCredits: 2,
  }),
  service({
    id: SERVICE.SMALL_GROUP,
    hostId: HOST.STILLWATER,
    boardId: BOARD.BODYWORK,
    name: 'Small-group stretching',
    appointmentServiceCategory: TOGETHER,
    minDurationInMinutes: 60,
    maxAttendeeCapacity: 4,
    areGuestsAllowed: true,
    priceInCurrency: 40,
  }),
  // Everybody gets a tenth off, and may pay half of it at first.
  service({
    id: SERVICE.SALT_STONE,
    hostId: HOST.STILLWATER,
    boardId: BOARD.BODYWORK,
    name: 'Salt stone massage',
    appointmentServiceCategory: MASSAGE,
    minDurationInMinutes: 60,
    priceInCurrency: 120,
    priceData: { price: 108, depositInCurrency: null },
    priceRule: { id: 415, percentage: 10 },
    depositPercentage: 50,
  }),
  service({
    id: SERVICE.PRIVATE_YOGA,
    hostId: HOST.HARBOUR_YOGA,
    boardId: BOARD.PRIVATE_YOGA,
    name: 'One-to-one class',
    description: '<p>An hour for your body, your questions, your pace.</p>',
    minDurationInMinutes: 60,
    priceInCurrency: 70,
    priceInEventCredits: 4,
  }),
  service({
    id: SERVICE.VIDEO_CALL,
    hostId: HOST.HARBOUR_YOGA,
    boardId: BOARD.PRIVATE_YOGA,
    name: 'Video call with your teacher',
    description: '<p>Your questions about practice at home, with the camera on.</p>',
    minDurationInMinutes: 30,
    priceInCurrency: 25,
    isOnline: true,
  }),
  service({
    id: SERVICE.COACHING,
    hostId: HOST.IRONLINE,
    boardId: BOARD.COACHING,
    name: 'Coaching hour',
    minDurationInMinutes: 60,
    priceInCurrency: 95,
    priceInEventCredits: 3,
    hasCustomPriceTeachers: true,
    teacherPrices: { [TEACHER.MARCUS]: 120 },
    isMemberAllowedToBookRecurring: true,
  }),
  service({
    id: SERVICE.MOVEMENT_CHECK,
    hostId: HOST.IRONLINE,
    boardId: BOARD.COACHING,
    name: 'Movement check',
    description: '<p>Half an hour of tests, and a plan to take home.</p>',
    minDurationInMinutes: 30,
    priceInCurrency: 45,
    isMembershipPaymentDisabled: true,
  }),
  service({
    id: SERVICE.TRIAL_LESSON,
    hostId: HOST.KLANGWERK,
    boardId: BOARD.TRIAL_LESSON,
    name: 'Free trial lesson',
    minDurationInMinutes: 30,
    priceInCurrency: 0,
    priceInEventCredits: 0,
    isPaymentRequiredOnMemberBooking: false,
  }),
  service({
    id: SERVICE.OPEN_STUDIO,
    hostId: HOST.KLANGWERK,
    boardId: BOARD.STUDIO,
    name: 'Open studio',
    description: '<p>A room, a piano, and whoever else comes. Bring friends.</p>',
    minDurationInMinutes: 60,
    maxAttendeeCapacity: 6,
    areGuestsAllowed: true,
    priceInCurrency: 0,
    priceInEventCredits: 0,
    isPaymentRequiredOnMemberBooking: false,
  }),
  service({
    id: SERVICE.INSTRUMENT_ADVICE,
    hostId: HOST.KLANGWERK,
    boardId: BOARD.STUDIO,
    name: 'Rent an instrument',
    description: '<p>We find one that fits. A card on file covers what gets lost.</p>',
    minDurationInMinutes: 30,
    priceInCurrency: 0,
    priceInEventCredits: 0,
    isPaymentRequiredOnMemberBooking: false,
    isCardOnFileRequired: true,
  }),
]

/**
 * The offsets keep the id ranges apart as long as teacher and place ids stay below 10,000: teacher
 * 7 becomes staff 10007 and place 7 becomes venue 20007, so one can't pass for another.
 */
const STAFF_BASE = 10_000
const VENUE_BASE = 20_000

export const staffIdOf = (teacherId: number) => STAFF_BASE + teacherId
/**
 * Nothing is checked here. A raw teacher id 7 passed by mistake gives -9993, which is on no
 * board's list, and checkChoice relies on that to refuse it. Filter out ANY first, or -1 turns
 * into -10001.
 */
export const teacherIdOf = (staffId: number) => staffId - STAFF_BASE
export const venueIdOf = (placeId: number) => VENUE_BASE + placeId
/**
 * The same holds for venues: leave out ANY and null before calling, as the callers here do.
 */
export const placeIdOf = (venueId: number) => venueId - VENUE_BASE

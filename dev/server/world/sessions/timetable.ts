/*
 * Holds the weekly classes of all hosts as templates: weekdays, a clock time and a length instead
 * of real dates. ClassPlan keeps the fields a regular class needs at the top level, and whatever
 * else a StoredSession can carry goes into extras. The table is built once when the module loads,
 * and its objects stay the same for everyone who imports it. Code that makes sessions from it
 * should therefore copy nested values such as tagIds or rules before changing them.
 */
import type { Subject } from '../../media/subjects'
import { HOST } from '../hosts'
import { PLACE } from '../places'
import { TAG } from '../tags'
import { TEACHER } from '../teachers'
import { ROOM, ROOMS } from './rooms'
import type { StoredSession } from './storedSession'

/** A class that comes every week. */
export type ClassPlan = {
  /**
   * Host, teacher and place are separate ids that the type does not tie together, so a new entry
   * has to pick a teacher and a place that go with its host.
   */
  hostId: number
  name: string
  /**
   * HTML, with each paragraph in its own p element.
   */
  about: string
  /** 0 is Sunday. */
  days: number[]
  /** How far from today it begins; without it, some weeks ago. */
  firstDay?: number
  /**
   * Hours and minutes on a 24-hour clock, with a leading zero as in '06:30'. No time zone is part
   * of it, so whoever turns it into a date has to supply the zone.
   */
  clock: string
  /**
   * The end is not written down but follows from clock: 12:15 and 45 minutes make 13:00.
   */
  minutes: number
  /**
   * One teacher here, whereas a StoredSession holds a list in teacherIds.
   */
  teacherId: number
  /**
   * Needed for an online class as well: Evening Meditation names a place although its extras set
   * isOnline.
   */
  placeId: number
  /**
   * Zero stands for a free class. The price in credits has no field of its own here and goes into
   * extras, as with the 2 credits of Reformer Pilates.
   */
  price: number
  /**
   * Must be a number here, while a StoredSession also allows null. Evening Meditation therefore
   * has 100 at this level and null in its extras.
   */
  capacity: number
  /**
   * Names a motif from the media subjects, not a finished picture link like the picture of a
   * StoredSession.
   */
  subject: Subject
  /** The same class is streamed. */
  isHybrid?: boolean
  /**
   * Any StoredSession field may stand here, even one that ClassPlan already has, such as capacity.
   * The compiler does not point out such a double value, so check both places when changing one.
   */
  extras?: Partial<StoredSession>
}

/**
 * Weekdays are numbered as Date.getDay does it, which is also what the days field expects.
 */
const MON = 1
const TUE = 2
const WED = 3
const THU = 4
const FRI = 5
const SAT = 6
/**
 * Sunday is 0 and not 7. Since 0 is falsy, a day must be compared with === or includes and not
 * tested for truth, or Sunday classes would drop out.
 */
const SUN = 0

/**
 * A class with a room reads it from ROOMS, so the session data points to that shared room object.
 * Rules differ on purpose between entries: Engine requires a membership, Mini Music Makers is
 * limited to ages 5 to 8, and Prenatal Yoga asks two questions. Fundamentals and Breath and
 * Stretch have no extras at all, so extras can be undefined when the table is read.
 */
export const TIMETABLE: ClassPlan[] = [
  {
    hostId: HOST.HARBOUR_YOGA,
    name: 'Sunrise Vinyasa',
    about:
      '<p>A warm, flowing start to the day. We move with the breath and finish with five quiet minutes.</p><p>Bring water; mats are here.</p>',
    days: [MON, WED, FRI],
    clock: '10:00',
    minutes: 60,
    teacherId: TEACHER.AMARA,
    placeId: PLACE.HARBOUR_QUAY,
    price: 14,
    capacity: 16,
    subject: 'warrior',
    extras: { tagIds: [TAG.DYNAMIC], rules: { enableCheckoutRecurringBooking: true } },
  },
  {
    hostId: HOST.HARBOUR_YOGA,
    name: 'Lunchtime Flow',
    about: '<p>Forty-five minutes that undo a morning at the desk. Join us in the studio or from home.</p>',
    days: [TUE, THU],
    clock: '12:15',
    minutes: 45,
    teacherId: TEACHER.PRIYA,
    placeId: PLACE.HARBOUR_LOFT,
    price: 12,
    capacity: 14,
    subject: 'downwardDog',
    isHybrid: true,
    extras: { tagIds: [TAG.BEGINNERS] },
  },
  {
    hostId: HOST.HARBOUR_YOGA,
    name: 'Reformer Pilates',
    about: '<p>Slow, strong work on the reformer. Choose your place when you book.</p>',
    days: [MON, TUE, WED, THU, FRI, SAT],
    clock: '17:30',
    minutes: 50,
    teacherId: TEACHER.JONAH,
    placeId: PLACE.HARBOUR_QUAY,
    price: 24,
    capacity: 10,
    subject: 'reformer',
    extras: {
      room: ROOMS[ROOM.REFORMER],
      credits: 2,
      salesCutoff: 30,
      waitlistCapacity: 5,
      tagIds: [TAG.DYNAMIC],
    },
  },
  {
    hostId: HOST.HARBOUR_YOGA,
    name: 'Candlelit Yin',
    about: '<p>Long, supported holds by candlelight. Nothing to achieve.</p>',
    days: [SUN, TUE, THU],
    clock: '19:30',
    minutes: 75,
    teacherId: TEACHER.JONAH,
    placeId: PLACE.HARBOUR_LOFT,
    price: 16,
    capacity: 12,
    subject: 'candles',
    extras: { tagIds: [TAG.GENTLE, TAG.BEGINNERS] },
  },
  {
    hostId: HOST.HARBOUR_YOGA,
    name: 'Evening Meditation',
    about: '<p>Half an hour of guided stillness, online. Camera on or off, as you like.</p>',
    days: [MON, WED, SUN],
    clock: '20:30',
    minutes: 30,
    teacherId: TEACHER.PRIYA,
    placeId: PLACE.HARBOUR_QUAY,
    price: 0,
    capacity: 100,
    subject: 'moon',
    extras: { isOnline: true, capacity: null, credits: 0, tagIds: [TAG.ONLINE, TAG.GENTLE] },
  },
  {
    hostId: HOST.HARBOUR_YOGA,
    name: 'Prenatal Yoga',
    about: '<p>For every stage of pregnancy after week 14. Please tell us what we should know.</p>',
    days: [SAT],
    clock: '13:00',
    minutes: 60,
    teacherId: TEACHER.AMARA,
    placeId: PLACE.HARBOUR_LOFT,
    price: 15,
    capacity: 10,
    subject: 'mother',
    extras: {
      rules: {
        customQuestions: [
          { id: 1, name: 'How many weeks pregnant are you?', type: 'field' },
          { id: 2, name: 'Is this your first class with us?', type: 'options', options: ['Yes', 'No'] },
        ],
      },
    },
  },
  {
    hostId: HOST.IRONLINE,
    name: 'Barbell Basics',
    about: '<p>Squat, hinge, press, pull. Small group, close coaching.</p>',
    days: [MON, WED, FRI],
    clock: '06:30',
    minutes: 60,
    teacherId: TEACHER.MARCUS,
    placeId: PLACE.IRONLINE_DUMBO,
    price: 28,
    capacity: 12,
    subject: 'barbell',
    extras: { workoutId: 1, tagIds: [TAG.STRENGTH], rules: { enableCheckoutRecurringBooking: true } },
  },
  {
    hostId: HOST.IRONLINE,
    name: 'Night Ride',
    about: '<p>Forty-five minutes in the dark, by the beat. Pick your bike when you book.</p>',
    days: [MON, TUE, WED, THU, FRI, SUN],
    clock: '14:45',
    minutes: 45,
    teacherId: TEACHER.DANI,
    placeId: PLACE.IRONLINE_GOWANUS,
    price: 26,
    capacity: 18,
    subject: 'bike',
    extras: { room: ROOMS[ROOM.RIDE], waitlistCapacity: 6, tagIds: [TAG.CARDIO] },
  },
  {
    hostId: HOST.IRONLINE,
    name: 'Engine',
    about: '<p>Rowing, running, carrying. The workout of the day, together.</p>',
    days: [TUE, THU, SAT],
    clock: '12:00',
    minutes: 60,
    teacherId: TEACHER.DANI,
    placeId: PLACE.IRONLINE_DUMBO,
    price: 24,
    capacity: 20,
    subject: 'kettlebell',
    extras: { workoutId: 2, tagIds: [TAG.CARDIO], rules: { requireMembershipBooking: true } },
  },
  {
    hostId: HOST.KLANGWERK,
    name: 'Mini Music Makers',
    about: '<p>Songs, rhythm and first instruments for children from five to eight.</p>',
    days: [WED, SAT],
    clock: '15:00',
    minutes: 45,
    teacherId: TEACHER.LENA,
    placeId: PLACE.KLANGWERK,
    price: 18,
    capacity: 8,
    subject: 'drum',
    extras: { tagIds: [TAG.KIDS], rules: { isRestrictedByAge: true, minEligibleAge: 5, maxEligibleAge: 8 } },
  },
  {
    hostId: HOST.KLANGWERK,
    name: 'Friday Band',
    about: '<p>Bring an instrument and play along. All levels.</p>',
    days: [FRI],
    clock: '18:00',
    minutes: 90,
    teacherId: TEACHER.TOMASZ,
    placeId: PLACE.KLANGWERK,
    price: 20,
    capacity: 10,
    subject: 'guitar',
    extras: { tagIds: [TAG.GUITAR], rules: { enableCheckoutPayLaterBooking: true } },
  },
  {
    hostId: HOST.STILLWATER,
    name: 'Breath and Stretch',
    about: '<p>A gentle hour on the mat before the week begins.</p>',
    days: [MON],
    clock: '07:30',
    minutes: 60,
    teacherId: TEACHER.KAI,
    placeId: PLACE.STILLWATER_MANLY,
    price: 25,
    capacity: 9,
    subject: 'sideBend',
  },
  {
    hostId: HOST.WILDTHORN,
    name: 'Open Wheel',
    about: '<p>Three hours at the wheel, clay and firing included.</p>',
    days: [THU, SAT],
    clock: '13:00',
    minutes: 180,
    teacherId: TEACHER.INES,
    placeId: PLACE.WILDTHORN,
    price: 45,
    capacity: 8,
    subject: 'potteryWheel',
    extras: { rules: { enableCheckoutPayLaterBooking: true } },
  },
  {
    hostId: HOST.RED_GATE,
    name: 'Fundamentals',
    about: '<p>The positions, the escapes, the first submissions.</p>',
    days: [MON, WED, FRI],
    clock: '12:00',
    minutes: 60,
    teacherId: TEACHER.VICTOR,
    placeId: PLACE.RED_GATE,
    price: 30,
    capacity: 24,
    subject: 'belt',
  },
]

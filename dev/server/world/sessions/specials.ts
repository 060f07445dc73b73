/*
 * Builds the one-off and multi-week sessions of the world as plans dated relative to the now it is
 * given, so they keep their distance from today whenever the world is created. Nothing is kept
 * between calls: each call returns a new array of new plan objects. Most dates go through at,
 * which takes a day offset, a wall clock time and a time zone; weekly repeats that for courses
 * with one date per class. A plan may leave out fields, since SessionPlan makes most of
 * StoredSession optional. The tuition and rules set here steer checkTuition and planInstallments
 * when a session is booked.
 */
import { MemberSessionsTierDtoAttendanceType } from '@/api/enumerations/generated'
import { PriceTypes, SessionType } from '@/api/enumerations/wire'

import { HOST } from '../hosts'
import { PICTURES } from '../pictures'
import { PLACE } from '../places'
import { TAG } from '../tags'
import { TEACHER } from '../teachers'
import { at, dateIn } from '../time'
import type { SessionPlan } from './storedSession'

/**
 * Wall clock times below mean nothing without a zone, so each at call names the one its host
 * keeps. Start, end and the class dates of one plan must use the same zone, or its length would no
 * longer agree with minutes.
 */
const LONDON = 'Europe/London'
/**
 * Used for the KLANGWERK plans, where occurrences hold a plain hour and minute without a zone.
 * Their 16:00 agrees with startsAt because both are meant in this zone.
 */
const BERLIN = 'Europe/Berlin'
const NEW_YORK = 'America/New_York'

/**
 * The number joins a session to its tuition: planInstallments looks for a session of the host
 * whose rules.tuitionId equals it, and checkTuition compares it with the id in the booking. Change
 * it here rather than in a plan, so that both sides keep the same value.
 */
export const TUITION = { PIANO: 1 } as const

/** What comes once, or runs over weeks: courses, terms, workshops and retreats. */
export const createSpecials = (now: Date): SessionPlan[] => {
  // Gives the start of each class in rising order, seven days apart. With firstDay 9 and count 6
  // the offsets are 9, 16, 23, 30, 37 and 44. Each date is worked out from its own day and the
  // same clock instead of adding hours to the one before, so the class is asked for at the same
  // local time in every week. The last offset is firstDay + (count - 1) * 7, and a course's endsAt
  // has to fall on that day: 9 + 35 for six classes, 6 + 49 for eight, 11 + 21 for four.
  const weekly = (firstDay: number, clock: string, count: number, timeZone: string) =>
    Array.from({ length: count }, (_, week) => at(now, firstDay + week * 7, clock, timeZone))

  // Several numbers in a plan depend on each other and must be changed together. Payment plan
  // entries add up to the price: 3 * 32 is 96, and 200 + 440 is 640. For courses and semesters
  // minutes is the length of one meeting, while the retreat counts its whole stay, 69 hours from
  // 15:00 on day 38 to 12:00 on day 41. Semesters list weekly occurrences where courses list
  // classes. The strength challenge is full, 10 of 10, with two people waiting, and the choir
  // began 20 days ago, so a running term is covered too.
  return [
    {
      id: 19001,
      hostId: HOST.HARBOUR_YOGA,
      type: SessionType.COURSE,
      name: 'Yoga Foundations',
      about:
        '<p>Six evenings from the first sun salutation to a practice of your own. Small group, a handout after each class.</p>',
      picture: PICTURES.scene('yoga', 4),
      startsAt: at(now, 9, '18:30', LONDON),
      endsAt: at(now, 9 + 35, '20:00', LONDON),
      minutes: 90,
      classes: weekly(9, '18:30', 6, LONDON),
      teacherIds: [TEACHER.AMARA, TEACHER.PRIYA],
      placeId: PLACE.HARBOUR_LOFT,
      price: 96,
      credits: 6,
      capacity: 12,
      othersBooked: 7,
      tagIds: [TAG.BEGINNERS],
      paymentPlan: {
        entries: [
          { amountInCurrency: 32, daysAfterPurchase: 0, installmentDate: null },
          { amountInCurrency: 32, daysAfterPurchase: 14, installmentDate: null },
          { amountInCurrency: 32, daysAfterPurchase: 28, installmentDate: null },
        ],
      },
    },
    {
      id: 19002,
      hostId: HOST.HARBOUR_YOGA,
      type: SessionType.RETREAT,
      name: 'Four Days by the Sea',
      about:
        '<p>Two practices a day, long walks, good food and no plans. Rooms for one or two in an old farmhouse in Cornwall.</p>',
      picture: PICTURES.scene('landscape', 1),
      startsAt: at(now, 38, '15:00', LONDON),
      endsAt: at(now, 41, '12:00', LONDON),
      minutes: 60 * 69,
      teacherIds: [TEACHER.PRIYA],
      placeId: PLACE.HARBOUR_LOFT,
      price: 640,
      credits: 0,
      capacity: 14,
      othersBooked: 9,
      rules: { disableMemberships: true },
      tiers: [
        {
          id: 1,
          name: 'Shared room',
          price: '640.00',
          location: 'Farmhouse, Cornwall',
          attendanceType: MemberSessionsTierDtoAttendanceType.IN_PERSON,
        },
        {
          id: 2,
          name: 'Single room',
          price: '820.00',
          location: 'Farmhouse, Cornwall',
          attendanceType: MemberSessionsTierDtoAttendanceType.IN_PERSON,
        },
        {
          id: 3,
          name: 'Evening talks online',
          price: '45.00',
          location: 'Online',
          attendanceType: MemberSessionsTierDtoAttendanceType.ONLINE,
        },
      ],
      paymentPlan: {
        entries: [
          { amountInCurrency: 200, daysAfterPurchase: 0, installmentDate: null },
          { amountInCurrency: 440, daysAfterPurchase: null, installmentDate: dateIn(now, 24, LONDON) },
        ],
      },
    },
    {
      id: 19003,
      hostId: HOST.HARBOUR_YOGA,
      type: SessionType.SPECIAL_EVENT_NEW,
      name: 'Breath and Cold Water',
      about:
        '<p>An afternoon of breathwork and a dip in the dock, with tea and blankets after. Pay what you can.</p>',
      picture: PICTURES.scene('landscape', 2),
      startsAt: at(now, 12, '14:00', LONDON),
      endsAt: at(now, 12, '17:00', LONDON),
      minutes: 180,
      teacherIds: [TEACHER.PRIYA],
      placeId: PLACE.HARBOUR_QUAY,
      price: 25,
      credits: 0,
      capacity: 20,
      othersBooked: 11,
      rules: {
        ticketPriceType: PriceTypes.DYNAMIC,
        dynamicTicketPriceMin: 10,
        dynamicTicketPriceMax: 60,
        disableMemberships: true,
      },
    },
    {
      id: 29001,
      hostId: HOST.IRONLINE,
      type: SessionType.COURSE,
      name: 'Eight-Week Strength Challenge',
      about: '<p>One plan, two coached sessions a week, and a test day at the end.</p>',
      picture: PICTURES.scene('strength', 4),
      startsAt: at(now, 6, '19:00', NEW_YORK),
      endsAt: at(now, 6 + 49, '20:15', NEW_YORK),
      minutes: 75,
      classes: weekly(6, '19:00', 8, NEW_YORK),
      teacherIds: [TEACHER.MARCUS],
      placeId: PLACE.IRONLINE_DUMBO,
      price: 320,
      credits: 8,
      capacity: 10,
      othersBooked: 10,
      othersWaiting: 2,
    },
    {
      id: 39001,
      hostId: HOST.KLANGWERK,
      type: SessionType.SEMESTER,
      name: 'Piano for Beginners',
      about: '<p>Two short lessons a week for a whole term, in pairs. The sheet music is included.</p>',
      picture: PICTURES.scene('music', 4),
      startsAt: at(now, 4, '16:00', BERLIN),
      endsAt: at(now, 4 + 84, '16:45', BERLIN),
      minutes: 45,
      occurrences: [
        { id: 1, dayOfWeek: 1, hour: 16, minute: 0 },
        { id: 2, dayOfWeek: 4, hour: 16, minute: 0 },
      ],
      teacherIds: [TEACHER.LENA],
      placeId: PLACE.KLANGWERK,
      price: 480,
      credits: 0,
      capacity: 6,
      othersBooked: 3,
      tagIds: [TAG.PIANO, TAG.KIDS],
      rules: {
        isTuitionExclusive: true,
        tuitionId: TUITION.PIANO,
        isTuitionRegistrationFeePaidUponBooking: true,
      },
    },
    {
      id: 39002,
      hostId: HOST.KLANGWERK,
      type: SessionType.SEMESTER,
      name: "Children's Choir",
      about: '<p>We sing in three languages and give a concert at the end of the term.</p>',
      picture: PICTURES.scene('music', 5),
      startsAt: at(now, -20, '17:00', BERLIN),
      endsAt: at(now, 64, '18:00', BERLIN),
      minutes: 60,
      occurrences: [{ id: 3, dayOfWeek: 2, hour: 17, minute: 0 }],
      teacherIds: [TEACHER.LENA, TEACHER.TOMASZ],
      placeId: PLACE.KLANGWERK,
      price: 180,
      credits: 0,
      capacity: 24,
      othersBooked: 17,
      tagIds: [TAG.KIDS],
    },
    {
      id: 39003,
      hostId: HOST.KLANGWERK,
      type: SessionType.COURSE,
      name: 'Write Your First Song',
      about: '<p>Four Saturdays, four chords, one song.</p>',
      picture: PICTURES.scene('music', 6),
      startsAt: at(now, 11, '11:00', BERLIN),
      endsAt: at(now, 11 + 21, '13:00', BERLIN),
      minutes: 120,
      classes: weekly(11, '11:00', 4, BERLIN),
      teacherIds: [TEACHER.TOMASZ],
      placeId: PLACE.KLANGWERK,
      price: 140,
      credits: 4,
      capacity: 8,
      othersBooked: 2,
      tagIds: [TAG.GUITAR],
    },
    {
      id: 59001,
      hostId: HOST.WILDTHORN,
      type: SessionType.SPECIAL_EVENT_NEW,
      name: 'Raku Firing Night',
      about: '<p>Glaze your bowls and pull them glowing from the kiln.</p>',
      picture: PICTURES.scene('pottery', 4),
      startsAt: at(now, 16, '18:00', 'America/Panama'),
      endsAt: at(now, 16, '22:00', 'America/Panama'),
      minutes: 240,
      teacherIds: [TEACHER.INES],
      placeId: PLACE.WILDTHORN,
      price: 60,
      credits: 0,
      capacity: 12,
      othersBooked: 5,
    },
  ]
}

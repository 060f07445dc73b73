/*
 * Defines classes that take place every day, so that each special case of pricing or booking can
 * be reached at any time. `daily` completes a plan with its days, length, capacity and a small
 * crowd, and createSessions.ts expands the result together with the timetable. What differs from
 * the usual class travels in `extras`, which `classesOf` spreads over the finished session; its
 * `rules` are then read by `calculate` in sessionPrice.ts and copied into the record by
 * `toFullSession`. The position in the list goes into the session ids, so a new plan is best added
 * at the end.
 */
import { PriceTypes } from '@/api/enumerations/wire'

import { HOST } from '../hosts'
import { PLACE } from '../places'
import { TAG } from '../tags'
import { TEACHER } from '../teachers'
import { ROOM, ROOMS } from './rooms'
import type { ClassPlan } from './timetable'

/**
 * Holds every value that the modulo 7 in `classesOf` can give, so no weekday is filtered out; with
 * `firstDay` 0 a plan yields 21 classes, today's included. `daily` doesn't accept a capacity of
 * its own, so a different one goes into `extras`. Steam Room does that: 4 of 4 places are taken,
 * one more ticket makes 5, and `isFull` holds, while 1 of 5 waiting leaves room on the waitlist.
 * Rowing Lab sets 12 to match the two rows of six in its room; change both together.
 */
const DAILY = [0, 1, 2, 3, 4, 5, 6]

/** From today on, every day, and with free places unless one says otherwise. */
const daily = ({
  extras,
  ...plan
}: Omit<ClassPlan, 'days' | 'firstDay' | 'minutes' | 'capacity'>): ClassPlan => ({
  ...plan,
  days: DAILY,
  firstDay: 0,
  minutes: 60,
  capacity: 20,
  extras: { othersBooked: 4, othersWaiting: 0, ...extras },
})

/** A class for each way in which a price is made, or a booking refused. */
export const PRICED_CLASSES: ClassPlan[] = [
  daily({
    hostId: HOST.KLANGWERK,
    name: 'Ensemble Practice',
    about: '<p>Strings, winds and whoever else comes. We find the notes for you.</p>',
    clock: '17:00',
    teacherId: TEACHER.LENA,
    placeId: PLACE.KLANGWERK,
    price: 24.2,
    subject: 'metronome',
    extras: { rules: { enableCheckoutRecurringBooking: true } },
  }),
  daily({
    hostId: HOST.KLANGWERK,
    name: 'Community Jam',
    about: '<p>Come and play. Give what you can, also nothing.</p>',
    clock: '20:00',
    teacherId: TEACHER.TOMASZ,
    placeId: PLACE.KLANGWERK,
    price: 15,
    subject: 'microphone',
    extras: {
      rules: { ticketPriceType: PriceTypes.DYNAMIC, dynamicTicketPriceMin: 0, dynamicTicketPriceMax: 30 },
    },
  }),
  daily({
    hostId: HOST.KLANGWERK,
    name: 'Orchestra Rehearsal',
    about: '<p>For members of the orchestra.</p>',
    clock: '19:00',
    teacherId: TEACHER.LENA,
    placeId: PLACE.KLANGWERK,
    price: 12,
    subject: 'orchestra',
    extras: { restriction: 'tag-restriction' },
  }),
  daily({
    hostId: HOST.STILLWATER,
    name: 'Sound Bath',
    about: '<p>Lie down and listen: gongs, bowls and a long silence.</p>',
    clock: '07:00',
    teacherId: TEACHER.KAI,
    placeId: PLACE.STILLWATER_MANLY,
    price: 19.99,
    subject: 'soundBowl',
  }),
  daily({
    hostId: HOST.STILLWATER,
    name: 'Family Float',
    about: '<p>Warm water for everybody you bring.</p>',
    clock: '08:00',
    teacherId: TEACHER.HELEN,
    placeId: PLACE.STILLWATER_MANLY,
    price: 50,
    subject: 'float',
  }),
  daily({
    hostId: HOST.STILLWATER,
    name: 'Quiet Hour',
    about: '<p>The lounge, the garden, and nobody who talks.</p>',
    clock: '06:30',
    teacherId: TEACHER.RUTH,
    placeId: PLACE.STILLWATER_NEWTOWN,
    price: 20,
    subject: 'garden',
  }),
  daily({
    hostId: HOST.STILLWATER,
    name: 'Steam Room',
    about: '<p>Four seats, always wanted.</p>',
    clock: '07:30',
    teacherId: TEACHER.KAI,
    placeId: PLACE.STILLWATER_NEWTOWN,
    price: 30,
    subject: 'steam',
    extras: { capacity: 4, othersBooked: 4, othersWaiting: 1, waitlistCapacity: 5 },
  }),
  daily({
    hostId: HOST.WILDTHORN,
    name: 'Studio Day',
    about: '<p>Your own table and both kilns for a day.</p>',
    clock: '10:00',
    teacherId: TEACHER.INES,
    placeId: PLACE.WILDTHORN,
    price: 100,
    subject: 'potteryShelf',
    extras: { rules: { enableCheckoutPayLaterBooking: true } },
  }),
  daily({
    hostId: HOST.RED_GATE,
    name: 'Guard Seminar',
    about: '<p>An afternoon on one position.</p>',
    clock: '14:00',
    teacherId: TEACHER.VICTOR,
    placeId: PLACE.RED_GATE,
    price: 100,
    subject: 'jacket',
  }),
  daily({
    hostId: HOST.IRONLINE,
    name: 'Lunch Express',
    about: '<p>In, sweat, out. A quarter off before two.</p>',
    clock: '13:00',
    teacherId: TEACHER.MARCUS,
    placeId: PLACE.IRONLINE_DUMBO,
    price: 18,
    subject: 'stopwatch',
    extras: { tagIds: [TAG.CARDIO], rules: { fixedTicketPricePriceRules: [{ id: 210 }] } },
  }),
  daily({
    hostId: HOST.IRONLINE,
    name: 'Rowing Lab',
    about: '<p>Twelve rowers in two rows, and a coach who counts. Pick yours when you book.</p>',
    clock: '08:00',
    teacherId: TEACHER.DANI,
    placeId: PLACE.IRONLINE_GOWANUS,
    price: 22,
    subject: 'rower',
    extras: { room: ROOMS[ROOM.ROWERS], capacity: 12, tagIds: [TAG.CARDIO] },
  }),
]

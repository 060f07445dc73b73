/*
 * Builds the sessions that the server starts with. Each class plan is repeated on its weekdays
 * over seven weeks around today, `session` fills in the defaults, and `crowd` sets the bookings of
 * other people. A hybrid plan yields two linked sessions. The specials are added after the
 * classes, and one class is then marked as cancelled.
 */
import { SessionType } from '@/api/enumerations/wire'

import { PICTURES } from '../pictures'
import { DAY, MINUTE, after, at, weekdayIn } from '../time'
import { PRICED_CLASSES } from './pricedClasses'
import { createSpecials } from './specials'
import type { SessionPlan, StoredSession } from './storedSession'
import { type ClassPlan, TIMETABLE } from './timetable'

// Whole weeks, so that the weekdays can be counted from today's.
const DAYS_BACK = 28
/**
 * Today counts as day 0, so the days run from -28 to 20.
 */
const DAYS_AHEAD = 21

/** How full the classes are, in turn: from almost empty to full with people waiting. */
const DEMAND = [0.4, 0.85, 1.2, 0.6, 0.95, 0.25, 1, 0.7]

/**
 * The plan is spread last and wins over the defaults. The empty lists are made on each call, so
 * sessions don't share them.
 */
const session = (plan: SessionPlan): StoredSession => ({
  type: SessionType.FITNESS,
  picture: null,
  minutes: 60,
  isOnline: false,
  twinId: null,
  credits: 1,
  capacity: null,
  othersBooked: 0,
  hasWaitlist: true,
  waitlistCapacity: null,
  othersWaiting: 0,
  salesCutoff: null,
  isCancelled: false,
  tagIds: [],
  room: null,
  tiers: [],
  fullTierIds: [],
  paymentPlan: null,
  occurrences: [],
  classes: [],
  workoutId: null,
  restriction: null,
  rules: {},
  ...plan,
})

/**
 * For 20 places, a demand of 1.2 gives 20 booked and 4 waiting, and 0.4 gives 8 and none.
 */
const crowd = (capacity: number, demand: number) => ({
  othersBooked: Math.min(capacity, Math.round(capacity * demand)),
  othersWaiting: Math.max(0, Math.round(capacity * (demand - 1))),
})

/** The classes of one plan over the weeks around today. */
const classesOf = (plan: ClassPlan, planIndex: number, now: Date, timeZone: string): StoredSession[] => {
  const today = weekdayIn(now, timeZone)
  const days = Array.from({ length: DAYS_BACK + DAYS_AHEAD }, (_, index) => index - DAYS_BACK)
  // Adding 28 keeps the sum from going negative without shifting the weekday: today 2 and day -3
  // give 27 % 7 = 6.
  return days
    .filter(day => day >= (plan.firstDay ?? -DAYS_BACK))
    .filter(day => plan.days.includes((today + day + DAYS_BACK) % 7))
    .flatMap((day, index) => {
      // Host 3, plan 2, sixth class: 30000 + 400 + 10 = 30410. The step of 2 leaves 30411 for the
      // online twin, and 49 days at most stay below the 200 ids of a plan.
      const id = plan.hostId * 10_000 + planIndex * 200 + index * 2
      const startsAt = at(now, day, plan.clock, timeZone)
      const inPerson = session({
        id,
        hostId: plan.hostId,
        name: plan.name,
        about: plan.about,
        startsAt,
        endsAt: after(startsAt, plan.minutes * MINUTE),
        minutes: plan.minutes,
        teacherIds: [plan.teacherId],
        placeId: plan.placeId,
        price: plan.price,
        capacity: plan.capacity,
        picture: PICTURES.scene(plan.subject),
        ...crowd(plan.capacity, DEMAND[(planIndex * 3 + index) % DEMAND.length] ?? 0),
        ...plan.extras,
      })
      if (!plan.isHybrid) return [inPerson]
      return [
        { ...inPerson, twinId: id + 1 },
        {
          ...inPerson,
          id: id + 1,
          twinId: id,
          isOnline: true,
          capacity: 50,
          othersBooked: 8,
          othersWaiting: 0,
        },
      ]
    })
}

/**
 * The ids depend on a plan's position in the joined list, so inserting one renumbers those after
 * it.
 */
export const createSessions = (now: Date, timeZoneOf: (hostId: number) => string): StoredSession[] => {
  const sessions = [
    ...[...TIMETABLE, ...PRICED_CLASSES].flatMap((plan, index) =>
      classesOf(plan, index, now, timeZoneOf(plan.hostId)),
    ),
    ...createSpecials(now).map(session),
  ]
  // One class of the coming days is called off.
  const calledOff = sessions.find(
    ({ name, startsAt }) => name === 'Candlelit Yin' && startsAt > after(now, DAY),
  )
  if (calledOff) calledOff.isCancelled = true
  return sessions
}

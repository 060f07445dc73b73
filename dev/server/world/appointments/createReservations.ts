/*
 * Defines how a reservation is stored and creates the ones the world starts with. Start times are
 * counted in days from the given now, each on the clock of a named time zone, so the data stays
 * current whenever the world is built. Most entries belong to one account or to people without
 * any, which leaves both personal bookings and groups with room to join. Ids are fixed and their
 * ranges must not meet: 861 to 863, 870 to 883 and 890 to 903.
 */
import type { CustomerReview } from '@/api/records/reviews'

import type { Charge } from '../memberships/credits'
import { ACCOUNT } from '../people'
import { PLACE } from '../places'
import { TEACHER } from '../teachers'
import { at } from '../time'
import { BOARD, SERVICE } from './boards'

export type StoredReservation = {
  id: number
  boardId: number
  serviceId: number
  teacherIds: number[]
  /** None: the host settles it later. */
  placeId: number | null
  startsAt: Date
  minutes: number
  accountIds: number[]
  /**
   * Counts attendees brought along without paying; cancelling the last account sets it to 0.
   */
  guests: number
  /** People who have no account in this world. */
  others: number
  addonIds: number[]
  /**
   * What was taken from a wallet, kept so that cancelling in time can give it back.
   */
  charges: Charge[]
  payment: 'none' | 'deposit' | 'full'
  review: CustomerReview | null
  /** Whoever joins pays nothing. */
  isFreeToJoin?: boolean
}

export type AppointmentWaitlistEntry = Pick<
  StoredReservation,
  'id' | 'serviceId' | 'placeId' | 'startsAt' | 'minutes'
> & {
  accountId: number
}

export const createReservations = (now: Date): StoredReservation[] => {
  const sydney = (days: number, clock: string) => at(now, days, clock, 'Australia/Sydney')
  // "as const" makes the arrays readonly, so each entry below has to supply its own accountIds,
  // addonIds and charges. That also keeps entries from sharing an array, which matters because
  // joining pushes into them.
  const massage = {
    boardId: BOARD.BODYWORK,
    serviceId: SERVICE.DEEP_TISSUE,
    placeId: PLACE.STILLWATER_MANLY,
    minutes: 60,
    accountIds: [ACCOUNT.ROBIN],
    guests: 0,
    others: 0,
    addonIds: [],
    charges: [],
    payment: 'full',
    review: null,
  } as const
  // The 75 minutes of the first entry are the 60 of the massage plus 15 for add-on 1. In the small
  // groups, others runs 1, 2, 3 and starts again, so with a capacity of 4 at least one place is
  // free at the start.
  return [
    {
      ...massage,
      id: 861,
      teacherIds: [TEACHER.HELEN],
      // A decent hour in Europe as well, where most look at this world.
      startsAt: sydney(4, '18:30'),
      minutes: 75,
      addonIds: [1],
      accountIds: [ACCOUNT.ROBIN],
      charges: [],
    },
    {
      ...massage,
      id: 862,
      teacherIds: [TEACHER.KAI],
      startsAt: sydney(-12, '18:30'),
      accountIds: [ACCOUNT.ROBIN],
      addonIds: [],
      charges: [],
    },
    // A group that still has room, every day at eleven.
    ...Array.from({ length: 14 }, (_, day): StoredReservation => ({
      ...massage,
      id: 870 + day,
      serviceId: SERVICE.SMALL_GROUP,
      teacherIds: [TEACHER.KAI],
      startsAt: sydney(day + 1, '11:00'),
      accountIds: [],
      addonIds: [],
      charges: [],
      others: (day % 3) + 1,
      // Joining this one costs nothing.
      isFreeToJoin: day === 3,
    })),
    // An open studio each afternoon, which costs nobody anything.
    ...Array.from({ length: 14 }, (_, day): StoredReservation => ({
      ...massage,
      id: 890 + day,
      boardId: BOARD.STUDIO,
      serviceId: SERVICE.OPEN_STUDIO,
      placeId: PLACE.KLANGWERK,
      teacherIds: [TEACHER.TOMASZ],
      startsAt: at(now, day + 1, '15:00', 'Europe/Berlin'),
      accountIds: [],
      addonIds: [],
      charges: [],
      others: 2,
      payment: 'none',
    })),
    {
      ...massage,
      id: 863,
      boardId: BOARD.PRIVATE_YOGA,
      serviceId: SERVICE.VIDEO_CALL,
      placeId: PLACE.HARBOUR_QUAY,
      teacherIds: [TEACHER.PRIYA],
      startsAt: at(now, 13, '17:00', 'Europe/London'),
      minutes: 30,
      accountIds: [ACCOUNT.ROBIN],
      addonIds: [],
      charges: [],
    },
  ]
}

/*
 * Works out which times, staff and venues can be booked. A teacher is free unless a fixed formula
 * says they are busy or a stored reservation overlaps the wish. A group reservation with room left
 * opens a slot even when no teacher is free, because one can join it. Bookings use the same checks
 * as the lists, so an offered time and a booked one are judged alike. Wishes carry staff and venue
 * ids, which are converted before they meet the raw ids in boards and reservations.
 */
import dayjs from 'dayjs'

import type {
  AppointmentAvailableTime,
  AppointmentOccupancy,
  AppointmentStaff,
  AppointmentVenue,
} from '@/api/records/appointments'

import { found } from '../../http/refusal'
import { PLACES, toHostLocation } from '../places'
import { findTeacher } from '../teachers'
import { HOUR, MINUTE, after, iso } from '../time'
import type { World } from '../world'
import { type StoredBoard, type StoredService, placeIdOf, staffIdOf, teacherIdOf, venueIdOf } from './boards'
import type { StoredReservation } from './createReservations'
import { attendeesOf } from './reservations'

/** The members' choice of "any" staff or location. */
export const ANY = -1

const OPENS = 9
const CLOSES = 18
const STEP_MINUTES = 30
const CUT_OFF_HOURS = 2

type Wish = {
  startsAt: Date
  minutes: number
  staffIds?: (number | undefined)[]
  venueId?: number
}

/**
 * Touching ends don't overlap: 10:00 to 11:00 leaves 11:00 free.
 */
const overlaps = (one: { startsAt: Date; minutes: number }, other: { startsAt: Date; minutes: number }) =>
  one.startsAt.getTime() < other.startsAt.getTime() + other.minutes * MINUTE &&
  other.startsAt.getTime() < one.startsAt.getTime() + one.minutes * MINUTE

/** Other people's appointments: every fifth hour is full, and each teacher is busy about every fourth. */
const isBusyElsewhere = (teacherId: number, { startsAt }: Wish) => {
  // Uses no randomness, so a slot shown as free is still free here when it is booked. Hours are
  // counted from the epoch. In hour 101, teacher 1 gives 707 + 12 + 3 = 722, which 4 doesn't
  // divide, so they are free; teacher 3 gives 728 and is busy. In hour 100 everybody is.
  const hour = Math.floor(startsAt.getTime() / HOUR)
  return hour % 5 === 0 || (hour * 7 + Math.floor(hour / 24) * 3 + teacherId * 3) % 4 === 0
}

const isStaffFree = (world: World, teacherId: number, wish: Wish) =>
  !isBusyElsewhere(teacherId, wish) &&
  !world.reservations.some(
    reservation => reservation.teacherIds.includes(teacherId) && overlaps(reservation, wish),
  )

/**
 * An empty result means no preference, and the every() checks on it then pass.
 */
const wantedStaff = (wish: Wish) =>
  (wish.staffIds ?? []).filter((id): id is number => id !== undefined && id !== ANY).map(teacherIdOf)

export const freeStaff = (world: World, board: StoredBoard, wish: Wish) =>
  board.teacherIds.filter(teacherId => isStaffFree(world, teacherId, wish))

/** The chosen staff can come, or anybody where none is chosen. */
export const canBeServed = (world: World, board: StoredBoard, wish: Wish) => {
  const free = freeStaff(world, board, wish)
  // The first test is needed because every() is true for an empty list. A chosen teacher from
  // another board fails, as free holds this board's teachers only.
  return free.length > 0 && wantedStaff(wish).every(id => free.includes(id))
}

/** A reservation of the same service at that time which still has room. */
export const findJoinable = (
  world: World,
  service: StoredService,
  { startsAt, staffIds, venueId }: Wish,
): StoredReservation | undefined => {
  // The 0 just completes the type; wantedStaff doesn't read minutes.
  const teacherIds = wantedStaff({ startsAt, minutes: 0, staffIds })
  // The start must match to the millisecond. A service for one person is never joinable once
  // somebody has booked it, since 1 is not below 1.
  return world.reservations.find(
    reservation =>
      reservation.serviceId === service.id &&
      reservation.startsAt.getTime() === startsAt.getTime() &&
      attendeesOf(reservation) < service.maxAttendeeCapacity &&
      teacherIds.every(id => reservation.teacherIds.includes(id)) &&
      (venueId === undefined || venueId === ANY || reservation.placeId === placeIdOf(venueId)),
  )
}

const occupancy = (
  service: StoredService,
  reservation: StoredReservation | undefined,
): AppointmentOccupancy[] | null =>
  reservation
    ? [{ maxAttendeeCapacity: service.maxAttendeeCapacity, numberOfAttendees: attendeesOf(reservation) }]
    : null

export const availableTimes = (
  world: World,
  board: StoredBoard,
  service: StoredService,
  { from, to, ...wish }: { from: Date; to: Date } & Omit<Wish, 'startsAt'>,
): AppointmentAvailableTime[] => {
  const timeZone = world.hosts.find(({ id }) => id === board.hostId)?.timeZone ?? 'UTC'
  const times: AppointmentAvailableTime[] = []
  // Rounds up to the next half hour, so 10:10 becomes 10:30 and 10:30 stays.
  const first = Math.ceil(from.getTime() / (STEP_MINUTES * MINUTE)) * STEP_MINUTES * MINUTE
  for (let time = first; time <= to.getTime(); time += STEP_MINUTES * MINUTE) {
    const startsAt = new Date(time)
    // tz comes from the dayjs timezone plugin, which has to be loaded before this runs.
    const clock = dayjs(startsAt).tz(timeZone)
    const minutesOfDay = clock.hour() * 60 + clock.minute()
    // The appointment must also end by closing time. One of 75 minutes can start at 16:30 and end
    // at 17:45, but not at 17:00, which would end at 18:15. Sundays are skipped below.
    const isOpen = minutesOfDay >= OPENS * 60 && minutesOfDay + wish.minutes <= CLOSES * 60
    if (!isOpen || clock.day() === 0) continue
    const slot = { ...wish, startsAt }
    const joinable = findJoinable(world, service, slot)
    const free = freeStaff(world, board, slot)
    // Taken and cut-off times stay in the list with a flag. A service with two staff is taken when
    // just one is free. A joinable reservation already matches the chosen staff, so it needs no
    // second look at who is free.
    times.push({
      value: iso(startsAt),
      isCutOff: startsAt < after(world.now(), CUT_OFF_HOURS * HOUR),
      isTaken: !joinable && free.length < (service.isMultiStaff ? 2 : 1),
      isAvailableForSelectedStaffIds:
        joinable !== undefined || wantedStaff(slot).every(id => free.includes(id)),
      occupiedByExistingReservations: occupancy(service, joinable),
    })
  }
  return times
}

export const staffFor = (
  world: World,
  board: StoredBoard,
  service: StoredService,
  wish: Partial<Wish>,
): AppointmentStaff[] =>
  board.teacherIds.map(teacherId => {
    const { startsAt, minutes = service.minDurationInMinutes, venueId } = wish
    // Stays undefined for teachers without a price of their own, and the override is then left
    // out. A price of 0 would still be passed on.
    const price = service.teacherPrices?.[teacherId]
    // Each teacher is tried as if they alone had been chosen, so a group shows up only with the
    // teacher who leads it.
    const joinable =
      startsAt &&
      findJoinable(world, service, { startsAt, minutes, venueId, staffIds: [staffIdOf(teacherId)] })
    // Without a start time everybody counts as available, since there is nothing to check against.
    // Leading a group with room also counts, though that very reservation makes the teacher busy.
    return {
      id: staffIdOf(teacherId),
      teacherId,
      teacher: {
        ...found(findTeacher(teacherId), 'Teacher'),
        ...(price === undefined ? {} : { appointmentService: { priceInCurrency: price } }),
      },
      hostId: board.hostId,
      isAvailable:
        !startsAt || joinable !== undefined || isStaffFree(world, teacherId, { startsAt, minutes }),
      occupiedByExistingReservations: occupancy(service, joinable),
    }
  })

export const venuesFor = (
  world: World,
  board: StoredBoard,
  service: StoredService,
  wish: Partial<Wish>,
): AppointmentVenue[] =>
  board.placeIds.map(placeId => {
    const venueId = venueIdOf(placeId)
    const { startsAt, minutes = service.minDurationInMinutes, staffIds } = wish
    // Passing this venue's id limits the match to groups held here, so occupancy is shown at the
    // right place. Without a start time there is none to show.
    const joinable = startsAt && findJoinable(world, service, { startsAt, minutes, venueId, staffIds })
    return {
      id: venueId,
      locationId: placeId,
      location: toHostLocation(
        found(
          PLACES.find(({ id }) => id === placeId),
          'Location',
        ),
      ),
      hostId: board.hostId,
      isAvailable: true,
      occupiedByExistingReservations: occupancy(service, joinable),
    }
  })

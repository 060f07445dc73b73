import type { AppointmentReservation } from '@/api/records/appointments'
import type { CustomerReview } from '@/api/records/reviews'

import { found } from '../../http/refusal'
import { HOST } from '../hosts'
import type { Charge } from '../memberships/wallet'
import { ACCOUNT, type Member, accountsOf } from '../people'
import { PLACE, PLACES } from '../places'
import { TEACHER, findTeacher } from '../teachers'
import { MINUTE, after, at, iso } from '../time'
import type { World } from '../world'
import { BOARD, SERVICE, type StoredBoard, type StoredService } from './boards'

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
  guests: number
  /** People who have no account in this world. */
  others: number
  addonIds: number[]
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

export const findService = (world: World, id: number): StoredService =>
  found(
    world.appointmentServices.find(service => service.id === id),
    'Service',
  )

export const findBoard = (world: World, id: number): StoredBoard =>
  found(
    world.appointmentBoards.find(board => board.id === id),
    'Appointment board',
  )

export const findReservation = (world: World, id: number) =>
  found(
    world.reservations.find(reservation => reservation.id === id),
    'Appointment',
  )

export const attendeesOf = ({ accountIds, guests, others }: StoredReservation) =>
  accountIds.length + guests + others

export const toReservation = (
  world: World,
  reservation: StoredReservation,
  member: Member,
): AppointmentReservation => {
  const service = findService(world, reservation.serviceId)
  const host = found(
    world.hosts.find(({ id }) => id === service.hostId),
    'Host',
  )
  const attendeeIds = accountsOf(member)
    .map(({ id }) => id)
    .filter(id => reservation.accountIds.includes(id))
  return {
    id: reservation.id,
    name: service.name,
    description: service.description,
    startsAt: iso(reservation.startsAt),
    endsAt: iso(after(reservation.startsAt, reservation.minutes * MINUTE)),
    durationInMinutes: reservation.minutes,
    location: service.isOnline
      ? null
      : (PLACES.find(({ id }) => id === reservation.placeId)?.locationName ?? null),
    additionalNote: service.hostId === HOST.STILLWATER ? 'Please come ten minutes early.' : null,
    zoomLink: service.isOnline ? 'https://meet.example/private' : null,
    zoomPassword: service.isOnline ? 'breathe' : null,
    hostImage: host.profileImage,
    host: { name: host.name, profileImage: host.profileImage },
    teachers: reservation.teacherIds.map(id => found(findTeacher(id), 'Teacher')),
    attendeeIds,
    appointmentAttendeeAddons: attendeeIds.flatMap(appointmentAttendeeMemberId =>
      service.appointmentServiceAddons
        .filter(({ id }) => reservation.addonIds.includes(id))
        .map(({ id, name, priceInCurrency, durationInMinutes }) => ({
          appointmentAttendeeMemberId,
          id,
          name,
          priceInCurrency,
          durationInMinutes: durationInMinutes ?? 0,
        })),
    ),
    isPaid: reservation.payment === 'full',
    isDepositPaid: reservation.payment !== 'none',
  }
}

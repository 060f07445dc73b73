/*
 * Looks up services, boards and reservations in the world, counts attendees, and turns a stored
 * reservation into the record sent to a member. The record combines the reservation with its
 * service, host, teachers and place, so each of those must exist when it is built. It depends on
 * who asks: just the attendees among the member's own accounts are listed.
 */
import type { AppointmentReservation } from '@/api/records/appointments'

import { found } from '../../http/refusal'
import { HOST } from '../hosts'
import { type Member, accountsOf } from '../people'
import { PLACES } from '../places'
import { findTeacher } from '../teachers'
import { MINUTE, after, iso } from '../time'
import type { World } from '../world'
import type { StoredBoard, StoredService } from './boards'
import type { StoredReservation } from './createReservations'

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

/**
 * All three groups take up places, so compare this sum with maxAttendeeCapacity, not the accounts
 * alone: 1 account, 1 guest and 2 others fill a group of 4.
 */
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
  // Empty if none of the member's accounts take part, and then the add-on list below is empty too.
  const attendeeIds = accountsOf(member)
    .map(({ id }) => id)
    .filter(id => reservation.accountIds.includes(id))
  // Add-ons are stored once per reservation but listed once per attendee, so two attendees with
  // one add-on give two rows. An add-on id the service doesn't have is skipped. A full payment
  // counts as a paid deposit as well, so isDepositPaid is true for both.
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

/*
 * Checks one attendee of an appointment request and types it as one of two record shapes, chosen
 * by isPaying.
 */
import {
  type Field,
  Mismatch,
  anything,
  flag,
  integer,
  isRecord,
  listOf,
  oneOf,
  optional,
  record,
  text,
} from '../http/fields'

const ownEntry = record({
  isGuest: oneOf(false),
  isPaying: oneOf(true),
  memberId: integer,
  buyForMemberId: optional(integer),
  appointmentAddonIds: optional(listOf(integer)),
  customerFields: anything,
})

const guestEntry = record({
  isGuest: flag,
  isPaying: oneOf(false),
  firstName: text,
  lastName: text,
  email: text,
  appointmentAddonIds: optional(listOf(integer)),
})

/**
 * The guest side declares buyForMemberId as absent, so it can be read from either shape without
 * narrowing first.
 */
type Attendee = ReturnType<typeof ownEntry> | (ReturnType<typeof guestEntry> & { buyForMemberId?: undefined })

/** Somebody who comes to an appointment: the member, who pays, or a guest. */
export const attendeeFields: Field<Attendee> = (value, place) => {
  // The next line reads a property of a value of unknown shape, so this guard must come first.
  if (!isRecord(value)) throw new Mismatch(`${place.name}: expected a record`)
  // Anything but a literal true, even a missing isPaying, is checked against the guest's fields.
  return value.isPaying === true ? ownEntry(value, place) : guestEntry(value, place)
}

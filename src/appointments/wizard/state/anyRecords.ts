/*
 * Builds the staff and venue records that stand for "any". The same reserved id is used for the
 * record and for the person or place behind it, so these can sit in lists, state and queries like
 * real ones.
 */
import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID as ANY_ID } from '@/api/enumerations/wire'
import type { AppointmentStaff, AppointmentVenue } from '@/api/records/appointments'

type AnyRecord = { name: string; hostId: number }

/** Stands among a board's staff for whoever has time. */
export const makeAnyStaff = ({ name, hostId }: AnyRecord): AppointmentStaff => ({
  id: ANY_ID,
  teacherId: ANY_ID,
  teacher: { id: ANY_ID, firstName: name, lastName: '', picture: '' },
  hostId,
  isAvailable: true,
  occupiedByExistingReservations: null,
})

export const makeAnyVenue = ({ name, hostId }: AnyRecord): AppointmentVenue => ({
  id: ANY_ID,
  locationId: ANY_ID,
  location: { id: ANY_ID, location: name },
  hostId,
  isAvailable: true,
  occupiedByExistingReservations: null,
})

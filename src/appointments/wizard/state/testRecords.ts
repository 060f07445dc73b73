/*
 * Builds full records for the wizard's tests. Boards, services and times have plain defaults that
 * the given fields override, while staff and venues start as "any" records and get ids of their
 * own. Each call returns a new object; only the host is shared between tests.
 */
import type {
  AppointmentAvailableTime,
  AppointmentBoard,
  AppointmentService,
  AppointmentServiceAddon,
  AppointmentStaff,
  AppointmentVenue,
} from '@/api/records/appointments'

import { makeAnyStaff, makeAnyVenue } from './anyRecords'
import type { WizardHost } from './wizardState'

// Records with only the fields that a test is about.

export const boardOf = (fields: Partial<AppointmentBoard>): AppointmentBoard => ({
  id: 1,
  name: 'Massages',
  hasStaff: true,
  hasVenues: true,
  ...fields,
})

/**
 * Tests count on these defaults. If payment at booking were off, for instance, getDeposit would
 * return undefined for each row of its test, and a higher capacity would let spots be shown.
 */
export const serviceOf = (fields: Partial<AppointmentService>): AppointmentService => ({
  id: 1,
  name: 'Massage',
  minDurationInMinutes: 60,
  maxAttendeeCapacity: 1,
  areGuestsAllowed: false,
  isMultiStaff: false,
  hasCustomPriceTeachers: false,
  priceInCurrency: 100,
  priceInEventCredits: 1,
  isPaymentRequiredOnMemberBooking: true,
  isDepositPaymentRequired: false,
  isCardOnFileRequired: false,
  isMembershipPaymentRequired: false,
  isMembershipPaymentDisabled: false,
  isMemberAllowedToBookRecurring: false,
  appointmentServiceAddons: [],
  ...fields,
})

export const addonOf = (id: number, durationInMinutes = 15): AppointmentServiceAddon => ({
  id,
  name: `Add-on ${id}`,
  priceInCurrency: 10,
  priceInEventCredits: 0,
  durationInMinutes,
})

/** Ids of the record and of the person or place behind it differ, as they do at the server. */
export const staffOf = (id: number): AppointmentStaff => ({
  ...makeAnyStaff({ name: `Staff ${id}`, hostId: 1 }),
  id,
  teacherId: id + 100,
})

/**
 * venueOf(5) gets the location id 205, but the nested location keeps the id of the "any" record,
 * so tests should compare the outer ids.
 */
export const venueOf = (id: number): AppointmentVenue => ({
  ...makeAnyVenue({ name: `Place ${id}`, hostId: 1 }),
  id,
  locationId: id + 200,
})

/**
 * By default a time that can be booked: not cut off, not taken and without reservations of others.
 */
export const timeOf = (
  value: string,
  fields: Partial<AppointmentAvailableTime> = {},
): AppointmentAvailableTime => ({
  value,
  isCutOff: false,
  isTaken: false,
  isAvailableForSelectedStaffIds: true,
  occupiedByExistingReservations: null,
  ...fields,
})

/**
 * Without settings, the flow's order and the picking modes come from the board or the defaults.
 * The waitlist is on, so staff and venue queries ask for unavailable ones too.
 */
export const host: WizardHost = {
  settings: undefined,
  isWaitlistOn: true,
  anyStaff: makeAnyStaff({ name: 'Any staff', hostId: 1 }),
  anyVenue: makeAnyVenue({ name: 'Any location', hostId: 1 }),
}

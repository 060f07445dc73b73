/*
 * Reads one session booking or one appointment reservation by its id, each under a query key that
 * holds the id.
 */
import { getAppointmentReservation } from '@/api/operations/appointments'
import { getMemberSessionBooking } from '@/api/operations/sessionBookings'
import { QUERY_APPOINTMENT_RESERVATION, QUERY_MEMBER_SESSION_BOOKING } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

type Options = { hasNoFace?: boolean }

// Without an id nothing is read.

export const useSessionBooking = (id: number | undefined, options?: Options) =>
  usePlavernQuery([QUERY_MEMBER_SESSION_BOOKING, id], getMemberSessionBooking(id ?? 0), {
    ...options,
    enabled: id !== undefined,
  })

/**
 * The 0 only fills the argument while `enabled` is false. The key keeps the undefined id, so it
 * differs from that of a real entry.
 */
export const useAppointmentReservation = (id: number | undefined, options?: Options) =>
  usePlavernQuery([QUERY_APPOINTMENT_RESERVATION, id], getAppointmentReservation(id ?? 0), {
    ...options,
    enabled: id !== undefined,
  })

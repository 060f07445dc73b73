import type { AppointmentOccupancy } from '@/api/records/appointments'

type CapacityInput = {
  occupiedByExistingReservations?: AppointmentOccupancy[] | null
  isUnavailable: boolean
  /** The service's, where there's nothing to join. */
  serviceCapacity?: number
}

/** The places that are left; the first reservation is the one that would be joined. */
export const getPlacesLeft = ({
  occupiedByExistingReservations,
  isUnavailable,
  serviceCapacity = 0,
}: CapacityInput) => {
  if (isUnavailable) return 0
  const joined = occupiedByExistingReservations?.[0]
  return joined ? joined.maxAttendeeCapacity - joined.numberOfAttendees : serviceCapacity
}

export const wouldJoin = ({
  occupiedByExistingReservations,
}: Pick<CapacityInput, 'occupiedByExistingReservations'>) => Boolean(occupiedByExistingReservations?.length)

/*
 * Builds the doors of HOST.IRONLINE afresh on each call, none of them with a paid visit yet. A
 * door with empty visitTypes needs no payment, since unlock returns early for it.
 */
import type { KisiLock } from '@/api/records/locks'

import { HOST } from './hosts'
import { PLACE, PLACES } from './places'

export type StoredLock = KisiLock & {
  hostId: number
  /** Until then the last paid visit opens the door again. */
  canRetryUntil: Date | null
}

export const VISIT = { visitTypeId: 1, visitTypeName: 'Open gym, one visit', priceInEventCredits: 1 }

export const createLocks = (): StoredLock[] => {
  // If the place has no position, the bike storage gets no geofence.
  const dumbo = PLACES.find(({ id }) => id === PLACE.IRONLINE_DUMBO)?.gpsLocation
  const lock = { hostId: HOST.IRONLINE, canRetryUntil: null }
  return [
    { ...lock, id: 1, name: 'Dumbo, front door', visitTypes: [], geofence: null },
    { ...lock, id: 2, name: 'Dumbo, gym floor', visitTypes: [VISIT], geofence: null },
    {
      ...lock,
      id: 3,
      name: 'Dumbo, bike storage',
      visitTypes: [],
      geofence: dumbo ? { location: dumbo, radiusMeters: 150 } : null,
    },
  ]
}

import type { KisiLock } from '@/api/records/locks'
import { GeolocationStatus, useGeolocation } from '@/permissions/useGeolocation'
import { getDistanceInMeters } from '@shared/getDistanceInMeters'

export type LockDistanceResult = {
  /** Metres; absent for a lock that opens from anywhere. */
  distanceFromLock?: number
  /** The member stands too far away. */
  isDisabled: boolean
}

/** Follows how far the member stands from a lock. There is no distance without a position. */
export const useLockDistance = ({ lock: { geofence } }: { lock: KisiLock }) => {
  const { geolocationResult, ...retries } = useGeolocation({
    isActive: true,
    requestPermissionsOnLoad: true,
    isExact: true,
  })

  const getLockDistance = (): LockDistanceResult | null => {
    if (geolocationResult.status !== GeolocationStatus.READY) return null
    if (!geofence) return { isDisabled: false }
    const distanceFromLock = getDistanceInMeters(geofence.location, geolocationResult.data.coords)
    return { distanceFromLock, isDisabled: distanceFromLock > geofence.radiusMeters }
  }

  return { lockDistanceResult: getLockDistance(), geolocationResult, ...retries }
}

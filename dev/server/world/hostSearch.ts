import type { HostSearchResult } from '@/api/records/hostSearch'
import { getDistanceInMeters } from '@shared/getDistanceInMeters'

import { placesOf } from './places'
import type { World } from './world'

type Position = { latitude: number; longitude: number }

/** A short flight: there are few hosts in this world. */
const NEARBY_KM = 2500

/** Hosts by name, place or industry, the nearest first; without a search those around the position. */
export const searchHosts = (
  world: World,
  query: string,
  position: Position | undefined,
): HostSearchResult[] => {
  const wanted = query.trim().toLowerCase()
  return world.hosts
    .flatMap(host => {
      const [place] = placesOf(host.id)
      const words = [host.name, host.industry.name, place?.city, place?.address].join(' ').toLowerCase()
      if (!words.includes(wanted)) return []
      const distance =
        position && place?.gpsLocation
          ? Math.round(getDistanceInMeters(position, place.gpsLocation) / 100) / 10
          : null
      if (!wanted && distance !== null && distance > NEARBY_KM) return []
      const { id, name, profileImage } = host
      const location = { address: place?.address, city: place?.city, location: place?.locationName, distance }
      return [{ id, name, profileImage, location }]
    })
    .sort((one, other) => (one.location.distance ?? 0) - (other.location.distance ?? 0))
}

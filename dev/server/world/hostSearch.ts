import type { HostSearchResult } from '@/api/records/hostSearch'

import { placesOf } from './places'
import type { World } from './world'

type Position = { latitude: number; longitude: number }

const EARTH_RADIUS_KM = 6371

const kilometresBetween = (one: Position, other: Position) => {
  const radians = (degrees: number) => (degrees * Math.PI) / 180
  const height = Math.sin(radians(other.latitude - one.latitude) / 2) ** 2
  const width =
    Math.cos(radians(one.latitude)) *
    Math.cos(radians(other.latitude)) *
    Math.sin(radians(other.longitude - one.longitude) / 2) ** 2
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(height + width))
}

/** Hosts by name, place or industry; with a position the nearest first. */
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
          ? Math.round(kilometresBetween(position, place.gpsLocation) * 10) / 10
          : null
      const { id, name, profileImage } = host
      const location = { address: place?.address, city: place?.city, location: place?.locationName, distance }
      return [{ id, name, profileImage, location }]
    })
    .sort((one, other) => (one.location.distance ?? 0) - (other.location.distance ?? 0))
}

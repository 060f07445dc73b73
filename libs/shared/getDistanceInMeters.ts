/**
 * Computes the great-circle distance between two points given in degrees, by the haversine formula
 * on a sphere. One degree of latitude comes to about 111,195 metres.
 */
type Coordinates = { latitude: number; longitude: number }

const EARTH_RADIUS_METERS = 6_371_000

const toRadians = (degrees: number) => (degrees * Math.PI) / 180

/** Along the earth's surface. */
export const getDistanceInMeters = (from: Coordinates, to: Coordinates) => {
  const halfLatitude = toRadians(to.latitude - from.latitude) / 2
  const halfLongitude = toRadians(to.longitude - from.longitude) / 2
  const haversine =
    Math.sin(halfLatitude) ** 2 +
    Math.cos(toRadians(from.latitude)) * Math.cos(toRadians(to.latitude)) * Math.sin(halfLongitude) ** 2
  // Rounding can lift the root just above 1 for opposite points, where asin would give NaN.
  return 2 * EARTH_RADIUS_METERS * Math.asin(Math.min(1, Math.sqrt(haversine)))
}

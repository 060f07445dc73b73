/*
 * Draws a static map centred on the lock's geofence, with the permitted area as a circle and a
 * marker for the lock. The member's marker joins them once the geolocation status is READY, so the
 * map is useful before a position is known.
 */
import type { KisiLock } from '@/api/records/locks'
import { adjustColor } from '@ui/theme/adjustColor'
import { IconMapMarker } from '@/components/maps/IconMapMarker'
import { type GeolocationResult, GeolocationStatus } from '@/permissions/useGeolocation'
import { hasMap, MapCircle, StaticMap } from '@/platform/maps/StaticMap'
import { shadowMixin } from '@ui/cards/shadowMixin'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'

interface LockGeofenceMapProps {
  lock: KisiLock
  geolocationResult: GeolocationResult
}

/**
 * This floor applies to radii of up to 160 m, as 160 / 1000 / 40 = 0.004. A radius of 400 m gives
 * 0.01 degrees, which is about 1.1 km from top to bottom and leaves room around a circle 800 m
 * across. Without the floor, a tiny radius would zoom in until nothing around the lock could be
 * recognised.
 */
const LEAST_DEGREES = 0.004

/** How many degrees the map shows from top to bottom, so that the geofence fits in. */
const getLatitudeDeltaForGeofenceRadiusMeters = (radiusMeters: number) =>
  Math.max(radiusMeters / 1000 / 40, LEAST_DEGREES)

/** Where a lock can be opened, and where the member stands. */
export function LockGeofenceMap({ lock: { geofence }, geolocationResult }: LockGeofenceMapProps) {
  // A lock may have no geofence, and hasMap can be false. The map is left out in both cases, and
  // the fields are read only after this check.
  if (!geofence || !hasMap) return null
  const { location, radiusMeters } = geofence

  return (
    <Box style={styles.frame}>
      <Box style={styles.map}>
        <StaticMap
          center={location}
          latitudeDelta={getLatitudeDeltaForGeofenceRadiusMeters(radiusMeters)}
          testID="lock-geofence-map"
        >
          <MapCircle
            center={location}
            radiusMeters={radiusMeters}
            fillColor={AREA_COLOR}
            strokeColor={toInk(COLORS.primary[500])}
          />
          <IconMapMarker {...location} icon={PlavernIcon.LockOutline_20} />
          {geolocationResult.status === GeolocationStatus.READY && (
            <IconMapMarker
              latitude={geolocationResult.data.coords.latitude}
              longitude={geolocationResult.data.coords.longitude}
              icon={PlavernIcon.UserOutline_20}
              variant="inverted"
            />
          )}
        </StaticMap>
      </Box>
    </Box>
  )
}

const AREA_COLOR = adjustColor(COLORS.primary[500], { fadeBy: 0.9 })

const styles = createStyles({
  frame: { borderRadius: RADIUS_PX['2xl'], backgroundColor: COLORS.white, ...shadowMixin },
  // The frame's shadow would be cut off here.
  map: { borderRadius: RADIUS_PX['2xl'], overflow: 'hidden' },
})

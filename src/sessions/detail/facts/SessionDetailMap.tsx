/*
 * Draws a map around the session's coordinates with a marker at its centre, the whole of it one
 * button that opens the location. Without coordinates, or where the platform has no map, it
 * renders nothing.
 */
import { useTranslation } from 'react-i18next'

import type { SessionLocationInfo } from '@/api/records/sessions'
import { IconMapMarker } from '@/components/maps/IconMapMarker'
import { useOpenLocationMap } from '@/components/maps/useOpenLocationMap'
import { hasMap, StaticMap } from '@/platform/maps/StaticMap'
import { Pressable } from '@ui/buttons/Pressable'
import { shadowMixin } from '@ui/cards/shadowMixin'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'

/**
 * In degrees: 0.005 of latitude is a little over half a kilometre.
 */
const LATITUDE_SPAN = 0.005
/**
 * Android gets its extent as a zoom level, so a change to the span above needs a matching change
 * here.
 */
const ANDROID_ZOOM_LEVEL = 15

/** Shows where the session takes place and leads to the phone's map apps. */
export function SessionDetailMap({ locationInfo }: { locationInfo: SessionLocationInfo | null }) {
  const { t } = useTranslation()
  const { openMap } = useOpenLocationMap(locationInfo)
  const point = locationInfo?.gpsLocation

  if (!point || !hasMap) return null
  return (
    <Pressable aria-label={t('Open in Maps')} onPress={() => void openMap()} style={styles.card}>
      <StaticMap center={point} latitudeDelta={LATITUDE_SPAN} androidZoomLevel={ANDROID_ZOOM_LEVEL}>
        <IconMapMarker {...point} icon={PlavernIcon.LocationOutline_20} />
      </StaticMap>
    </Pressable>
  )
}

/**
 * Hiding the overflow clips the map to the card's rounded corners.
 */
const styles = createStyles({
  card: { ...shadowMixin, borderRadius: RADIUS_PX['2xl'], overflow: 'hidden' },
})

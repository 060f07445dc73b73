/*
 * Draws a round badge with an icon at a map point. The point's fields pass straight through to
 * `MapMarker`, while `variant` picks the badge and icon colours from one table.
 */
import { MapMarker } from '@/platform/maps/StaticMap'
import type { MapPoint } from '@/platform/maps/types'
import { Icon, type IconName } from '@ui/icons/Icon'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

interface IconMapMarkerProps extends MapPoint {
  icon: IconName
  variant?: 'primary' | 'inverted'
}

/**
 * Badge and icon colours are kept in pairs so that the icon stands out from its ground; a new
 * variant needs both.
 */
const looks = {
  primary: { badge: COLORS.primary[500], icon: onPrimary },
  inverted: { badge: COLORS.white, icon: COLORS.primary[500] },
}

/** A place on a `StaticMap`. */
export function IconMapMarker({ icon, variant = 'primary', ...point }: IconMapMarkerProps) {
  const look = looks[variant]
  return (
    <MapMarker {...point}>
      <Box padding={SPACES[6]} borderRadius={RADIUS_PX.full} backgroundColor={look.badge}>
        <Icon name={icon} size="sm" color={look.icon} />
      </Box>
    </MapMarker>
  )
}

/*
 * Draws a single weekday as a small round mark with its text, coloured when the day is active and
 * grey otherwise.
 */
import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

interface EventCardDayMarkerProps {
  text: string
  isActive: boolean
}

export function EventCardDayMarker({ text, isActive }: EventCardDayMarkerProps) {
  // The later style wins, so active replaces just the grey background. The text colour changes
  // along with it to stay readable on the primary colour.
  return (
    <View style={[styles.marker, isActive && styles.active]}>
      <Text variant="caption2" color={isActive ? onPrimary : COLORS.darkAlpha[400]}>
        {text}
      </Text>
    </View>
  )
}

const styles = createStyles({
  marker: {
    width: SPACES[16],
    height: SPACES[16],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS_PX.full,
    backgroundColor: COLORS.gray[100],
  },
  active: { backgroundColor: COLORS.primary[500] },
})

/*
 * Draws a bordered square tile of fixed size with a calendar icon in its centre, and takes no
 * props.
 */
import { View } from 'react-native'

import { Icon } from '@ui/icons/Icon'
import { CalendarDayIcon } from '@ui/icons/semanticIcons'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** Stands in for an event without a picture. */
export function DefaultEventImage() {
  return (
    <View style={styles.tile}>
      <Icon name={CalendarDayIcon} />
    </View>
  )
}

/**
 * React Native counts a border as part of the width and height, so it takes room from the inside
 * and the tile keeps its size.
 */
const styles = createStyles({
  tile: {
    width: SPACES[56],
    height: SPACES[56],
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.primary[50],
    borderRadius: RADIUS_PX.xl,
    borderWidth: SPACES[1],
    borderColor: COLORS.neutralAlpha[500],
  },
})

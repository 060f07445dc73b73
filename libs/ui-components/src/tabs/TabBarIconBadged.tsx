/*
 * Centres a tab icon in a slot that stretches with its parent and, on request, lays a small red
 * dot over the slot's top right corner.
 */
import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

import { TabBarIcon, type TabBarIconName } from './TabBarIcon'

interface TabBarIconBadgedProps {
  iconName: TabBarIconName
  color?: string
  showBadge?: boolean
}

export function TabBarIconBadged({ iconName, color, showBadge }: TabBarIconBadgedProps) {
  // Without a `color`, `toInk` is skipped and the icon falls back to its own default.
  return (
    <View style={styles.slot}>
      <TabBarIcon name={iconName} color={color && toInk(color)} />
      {showBadge && <View style={styles.badge} />}
    </View>
  )
}

const BADGE_SIZE = 6

/**
 * The badge is positioned absolutely, so showing or hiding it does not move the icon.
 */
const styles = createStyles({
  slot: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'space-around',
    zIndex: 0,
  },
  badge: {
    position: 'absolute',
    top: SPACES[1],
    right: SPACES[1],
    zIndex: 2,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: RADIUS_PX.full,
    backgroundColor: COLORS.red[500],
  },
})

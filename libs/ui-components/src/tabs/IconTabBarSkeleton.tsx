/*
 * Draws five placeholder cells in an evenly spaced row, each with a small square above a short
 * bar.
 */
import { View } from 'react-native'

import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * The numbers set how many cells there are and serve as their React keys.
 */
const CELLS = [0, 1, 2, 3, 4]

export function IconTabBarSkeleton() {
  return (
    <View style={styles.row}>
      {CELLS.map(cell => (
        <View key={cell} style={styles.cell}>
          <View style={styles.column}>
            <Skeleton width="20px" height="20px" borderRadius={RADIUS_PX.sm} />
            <Skeleton width="40px" height="12px" borderRadius={RADIUS_PX.full} />
          </View>
        </View>
      ))}
    </View>
  )
}

/**
 * A cell is at least 50 wide, more than the 40 of its bar, so the minimum and not the placeholder
 * sets the spacing.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingHorizontal: SPACES[1],
    paddingBottom: SPACES[2],
    backgroundColor: COLORS.white,
  },
  cell: { alignItems: 'center', justifyContent: 'center', minWidth: 50, maxHeight: 50 },
  column: { alignItems: 'center', gap: SPACES[2], paddingBottom: SPACES[8] },
})

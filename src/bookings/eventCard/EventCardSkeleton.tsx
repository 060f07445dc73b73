/*
 * Draws grey shapes in the layout of an event card while there is nothing to show yet. It goes
 * through the same getEventCardWidth and the same gap as the card, so a change to the card's
 * measures has to be made here too.
 */
import { View } from 'react-native'

import { Card } from '@ui/cards/Card'
import { Separator } from '@ui/cards/Separator'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import type { EventCardProps } from './eventCardProps'
import { getEventCardWidth } from './getEventCardWidth'

interface EventCardSkeletonProps extends Pick<EventCardProps, 'horizontal' | 'width' | 'withShadow'> {
  /**
   * Leaves out the separator and the bar for the button, for cards that have none.
   */
  noButtonSection?: boolean
  /** One line for the date and the place, in place of two. */
  isShort?: boolean
}

export function EventCardSkeleton({
  horizontal,
  width,
  withShadow,
  noButtonSection = false,
  isShort = false,
}: EventCardSkeletonProps) {
  // From the top: a square for the picture with a bar for the names, one or two lines of half
  // bars, and then the button's bar below a separator.
  return (
    <Card withShadow={withShadow} gap={SPACES[12]} {...getEventCardWidth({ width, horizontal })}>
      <View style={styles.row}>
        <Skeleton width={SPACES[56]} height={SPACES[56]} borderRadius={RADIUS_PX.xl} />
        <Skeleton flex={1} height={SPACES[22]} borderRadius={RADIUS_PX.lg} />
      </View>
      {isShort ? (
        <HalfBars />
      ) : (
        <View style={styles.middle}>
          <HalfBars />
          <HalfBars />
        </View>
      )}
      {!noButtonSection && (
        <>
          <Separator />
          <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
        </>
      )}
    </Card>
  )
}

/**
 * Two bars of equal width, the left one for the time and the right one for the place.
 */
function HalfBars() {
  return (
    <View style={styles.row}>
      <Skeleton flex={1} height={SPACES[16]} borderRadius={RADIUS_PX.md} />
      <Skeleton flex={1} height={SPACES[16]} borderRadius={RADIUS_PX.md} />
    </View>
  )
}

/**
 * The middle is as high as the least height of the card's flowing dates, with one line of bars at
 * its top and one at its foot.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACES[12] },
  middle: { height: SPACES[42], justifyContent: 'space-between' },
})

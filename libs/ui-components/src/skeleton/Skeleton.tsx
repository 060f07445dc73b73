import { Platform } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'

import { Box, type BoxProps } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

const BAND_WIDTH = 60
const SWEEP_MS = 2000

interface SkeletonProps extends Omit<BoxProps, 'onLayout' | 'children'> {
  /** One sweep of the light band, in milliseconds. */
  animationDuration?: number
}

/** The shimmering block that stands in for content while it loads. */
export function Skeleton({ animationDuration = SWEEP_MS, ...box }: SkeletonProps) {
  return (
    <Box height="44px" backgroundColor={COLORS.gray[300]} overflow="hidden" aria-hidden {...box}>
      <Animated.View style={[styles.track, sweep, { animationDuration }]} />
    </Box>
  )
}

// The track is the block plus one band width, so a shift by its own width takes the band from just
// outside the left edge to the right edge, without measuring the block.
const band = `linear-gradient(to right, ${COLORS.gray[300]} 0px, ${COLORS.gray[200]} ${BAND_WIDTH / 2}px, ${COLORS.gray[300]} ${BAND_WIDTH}px)`

const styles = createStyles({
  track: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -BAND_WIDTH,
    right: 0,
    ...Platform.select({
      web: { backgroundImage: band },
      default: { experimental_backgroundImage: band },
    }),
  },
})

const sweep = {
  animationName: css.keyframes({
    from: { transform: [{ translateX: '0%' }] },
    to: { transform: [{ translateX: '100%' }] },
  }),
  animationIterationCount: 'infinite',
  animationTimingFunction: cubicBezier(0.83, 0, 0.17, 1),
} as const

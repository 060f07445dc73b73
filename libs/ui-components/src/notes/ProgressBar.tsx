/*
 * Draws a bar whose outer box takes a share of its parent's width and reports that share as a
 * percentage to screen readers, while the coloured bar inside fills an expanding view.
 */
import { Box, type BoxProps } from '@ui/primitives/Box'
import { ExpandingView } from '@ui/primitives/ExpandingView'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

interface ProgressBarProps {
  /** 0 is empty and 1 is full. A ratio without an answer, such as 0 of 0, is empty too. */
  value: number
  color?: string
  height?: BoxProps['height']
}

export function ProgressBar({ value, color, height = SPACES[4] }: ProgressBarProps) {
  // `|| 0` has to come first, since `Math.max` and `Math.min` pass NaN on. A value of 1.4 becomes
  // 1 and -0.2 becomes 0.
  const share = Math.min(Math.max(value || 0, 0), 1)

  return (
    <Box
      width={`${share * 100}%`}
      alignSelf="flex-start"
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share * 100)}
    >
      <ExpandingView visible dimension="width">
        <Box
          height={height}
          width="100%"
          backgroundColor={color && toInk(color)}
          borderRadius={RADIUS_PX.full}
        />
      </ExpandingView>
    </Box>
  )
}

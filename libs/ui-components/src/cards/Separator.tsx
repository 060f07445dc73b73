/*
 * Draws a line as a coloured box, lying by default or, when vertical, as tall as its parent.
 */
import { Box, type BoxProps } from '@ui/primitives/Box'
import { fromPxValue, type PxText } from '@ui/styles/px'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface SeparatorProps extends Pick<BoxProps, 'marginLeft' | 'marginRight' | 'marginTop' | 'marginBottom'> {
  color?: string
  /** Half the line's thickness. */
  height?: PxText
  vertical?: boolean
}

export function Separator({
  color = COLORS.gray[200],
  height = SPACES['0.5'],
  vertical = false,
  ...margins
}: SeparatorProps) {
  const thickness = 2 * fromPxValue(height)
  return (
    <Box
      backgroundColor={color}
      width={vertical ? thickness : undefined}
      height={vertical ? '100%' : thickness}
      {...margins}
    />
  )
}

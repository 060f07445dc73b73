/*
 * Draws a Box with equal width and height, fully rounded unless the caller passes another
 * borderRadius.
 */
import { Box, type BoxProps } from '@ui/primitives/Box'
import { RADIUS_PX } from '@ui/theme/radii'

interface CircleProps extends Omit<BoxProps, 'width' | 'height'> {
  size: BoxProps['width']
}

export function Circle({ size, ...box }: CircleProps) {
  return <Box borderRadius={RADIUS_PX.full} {...box} width={size} height={size} />
}

/*
 * Draws a rounded box and squares off one of its lower corners, the one on the side named by
 * `edgePosition`.
 */
import { Box, type BoxProps } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'

interface MessageBoxProps extends BoxProps {
  /** The side that the speaker stands on. */
  edgePosition?: 'left' | 'right'
}

/** A chat bubble. */
export function MessageBox({ edgePosition = 'right', style, ...box }: MessageBoxProps) {
  // The caller's `style` stands last, so it can even undo the squared corner.
  return <Box borderRadius={RADIUS_PX['2xl']} {...box} style={[styles[edgePosition], style]} />
}

const styles = createStyles({
  left: { borderBottomLeftRadius: RADIUS_PX.none },
  right: { borderBottomRightRadius: RADIUS_PX.none },
})

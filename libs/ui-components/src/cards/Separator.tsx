import { Box, type BoxProps } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface SeparatorProps extends Pick<BoxProps, 'marginLeft' | 'marginRight' | 'marginTop' | 'marginBottom'> {
  color?: string
  /** Half the line's thickness: it is the width of the border around nothing. */
  height?: BoxProps['borderWidth']
  vertical?: boolean
}

export function Separator({
  color = COLORS.gray[200],
  height = SPACES['0.5'],
  vertical,
  ...margins
}: SeparatorProps) {
  return <Box borderWidth={height} borderColor={color} height={vertical ? '100%' : undefined} {...margins} />
}

import { Box, type BoxProps } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export function FooterContainer(props: BoxProps) {
  return <Box borderTopWidth={SPACES[1]} borderColor={COLORS.neutralAlpha[600]} {...props} />
}

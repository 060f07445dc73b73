/*
 * Centres an icon on a rounded box with a shadow. Colour and radius go to the box and the
 * remaining props to the icon, so the box grows with the icon's size plus a fixed padding.
 */
import { Icon, type IconProps } from '@ui/icons/Icon'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface IconWithBackgroundProps extends IconProps {
  backgroundColor?: string
  radius?: BoxProps['borderRadius']
}

export function IconWithBackground({
  backgroundColor,
  radius = RADIUS_PX.xl,
  ...icon
}: IconWithBackgroundProps) {
  return (
    <Box
      padding={SPACES[8]}
      alignItems="center"
      justifyContent="center"
      borderRadius={radius}
      shadow={2}
      backgroundColor={backgroundColor}
    >
      <Icon {...icon} />
    </Box>
  )
}

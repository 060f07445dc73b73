/*
 * Pins a white icon button to one of the two top corners, moved down by the safe-area inset so
 * that it stays clear of a notch or status bar.
 */
import type { ComponentProps } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { IconButton } from '@ui/buttons/IconButton'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/**
 * Variant and colour are not among the picked props, so the type keeps callers from changing them.
 */
type CornerButtonProps = Pick<
  ComponentProps<typeof IconButton>,
  'icon' | 'onPress' | 'accessibilityLabel'
> & {
  side: 'left' | 'right'
}

/** Leaves a film or a picture that fills the whole screen. */
export function CornerButton({ side, ...button }: CornerButtonProps) {
  const { top } = useSafeAreaInsets()

  // `side` becomes the name of the style prop: 'left' gives `left: 0`.
  return (
    <Box position="absolute" top={top} {...{ [side]: 0 }} padding={SPACES[8]}>
      <IconButton variant={ButtonVariant.LINK} textColor={COLORS.white} {...button} />
    </Box>
  )
}

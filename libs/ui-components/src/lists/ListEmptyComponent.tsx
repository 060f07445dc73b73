/*
 * Draws what stands in for the items of an empty list, in two weights: a rounded card with an
 * icon, a title and optional extras, or a centred text without a background. Both only lay out
 * what they are given and keep no state, so it is up to the caller to decide when a list counts as
 * empty.
 */
import type { ReactNode } from 'react'

import { IconWithBackground } from '@ui/badges/IconWithBackground'
import type { IconName } from '@ui/icons/Icon'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * `children` is left out because the card fills its box itself; the other box props reach the
 * outer box.
 */
interface ListEmptyComponentProps extends Omit<BoxProps, 'children'> {
  icon?: IconName
  /** Rendered in the icon's place when there is no `icon`. */
  iconView?: ReactNode
  title: string
  /**
   * An empty string counts as absent, so no padded box is left behind as a gap.
   */
  description?: string
  /** Rendered last: usually a button. */
  additionalContent?: ReactNode
}

/** The card that a screen shows in place of an empty list. */
export function ListEmptyComponent({
  icon,
  iconView,
  title,
  description,
  additionalContent,
  ...box
}: ListEmptyComponentProps) {
  // The box props come after the card's own colour and radius, so a caller's values win.
  // `flexGrow` lets the content fill a card that is taller than it, which keeps it centred there.
  return (
    <Box backgroundColor={COLORS.neutralAlpha[500]} borderRadius={RADIUS_PX['2xl']} {...box}>
      <VStack flexGrow={1} gap={SPACES[8]} paddingV={SPACES[24]} alignItems="center" justifyContent="center">
        {icon ? <IconWithBackground name={icon} backgroundColor={COLORS.white} size="lg" /> : iconView}
        <Box paddingH={SPACES[32]}>
          <Text variant="footnote" bold textAlign="center">
            {title}
          </Text>
        </Box>
        {description ? (
          <Box paddingH={SPACES[32]}>
            <Text variant="caption1" color={COLORS.blacks[100]} textAlign="center">
              {description}
            </Text>
          </Box>
        ) : null}
        {additionalContent}
      </VStack>
    </Box>
  )
}

/** The smaller one: a text alone. */
export function InfiniteListEmptyComponent({ text }: { text: string }) {
  return (
    <Box alignItems="center" justifyContent="center" paddingTop={SPACES[30]}>
      <Text variant="caption2" textAlign="center">
        {text}
      </Text>
    </Box>
  )
}

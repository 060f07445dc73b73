/*
 * Puts the title of a detail screen under an optional line that holds a descriptor and badges. The
 * title is exposed as a heading to assistive technology.
 */
import type { ReactNode } from 'react'

import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface DetailTitleSectionProps {
  title: string
  /** The kind of thing, in small capitals above the title. */
  descriptorText?: string
  badges?: ReactNode
}

/**
 * The upper line is left out when both the descriptor and the badges are falsy, so no gap remains
 * above the title. A badges element counts as present even if it renders nothing itself.
 */
export function DetailTitleSection({ title, descriptorText, badges }: DetailTitleSectionProps) {
  return (
    <VStack gap={SPACES[8]}>
      {(!!descriptorText || !!badges) && (
        <HStack gap={SPACES[6]} alignItems="center" flexWrap="wrap">
          {!!descriptorText && (
            <Text variant="caption2Caps" color={COLORS.blacks[100]}>
              {descriptorText}
            </Text>
          )}
          {!!badges && (
            <Text variant="caption2Caps" color={COLORS.blacks[100]} aria-hidden>
              •
            </Text>
          )}
          {badges}
        </HStack>
      )}
      <Text variant="title1" role="heading">
        {title}
      </Text>
    </VStack>
  )
}

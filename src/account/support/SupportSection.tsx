/*
 * Shows a question with a chevron that folds its answer away or brings it back, starting open
 * unless the caller asks otherwise.
 */
import { useState } from 'react'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface SupportSectionProps {
  title: string
  content: string
  /**
   * Left out, it counts as false and the answer shows from the start.
   */
  initialIsCollapsed?: boolean
}

/** A question whose answer can be folded away. */
export function SupportSection({ title, content, initialIsCollapsed = false }: SupportSectionProps) {
  // The prop counts for the first render only: changing it later neither folds nor unfolds a
  // mounted section.
  const [isCollapsed, setIsCollapsed] = useState(initialIsCollapsed)

  // Icon, `aria-expanded` and answer all derive from the one flag, so they can't disagree. Folding
  // unmounts the answer.
  return (
    <VStack gap={SPACES[8]}>
      <HStack gap={SPACES[8]} justifyContent="space-between" alignItems="center">
        <Box flexShrink={1}>
          <Text variant="subhead">{title}</Text>
        </Box>
        <Pressable
          aria-label={title}
          aria-expanded={!isCollapsed}
          onPress={() => setIsCollapsed(wasCollapsed => !wasCollapsed)}
        >
          <Icon name={isCollapsed ? PlavernIcon.ChevronRightOutline_20 : PlavernIcon.ChevronDownOutline_20} />
        </Pressable>
      </HStack>
      {!isCollapsed && <Text variant="footnote">{content}</Text>}
    </VStack>
  )
}

/*
 * Stacks a headline above its content with a small gap; the heading role lets screen readers find
 * the section by its title.
 */
import type { ReactNode } from 'react'

import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

/** A headline and what belongs to it. */
export function TitledSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <VStack gap={SPACES[8]}>
      <Text variant="headline" role="heading">
        {title}
      </Text>
      {children}
    </VStack>
  )
}

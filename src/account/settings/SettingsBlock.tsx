import type { ReactNode } from 'react'

import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface SettingsBlockProps {
  title: string
  note?: string
  children: ReactNode
}

export function SettingsBlock({ title, note, children }: SettingsBlockProps) {
  return (
    <VStack gap={SPACES[8]}>
      <Text variant="headline" role="heading">
        {title}
      </Text>
      {!!note && (
        <Text variant="footnote" color={COLORS.blacks[100]}>
          {note}
        </Text>
      )}
      {children}
    </VStack>
  )
}

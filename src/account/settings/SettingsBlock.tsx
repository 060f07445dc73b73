/*
 * Sets a titled section around a group of settings, with an optional note above them.
 */
import type { ReactNode } from 'react'

import { TitledSection } from '@ui/cards/TitledSection'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

interface SettingsBlockProps {
  title: string
  note?: string
  children: ReactNode
}

export function SettingsBlock({ title, note, children }: SettingsBlockProps) {
  // The double negation matters: an empty note would otherwise be rendered as a bare string
  // outside a Text.
  return (
    <TitledSection title={title}>
      {!!note && (
        <Text variant="footnote" color={COLORS.blacks[100]}>
          {note}
        </Text>
      )}
      {children}
    </TitledSection>
  )
}

import type { ReactNode } from 'react'

import type { BoxProps } from '@ui/primitives/Box'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'

import { SectionHeader } from './SectionHeader'

interface TitledSectionProps {
  title: string
  /** At the title's end, such as "See all". Shows only together with `linkOnPress`. */
  linkText?: string
  linkOnPress?: () => void
  /** Between the parts of the content. */
  gap?: BoxProps['gap']
  marginH?: BoxProps['marginH']
  children: ReactNode
}

/** A title and what belongs to it. */
export function TitledSection({ title, linkText, linkOnPress, gap, marginH, children }: TitledSectionProps) {
  return (
    <Box marginH={marginH}>
      <SectionHeader title={title} linkText={linkText} linkOnPress={linkOnPress} />
      <VStack gap={gap}>{children}</VStack>
    </Box>
  )
}

import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface ScheduleSectionProps {
  title: string
  lines: { key: string | number; text: string }[]
}

export function ScheduleSection({ title, lines }: ScheduleSectionProps) {
  return (
    <VStack gap={SPACES[8]}>
      <Text variant="headline" role="heading">
        {title}
      </Text>
      {lines.map(({ key, text }) => (
        <Text key={key} variant="footnote">
          {text}
        </Text>
      ))}
    </VStack>
  )
}

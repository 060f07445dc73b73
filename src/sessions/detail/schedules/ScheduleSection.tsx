/*
 * Renders a titled list of ready-made text lines, shared by the course and semester schedules.
 */
import { TitledSection } from '@ui/cards/TitledSection'
import { Text } from '@ui/text/Text'

interface ScheduleSectionProps {
  title: string
  /**
   * Must be unique within the list, as React tells the lines apart by it.
   */
  lines: { key: string | number; text: string }[]
}

export function ScheduleSection({ title, lines }: ScheduleSectionProps) {
  return (
    <TitledSection title={title}>
      {lines.map(({ key, text }) => (
        <Text key={key} variant="footnote">
          {text}
        </Text>
      ))}
    </TitledSection>
  )
}

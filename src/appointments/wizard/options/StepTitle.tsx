/*
 * Gives each step's title one look and a heading role.
 */
import { Text } from '@ui/text/Text'

export function StepTitle({ children }: { children: string }) {
  return (
    <Text variant="headline" role="heading">
      {children}
    </Text>
  )
}

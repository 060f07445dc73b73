/*
 * Renders a label and, for a required field, nests a star in the same Text so that it flows and
 * wraps with the words.
 */
import { Text, type TextProps } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

interface FormLabelProps extends TextProps {
  isRequired?: boolean
}

export function FormLabel({ id, isRequired = false, children, ...text }: FormLabelProps) {
  return (
    <Text id={id} variant="label" color={COLORS.secondary[500]} bold {...text}>
      {children}
      {isRequired && (
        <Text {...text} variant="label" color={COLORS.danger[500]} bold>
          {' *'}
        </Text>
      )}
    </Text>
  )
}

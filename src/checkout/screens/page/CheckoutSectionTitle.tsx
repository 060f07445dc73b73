import { Text, type TextProps } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

/** The small title above what a section holds. */
export function CheckoutSectionTitle(props: TextProps) {
  return <Text variant="caption1" color={COLORS.secondary[500]} role="heading" {...props} />
}

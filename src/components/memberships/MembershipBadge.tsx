/*
 * Draws a small rounded label in one colour schema: shade 200 fills the ground and shade 500
 * colours the text. The text is shown as given, so callers translate it first.
 */
import { Box } from '@ui/primitives/Box'
import { Text } from '@ui/text/Text'
import { type ColorSchema, getShade } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export interface MembershipBadgeProps {
  schema: ColorSchema
  text: string
}

export function MembershipBadge({ schema, text }: MembershipBadgeProps) {
  return (
    <Box
      paddingV={SPACES[4]}
      paddingH={SPACES[6]}
      borderRadius={RADIUS_PX.md}
      backgroundColor={getShade(schema, 200)}
    >
      <Text variant="caption3" color={getShade(schema, 500)}>
        {text}
      </Text>
    </Box>
  )
}

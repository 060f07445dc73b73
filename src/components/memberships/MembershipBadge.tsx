import { Box, getShade, RADIUS_PX, SPACES, Text, type ColorSchema } from '@ui'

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

/*
 * Heading shared by the membership action screens; it takes a plain string and adds the spacing
 * around it.
 */
import { Box } from '@ui/primitives/Box'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

export function ActionTitle({ children }: { children: string }) {
  return (
    <Box paddingTop={SPACES[8]} paddingBottom={SPACES[16]}>
      <Text variant="title2" role="heading">
        {children}
      </Text>
    </Box>
  )
}

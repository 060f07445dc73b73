/*
 * Renders a heading on a white band that reaches up behind the status bar.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Box } from '@ui/primitives/Box'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/**
 * Added to the safe area's top inset: an inset of 47 gives a padding of 91, none gives 44.
 */
const SPACE_ABOVE = 44

/** The title of a main tab's first screen. */
export function LargeTitle({ children }: { children: string }) {
  const { top } = useSafeAreaInsets()

  return (
    <Box
      backgroundColor={COLORS.white}
      paddingH={SPACES[24]}
      paddingTop={top + SPACE_ABOVE}
      paddingBottom={SPACES[14]}
    >
      <Text variant="largeTitle" role="heading">
        {children}
      </Text>
    </Box>
  )
}

/*
 * Puts its children as text on a rounded bar in the primary colour.
 */
import { Box, type BoxProps } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

interface QuizBarProps extends BoxProps {
  textColor?: string
}

/** An answer of a poll or a quiz. */
export function QuizBar({ children, textColor = onPrimary, ...box }: QuizBarProps) {
  // A caller can replace `backgroundColor` through the box props, but the text colour doesn't
  // follow: `textColor` has to be given along with it.
  return (
    <Box borderRadius={RADIUS_PX.xl} backgroundColor={COLORS.primary[500]} {...box}>
      <Text color={textColor} style={styles.text}>
        {children}
      </Text>
    </Box>
  )
}

/**
 * The padding belongs to the text, so a `padding` given to the box adds to it.
 */
const styles = createStyles({ text: { padding: SPACES[9] } })

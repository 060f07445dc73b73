/*
 * Shows a text in a padded, tinted stack, or nothing at all when there is no text.
 */
import type { BoxProps } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Text, type TextProps } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface NoteProps extends BoxProps {
  text?: string
  textAlign?: TextProps['textAlign']
}

/** A short explanation in a soft box. */
export function Note({ text, textAlign = 'center', ...box }: NoteProps) {
  // An empty string counts as no text, or an empty padded box would remain.
  if (!text) return null
  // Box props come after the defaults and replace them, but `children` among them lose to the text
  // written here.
  return (
    <VStack
      borderRadius={RADIUS_PX['2xl']}
      backgroundColor={COLORS.neutralAlpha[500]}
      padding={SPACES[16]}
      gap={SPACES[8]}
      {...box}
    >
      <Text variant="caption1" color={COLORS.blacks[100]} textAlign={textAlign}>
        {text}
      </Text>
    </VStack>
  )
}

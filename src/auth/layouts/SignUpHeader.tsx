/*
 * Shows the centred heading of a sign-up step, with an optional line below it.
 */
import type { BoxProps } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface SignUpHeaderProps {
  header: string
  subheader?: string
  /**
   * The defaults below apply when a margin is left out or undefined, so a caller can pass 0 to
   * remove it.
   */
  marginTop?: BoxProps['marginTop']
  marginBottom?: BoxProps['marginBottom']
}

export function SignUpHeader({
  header,
  subheader,
  marginTop = SPACES[32],
  marginBottom = SPACES[32],
}: SignUpHeaderProps) {
  // The double negation turns an empty subheader into false, because React Native accepts a bare
  // string only inside Text.
  return (
    <VStack
      flexGrow={1}
      alignItems="center"
      justifyContent="center"
      gap={SPACES[8]}
      paddingH={SPACES[24]}
      marginTop={marginTop}
      marginBottom={marginBottom}
    >
      <Text variant="title2" textAlign="center" role="heading">
        {header}
      </Text>
      {!!subheader && (
        <Text variant="signUpFont" color={COLORS.secondary[500]} textAlign="center">
          {subheader}
        </Text>
      )}
    </VStack>
  )
}

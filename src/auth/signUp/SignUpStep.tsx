/*
 * Gives the sign-up screens their shared frame. SignUpStep wraps a step's fields in the header and
 * spacing, reports the opened step, and passes the button props through to Content.
 * SignUpStepLayout is the bare frame beneath it, which the final screen uses directly because it
 * has no place in the progress bars.
 */
import { phoneSystem } from '@/platform/device/device'
import { Content, type ContentProps } from '@ui/layout/Content'
import { StatusBar } from '@ui/layout/StatusBar'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { type SignUpStepName, SignUpStepper } from './SignUpStepper'
import { useTrackSignUpStep } from './useTrackSignUpStep'

interface SignUpHeaderProps {
  header: string
  subheader?: string
}

/**
 * Takes in Content's own props, so a step sets its button's label, action and state here and they
 * travel on untouched.
 */
interface SignUpStepProps extends ContentProps, SignUpHeaderProps {
  routeName: SignUpStepName
}

/** What all steps have in common: progress, a title, a form and a button that leads on. */
export function SignUpStep({ routeName, header, subheader, children, ...content }: SignUpStepProps) {
  // The same route name feeds tracking and the progress bars. The bars are drawn on iOS only,
  // while tracking runs everywhere.
  useTrackSignUpStep(routeName)

  return (
    <SignUpStepLayout {...content}>
      {phoneSystem === 'ios' && <SignUpStepper routeName={routeName} />}
      <SignUpHeader header={header} subheader={subheader} />
      <VStack paddingH={SPACES[24]} paddingBottom={SPACES[24]} gap={SPACES[16]}>
        {children}
      </VStack>
    </SignUpStepLayout>
  )
}

export function SignUpStepLayout({ children, ...content }: ContentProps) {
  return (
    <Content {...content}>
      <StatusBar style="dark" />
      {children}
    </Content>
  )
}

/**
 * The !! turns an empty subheader into false, which React skips, so no empty text is laid out.
 */
function SignUpHeader({ header, subheader }: SignUpHeaderProps) {
  return (
    <VStack
      flexGrow={1}
      alignItems="center"
      justifyContent="center"
      gap={SPACES[8]}
      paddingH={SPACES[24]}
      marginV={SPACES[32]}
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

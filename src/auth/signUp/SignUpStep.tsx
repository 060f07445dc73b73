import { SignUpHeader } from '@/auth/layouts/SignUpHeader'
import { SignUpStepLayout } from '@/auth/layouts/SignUpStepLayout'
import { phoneSystem } from '@/platform/device/device'
import type { ContentProps } from '@ui/layout/Content'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { SIGNUP_STEPS, type SignUpStepName } from './signUpSteps'
import { SignUpStepper } from './stepper/SignUpStepper'
import { useTrackSignUpStep } from './useTrackSignUpStep'

interface SignUpStepProps extends ContentProps {
  routeName: SignUpStepName
  header: string
  subheader?: string
}

/** What all steps have in common: progress, a title, a form and a button that leads on. */
export function SignUpStep({ routeName, header, subheader, children, ...content }: SignUpStepProps) {
  useTrackSignUpStep(routeName)

  return (
    <SignUpStepLayout {...content}>
      {phoneSystem === 'ios' && <SignUpStepper routeName={routeName} steps={SIGNUP_STEPS} />}
      <SignUpHeader header={header} subheader={subheader} />
      <VStack paddingH={SPACES[24]} paddingBottom={SPACES[24]} gap={SPACES[16]}>
        {children}
      </VStack>
    </SignUpStepLayout>
  )
}

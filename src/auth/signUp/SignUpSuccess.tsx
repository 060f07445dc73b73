/*
 * Runs the last stage of the sign-up: it shows progress while useCreateAccount works, then acts on
 * the state that comes back. Success turns the screen into a greeting with a Continue button,
 * failure returns to the previous screen, and an existing account leads to the login. Until there
 * is an outcome the button has no action and going back is blocked.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { ProgressIcon } from '@/components/states/ProgressIcon'
import { IS_GENERIC_APP } from '@/config/whitelabel'
import { Screens } from '@/navigation/screens'
import { haptics } from '@/platform/haptics/haptics'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

import { useSignUp } from './SignUpContext'
import { SignUpStepLayout } from './SignUpStep'
import { useCreateAccount } from './useCreateAccount'
import { useTrackSignUpStep } from './useTrackSignUpStep'

/**
 * Added to the safe area's top inset: an inset of 59 gives a margin of 103.
 */
const TOP_MARGIN = 44

/** Creates the account, and leads into the app once it's there. */
export function SignUpSuccess() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { top } = useSafeAreaInsets()
  const { email, firstName, lastName, clearContext } = useSignUp()
  const { setIsAuthFlowComplete, setIsShowHostDiscovery } = useAuthWithNullableUser()
  const { showToast } = useToast()
  const account = useCreateAccount()
  // signUp answers 'signed-in' only after signIn has stored the tokens, so everything hanging on
  // this flag can count on them.
  const isCreated = account === 'signed-in'
  useTrackSignUpStep(Screens.SIGN_UP_SUCCESS)

  // Shared by the button and the back gesture. The context is cleared only here, so after a
  // failure this screen leaves the entered values for another try.
  const enterApp = () => {
    setIsAuthFlowComplete(true)
    clearContext()
  }
  const handleContinue = () => {
    if (IS_GENERIC_APP) setIsShowHostDiscovery(true)
    enterApp()
  }
  // Nobody leaves halfway: a person without tokens would wait at the app's door for ever.
  usePreventRemove(isCreated || account === 'creating', () => {
    // Going back after success enters the app instead of reopening the password step. While the
    // account is still being created, the attempt is swallowed. For 'failed' and
    // 'existing-account' the condition is false, which lets goBack and reset below through.
    if (isCreated) enterApp()
  })

  const handleAccount = useEffectEvent(() => {
    if (isCreated) haptics.notificationSuccess()
    if (account === 'failed') navigation.goBack()
    if (account === 'existing-account') {
      // Index 1 puts the login on top with the welcome screen under it. The sign-up steps are gone
      // from the stack, so going back can't return to them.
      navigation.reset({
        index: 1,
        routes: [{ name: Screens.WELCOME }, { name: Screens.LOGIN, params: { email } }],
      })
      showToast({
        text: t(
          'You have previously created an account with this email. Please log in or reset your password.',
        ),
      })
    }
  })
  // Depends on the state alone. As an effect event, handleAccount reads the latest email and t
  // without a change in them repeating the haptics, navigation or toast.
  useEffect(() => handleAccount(), [account])

  return (
    <SignUpStepLayout
      primaryButtonLabel={t('Continue')}
      primaryButtonOnPressAction={isCreated ? handleContinue : undefined}
    >
      <VStack alignItems="center" gap={SPACES[24]} paddingH={SPACES[24]} marginTop={TOP_MARGIN + top}>
        <ProgressIcon isDone={isCreated} />
        <Text variant="title2" textAlign="center" role="heading">
          {isCreated
            ? t('Welcome,\n {{firstName}} {{lastName}}!', { firstName, lastName })
            : t('Just a second...')}
        </Text>
        <Text variant="signUpFont" textAlign="center">
          {isCreated ? t('Your account is created') : t('Your account is being created.')}
        </Text>
      </VStack>
    </SignUpStepLayout>
  )
}

/*
 * Has the person confirm their email with a code, then picks the next screen from the answer. The
 * shared verification hook supplies the input, the button's state and its action, and calls goOn
 * once it succeeds. A new address continues with the name step, while a known one leaves for the
 * password screen.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { EmailVerificationAnswer } from '@/api/operations/account'
import { useEmailVerificationComponents } from '@/components/contact/useEmailVerificationComponents'
import { Screens } from '@/navigation/screens'

import { useSignUp } from './SignUpContext'
import { SignUpStep } from './SignUpStep'

export function SignUpVerifyEmail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { email } = useSignUp()

  const goOn = ({ isExisting, code }: EmailVerificationAnswer) => {
    // Who has gone back in the meantime stays there.
    if (!navigation.isFocused()) return
    // Who already has an account sets a new password for it.
    if (isExisting && code && email) {
      // That screen is handed both email and code, so both must be present. An existing account
      // that comes without a code takes the other branch, to the name step.
      navigation.navigate(Screens.FORGOTTEN_PASSWORD_CREATE_PASSWORD, { email, code, isSignUp: true })
    } else {
      navigation.navigate(Screens.SIGN_UP_NAME)
    }
  }
  const { verificationContent, isSubmitDisabled, isLoading, handleOnVerifyPress } =
    useEmailVerificationComponents({ email, onSuccess: goOn })

  return (
    <SignUpStep
      routeName={Screens.SIGN_UP_VERIFY_EMAIL}
      header={t('Verify your email')}
      subheader={t('Enter the 5-digit code sent to {{email}}', { email })}
      primaryButtonLabel={t('Verify')}
      primaryButtonOnPressAction={handleOnVerifyPress}
      primaryButtonDisabled={isSubmitDisabled}
      primaryButtonLoading={isLoading}
    >
      {verificationContent}
    </SignUpStep>
  )
}

/*
 * Sets a new password with the code from the reset link, signs the member in with it and then
 * marks the auth flow as complete. The strength rules are fetched for this very email and code,
 * and submitting is held back while they load. A failure shows a toast and leads to the form that
 * sends a new link.
 */
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { resetPassword } from '@/api/auth/authOperations'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { useAuthActions } from '@/auth/account/useAuthActions'
import { useFailureToast } from '@/api/queries/useFailureToast'
import { AuthScreenLayout } from '@/components/screens/AuthScreenLayout'
import {
  EMPTY_NEW_PASSWORD,
  NewPasswordFields,
  type NewPasswordForm,
} from '@/auth/newPassword/NewPasswordFields'
import { EmailInputField } from '@ui/form/EmailInputField'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

import { useAskForNewLink } from './useAskForNewLink'
import { useResetPasswordStrengthValidationRules } from './useResetPasswordStrengthValidationRules'

interface ResetPasswordFormProps {
  email: string
  /** Proves that the address is theirs. */
  code: string
  /**
   * Changes the button label and leaves out the success toast, as somebody signing up has not
   * reset anything from their point of view.
   */
  isSignUp: boolean
}

export function ResetPasswordForm({ email, code, isSignUp }: ResetPasswordFormProps) {
  const { t } = useTranslation()
  const { bareApi } = useApi()
  const { setIsAuthFlowComplete } = useAuthWithNullableUser()
  const { signIn } = useAuthActions()
  const { showToast } = useToast()
  const showFailure = useFailureToast()
  const askForNewLink = useAskForNewLink()
  // While this loads, both the button and the fields' own onSubmit are off, so no password goes
  // out before its rules are known.
  const { isLoading, rules } = useResetPasswordStrengthValidationRules(email, code)
  // The username is in the form only to fill the hidden field. The address that is sent comes from
  // the prop.
  const form = useForm({ defaultValues: { username: email, ...EMPTY_NEW_PASSWORD } })
  const { isSubmitting } = form.formState

  const setPassword = async ({ password }: NewPasswordForm) => {
    try {
      // Has to finish before signIn, which uses the new password.
      await resetPassword(bareApi)({ newPassword: password, userEmail: email, code })
      await signIn(email, password)
      if (!isSignUp) showToast({ text: t('Your password has been reset successfully') })
      setIsAuthFlowComplete(true)
    } catch (failure) {
      showFailure(failure)
      // Resets the navigation stack, so going back can't reach this form and its code again.
      askForNewLink()
    }
  }
  // Validates first, so setPassword runs only with valid fields. isSubmitting stays true until its
  // promise settles, which covers the reset and the sign-in.
  const handleSubmit = () => void form.handleSubmit(setPassword)()

  return (
    <AuthScreenLayout
      header={t('New password')}
      subheader={t('Choose a strong password don’t reuse it for other accounts')}
      primaryButtonLabel={isSignUp ? t('Next') : t('Reset password')}
      primaryButtonOnPressAction={handleSubmit}
      primaryButtonDisabled={isSubmitting || isLoading}
      primaryButtonLoading={isSubmitting}
    >
      <FormProvider {...form}>
        {/* Tells the device which account the password it stores belongs to. */}
        <View style={styles.hidden} aria-hidden>
          <EmailInputField
            name="username"
            requiredMessage={t('You must enter your email')}
            disabled
            nativeInputProps={{ readOnly: true, tabIndex: -1 }}
          />
        </View>
        <VStack gap={SPACES[16]}>
          <NewPasswordFields
            rules={rules}
            nextLabel={t('Done')}
            onSubmit={isLoading ? undefined : handleSubmit}
          />
        </VStack>
      </FormProvider>
    </AuthScreenLayout>
  )
}

/**
 * No size instead of no rendering: the field stays mounted.
 */
const styles = createStyles({
  hidden: { width: 0, height: 0, overflow: 'hidden' },
})

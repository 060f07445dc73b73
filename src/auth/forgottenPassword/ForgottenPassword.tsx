/*
 * Asks the server to mail a reset link to the typed address and then moves on to the screen that
 * says so. The address can be handed over by the screen that leads here. A failed request ends as
 * an error on the email field, marked with a type of its own to tell it from a broken field rule.
 */
import { useNavigation } from '@react-navigation/native'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { sendResetPasswordRequest } from '@/api/auth/authOperations'
import { readErrorBody } from '@/api/core/errors'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getFailureText } from '@/api/queries/failureText'
import { AuthScreenLayout } from '@/components/screens/AuthScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { EmailInputField } from '@ui/form/EmailInputField'

/** The server's refusal stands under the field like a broken rule, but the same address may be sent again. */
const REFUSED = 'refused'

export function ForgottenPassword() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { bareApi } = useApi()
  // An empty text stands for no address: the field then starts empty and takes the focus.
  const email = useScreenParams(Screens.FORGOTTEN_PASSWORD)?.email ?? ''
  const form = useForm({ defaultValues: { email } })
  const { isSubmitting, errors } = form.formState
  // Only a broken field rule blocks the button. An error of type REFUSED leaves it usable, so the
  // request can be repeated without editing the address.
  const isInvalid = errors.email !== undefined && errors.email.type !== REFUSED

  const requestEmail = async ({ email }: { email: string }) => {
    try {
      await sendResetPasswordRequest(bareApi)({ email })
      // The answer may arrive after the member has left this screen; then they aren't pulled away
      // from where they are.
      if (navigation.isFocused()) navigation.navigate(Screens.FORGOTTEN_PASSWORD_EMAIL_SENT, { email })
      // Goes back to the address the form began with, which isn't always empty.
      form.reset()
    } catch (failure) {
      // The server's own words come first; a missing or empty message falls back to the general
      // text for the failure.
      const message = readErrorBody(failure)?.message || getFailureText(failure)
      form.setError('email', { type: REFUSED, message })
    }
  }
  const handleSubmit = () => void form.handleSubmit(requestEmail)()

  return (
    <AuthScreenLayout
      header={t('Forgot your password?')}
      subheader={t(
        'Please enter your registered email below to receive instructions for resetting your password',
      )}
      primaryButtonLabel={t('Reset password')}
      primaryButtonOnPressAction={handleSubmit}
      primaryButtonDisabled={isSubmitting || isInvalid}
      primaryButtonLoading={isSubmitting}
    >
      <FormProvider {...form}>
        <EmailInputField
          name="email"
          nativeInputProps={{
            autoFocus: !email,
            autoComplete: 'username',
            textContentType: 'username',
            returnKeyType: 'done',
            returnKeyLabel: t('Reset password'),
            onSubmitEditing: handleSubmit,
          }}
        />
      </FormProvider>
    </AuthScreenLayout>
  )
}

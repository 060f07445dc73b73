/*
 * Takes the email address and the consent to the privacy policy, then has a verification email
 * sent. The address goes into the sign-up context for the other steps. The next screen opens once
 * the request has succeeded, and a failure shows a toast and leaves the member here.
 */
import { useNavigation } from '@react-navigation/native'
import { FormProvider, useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { useApi } from '@/api/environments/AppEnvironmentContext'
import { sendVerificationEmail } from '@/api/operations/account'
import { useFailureToast } from '@/api/queries/useFailureToast'
import { Screens } from '@/navigation/screens'
import { EmailInputField } from '@ui/form/EmailInputField'

import { PrivacyPolicyAgreementField } from '@/components/contact/PrivacyPolicyAgreementField'
import { useSignUp } from './SignUpContext'
import { SignUpStep } from './SignUpStep'

const EMPTY_FORM = { email: '', privacyPolicy: false }

export function SignUpEmail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { bareApi } = useApi()
  const { setEmail } = useSignUp()
  const showFailure = useFailureToast()
  const form = useForm({ defaultValues: EMPTY_FORM })
  const { isSubmitting } = form.formState
  // Watched, so that this component renders again and the button follows the checkbox.
  const isPolicyAccepted = useWatch({ control: form.control, name: 'privacyPolicy' })

  // Called by handleSubmit with valid values. It stores the address before the request, so the
  // context keeps it even if sending fails.
  const sendCode = async ({ email }: typeof EMPTY_FORM) => {
    setEmail(email)
    try {
      // Awaited inside the submit handler, which keeps isSubmitting true and the button disabled
      // until the answer is there.
      await sendVerificationEmail(bareApi)({ email })
      // Who has gone back in the meantime stays there.
      if (navigation.isFocused()) navigation.navigate(Screens.SIGN_UP_VERIFY_EMAIL)
    } catch (failure) {
      // Handled here, so the promise from handleSubmit, which nobody awaits, isn't rejected by a
      // failed request.
      showFailure(failure)
    }
  }

  return (
    <SignUpStep
      routeName={Screens.SIGN_UP_EMAIL}
      header={t('Enter your email')}
      subheader={t('We’ll send you an email to confirm it’s you')}
      primaryButtonLabel={t('Verify email')}
      primaryButtonOnPressAction={() => void form.handleSubmit(sendCode)()}
      primaryButtonDisabled={!isPolicyAccepted || isSubmitting}
      primaryButtonLoading={isSubmitting}
    >
      <FormProvider {...form}>
        <EmailInputField
          name="email"
          requiredMessage={t('You must enter your email')}
          nativeInputProps={{ autoFocus: true }}
        />
        <PrivacyPolicyAgreementField name="privacyPolicy" />
      </FormProvider>
    </SignUpStep>
  )
}

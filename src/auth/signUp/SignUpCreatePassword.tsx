/*
 * Asks for the new password during sign-up, stores it in the sign-up context and opens the success
 * screen. The fields find the form through FormProvider, and their rules come from the server's
 * requirements. No request with the password is sent from here.
 */
import { useNavigation } from '@react-navigation/native'
import { useQuery } from '@tanstack/react-query'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { getSignUpPasswordStrengthRequirements } from '@/api/auth/authOperations'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { QUERY_SIGN_UP_PASSWORD_STRENGTH_REQUIREMENTS } from '@/api/queries/queryKeys'
import { EMPTY_NEW_PASSWORD, NewPasswordFields } from '@/auth/newPassword/NewPasswordFields'
import { usePasswordStrengthValidationRules } from '@/auth/newPassword/usePasswordStrengthValidationRules'
import { Screens } from '@/navigation/screens'

import { useSignUp } from './SignUpContext'
import { SignUpStep } from './SignUpStep'

export function SignUpCreatePassword() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { setPassword } = useSignUp()
  const { isLoading, rules } = useSignUpPasswordStrengthValidationRules()
  const form = useForm({ defaultValues: EMPTY_NEW_PASSWORD })
  const { isSubmitting } = form.formState

  // Runs the validation first, so an invalid password neither reaches the context nor leads on.
  // The password is stored before navigating, so the next screen can read it.
  const handleSubmit = () =>
    void form.handleSubmit(({ password }) => {
      setPassword(password)
      navigation.navigate(Screens.SIGN_UP_SUCCESS)
    })()

  // Submitting is held back while the requirements load, as the password would be checked against
  // the fallback rules. This takes two places, because the keyboard's submit key doesn't pass
  // through the disabled button.
  return (
    <SignUpStep
      routeName={Screens.SIGN_UP_CREATE_PASSWORD}
      header={t('New password')}
      primaryButtonLabel={t('Next')}
      primaryButtonOnPressAction={handleSubmit}
      primaryButtonDisabled={isLoading || isSubmitting}
      primaryButtonLoading={isSubmitting}
    >
      <FormProvider {...form}>
        <NewPasswordFields
          rules={rules}
          nextLabel={t('Next')}
          onSubmit={isLoading ? undefined : handleSubmit}
        />
      </FormProvider>
    </SignUpStep>
  )
}

const useSignUpPasswordStrengthValidationRules = () => {
  const { bareApi } = useApi()
  const { data, isLoading } = useQuery({
    queryKey: [QUERY_SIGN_UP_PASSWORD_STRENGTH_REQUIREMENTS],
    queryFn: getSignUpPasswordStrengthRequirements(bareApi),
  })
  // Without data, such as after a failed request, this yields the fallback rules, so sign-up can
  // still go on.
  const rules = usePasswordStrengthValidationRules(data?.requirements)

  return { isLoading, rules }
}

import { useNavigation } from '@react-navigation/native'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { EMPTY_NEW_PASSWORD, NewPasswordFields } from '@/auth/newPassword/NewPasswordFields'
import { useSignUpPasswordStrengthValidationRules } from '@/auth/newPassword/useSignUpPasswordStrengthValidationRules'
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

  const handleSubmit = () =>
    void form.handleSubmit(({ password }) => {
      setPassword(password)
      navigation.navigate(Screens.SIGN_UP_SUCCESS)
    })()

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

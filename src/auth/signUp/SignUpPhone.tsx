/*
 * Asks for a phone number and has it validated before the sign-up goes on. The number reaches the
 * sign-up context only after that validation has passed, and the password step opens after that.
 */
import { useNavigation } from '@react-navigation/native'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { useFailureToast } from '@/api/queries/useFailureToast'
import { PhoneNumberField } from '@/components/contact/PhoneNumberField'
import { useBEPhoneValidation } from '@/components/contact/useBEPhoneValidation'
import { Screens } from '@/navigation/screens'

import { useSignUp } from './SignUpContext'
import { SignUpStep } from './SignUpStep'

export function SignUpPhone() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { setPhoneNumber } = useSignUp()
  const { validatePhoneNumberAsync } = useBEPhoneValidation()
  const showFailure = useFailureToast()
  const form = useForm({ defaultValues: { phoneNumber: '' } })
  const { isSubmitting } = form.formState

  // React Hook Form awaits this function, so isSubmitting keeps the button disabled and loading
  // until validation ends. A falsy answer leaves the person here with nothing stored.
  const checkNumber = async ({ phoneNumber }: { phoneNumber: string }) => {
    try {
      if (!(await validatePhoneNumberAsync(phoneNumber, form))) return
      setPhoneNumber(phoneNumber)
      // The person may go back while validation runs. The number is kept even then, but navigating
      // would pull them away from the screen they chose.
      if (navigation.isFocused()) navigation.navigate(Screens.SIGN_UP_CREATE_PASSWORD)
    } catch (failure) {
      // Catching here ends the submission normally, so the button can be pressed again after the
      // toast.
      showFailure(failure)
    }
  }

  return (
    <SignUpStep
      routeName={Screens.SIGN_UP_PHONE}
      header={t('Enter your phone number')}
      subheader={t('You can hide this from your profile later')}
      primaryButtonLabel={t('Verify')}
      primaryButtonOnPressAction={() => void form.handleSubmit(checkNumber)()}
      primaryButtonDisabled={isSubmitting}
      primaryButtonLoading={isSubmitting}
    >
      <FormProvider {...form}>
        <PhoneNumberField label={t('Phone number')} requiredMessage={t('You must enter your phone number')} />
      </FormProvider>
    </SignUpStep>
  )
}

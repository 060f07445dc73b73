import { useNavigation } from '@react-navigation/native'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { useFailureToast } from '@/api/queries/useFailureToast'
import { useBEPhoneValidation } from '@/components/phone/useBEPhoneValidation'
import { Screens } from '@/navigation/screens'
import { getDeviceLocale } from '@/platform/locale/locale'
import { phoneRegex } from '@ui/form/patterns'
import { PhoneInputField } from '@ui/selects/PhoneInputField'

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

  const checkNumber = async ({ phoneNumber }: { phoneNumber: string }) => {
    try {
      if (!(await validatePhoneNumberAsync(phoneNumber, form))) return
      setPhoneNumber(phoneNumber)
      if (navigation.isFocused()) navigation.navigate(Screens.SIGN_UP_CREATE_PASSWORD)
    } catch (failure) {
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
        <PhoneInputField
          name="phoneNumber"
          label={t('Phone number')}
          phoneInputProps={{
            autoFocus: true,
            defaultCode: getDeviceLocale().countryCode,
            placeholder: '(111)-111-1111',
          }}
          rules={{
            required: { value: true, message: t('You must enter your phone number') },
            pattern: { value: phoneRegex, message: t('Please enter a valid phone number') },
          }}
        />
      </FormProvider>
    </SignUpStep>
  )
}

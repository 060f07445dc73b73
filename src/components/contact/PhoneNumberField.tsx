/*
 * Sets up the phone input of a form: it takes the focus when mounted, starts with the device's
 * country code and checks the number's format.
 */
import { useTranslation } from 'react-i18next'

import { getDeviceLocale } from '@/platform/locale/locale'
import { phoneRegex } from '@ui/form/patterns'
import { PhoneInputField } from '@ui/selects/PhoneInputField'

export const PHONE_NUMBER_EXAMPLE = '(111)-111-1111'

interface PhoneNumberFieldProps {
  label?: string
  /** Without it the field may stay empty. */
  requiredMessage?: string
}

/** The form's `phoneNumber`. Whether the number exists, `useBEPhoneValidation` asks the server. */
export function PhoneNumberField({ label, requiredMessage }: PhoneNumberFieldProps) {
  const { t } = useTranslation()

  // The two rules work apart. react-hook-form skips `pattern` for an empty value, so without
  // `requiredMessage` the field may stay empty, but whatever is typed must still match
  // `phoneRegex`.
  return (
    <PhoneInputField
      name="phoneNumber"
      label={label}
      phoneInputProps={{
        autoFocus: true,
        defaultCode: getDeviceLocale().countryCode,
        placeholder: PHONE_NUMBER_EXAMPLE,
      }}
      nativeInputProps={{ accessibilityLabel: t('Phone number') }}
      rules={{
        required: requiredMessage ? { value: true, message: requiredMessage } : undefined,
        pattern: { value: phoneRegex, message: t('Please enter a valid phone number') },
      }}
    />
  )
}

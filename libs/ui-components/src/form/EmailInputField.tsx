/*
 * Sets up a form text input for email addresses with its rules, texts and keyboard, each of which
 * a caller can replace.
 */
import { useTranslation } from 'react-i18next'

import { emailRegex } from './patterns'
import { TextInputField, type TextInputFieldProps } from './TextInputField'

interface EmailInputFieldProps extends TextInputFieldProps {
  required?: boolean
  requiredMessage?: string
  emailPattern?: RegExp
}

const EXAMPLE_ADDRESS = 'name@example.com'

/**
 * Only an undefined label gets the default one, while an empty required message falls back too.
 * Rules passed by a caller replace both rules here instead of joining them, because the remaining
 * props are spread last.
 */
export function EmailInputField({
  required = true,
  requiredMessage,
  emailPattern = emailRegex,
  label,
  placeholder = EXAMPLE_ADDRESS,
  nativeInputProps,
  ...field
}: EmailInputFieldProps) {
  const { t } = useTranslation()

  return (
    <TextInputField
      label={label === undefined ? t('Email') : label}
      placeholder={placeholder}
      rules={{
        required: { value: required, message: requiredMessage || t('This field is required') },
        pattern: { value: emailPattern, message: t('Please enter a valid email address') },
      }}
      nativeInputProps={{
        autoCapitalize: 'none',
        autoComplete: 'email',
        keyboardType: 'email-address',
        ...nativeInputProps,
      }}
      trimValue
      {...field}
    />
  )
}

/*
 * Renders the two password inputs of a form that the caller owns. It reads that form from the
 * context, so it must stand inside a FormProvider whose fields are named as in NewPasswordForm.
 * The caller also brings the strength rules, while the comparison of the two inputs is made here.
 */
import { useRef } from 'react'
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import type { TextInput } from 'react-native'

import { PasswordInputField } from '@ui/form/PasswordInputField'

import type { usePasswordStrengthValidationRules } from './usePasswordStrengthValidationRules'

export type NewPasswordForm = { password: string; confirmPassword: string }

/**
 * Starts both fields as empty strings, so that the inputs are controlled from the first render.
 */
export const EMPTY_NEW_PASSWORD: NewPasswordForm = { password: '', confirmPassword: '' }

interface NewPasswordFieldsProps {
  rules: ReturnType<typeof usePasswordStrengthValidationRules>
  /** On the keyboard, where it leads from the password to its confirmation. */
  nextLabel: string
  /** From the confirmation's keyboard. */
  onSubmit?: () => void
}

/** A new password, typed twice. */
export function NewPasswordFields({ rules, nextLabel, onSubmit }: NewPasswordFieldsProps) {
  const { t } = useTranslation()
  const { getValues } = useFormContext<NewPasswordForm>()
  const confirmationRef = useRef<TextInput>(null)

  return (
    <>
      <PasswordInputField
        name="password"
        label={t('New password')}
        rules={rules}
        nativeInputProps={{
          autoFocus: true,
          autoCapitalize: 'none',
          autoComplete: 'new-password',
          textContentType: 'newPassword',
          returnKeyType: 'next',
          returnKeyLabel: nextLabel,
          submitBehavior: 'submit',
          // Moves on to the confirmation. The 'submit' behaviour above keeps this field from
          // losing focus first, so the keyboard needn't close in between.
          onSubmitEditing: () => confirmationRef.current?.focus(),
        }}
      />
      <PasswordInputField
        name="confirmPassword"
        label={t('Confirm new password')}
        rules={{
          required: { value: true, message: t('This field is required') },
          // Reads the password at the moment of validation. For 'abc123' and 'abc124' the
          // comparison is false, so the message is returned and becomes the field's error.
          validate: confirmation => confirmation === getValues('password') || t('Passwords do not match'),
        }}
        nativeInputProps={{
          ref: confirmationRef,
          autoCapitalize: 'none',
          autoComplete: 'new-password',
          returnKeyType: 'done',
          onSubmitEditing: onSubmit,
        }}
      />
    </>
  )
}

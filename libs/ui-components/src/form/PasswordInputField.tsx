import { PasswordInput } from '@ui/inputs/PasswordInput'
import type { TextInputProps } from '@ui/inputs/TextInput'

import { useFormField, type FormFieldProps } from './useFormField'

interface PasswordInputFieldProps extends FormFieldProps<string>, Omit<TextInputProps, 'error'> {}

export function PasswordInputField({ name, rules, defaultValue, ...input }: PasswordInputFieldProps) {
  const { value, onChange, onBlur, error } = useFormField({ name, rules, defaultValue })

  return (
    <PasswordInput {...input} value={value ?? ''} onChangeText={onChange} onBlur={onBlur} error={error} />
  )
}

import { TextInput, type TextInputProps } from '@ui/inputs/TextInput'

import { useFormField, type FormFieldProps } from './useFormField'

export interface TextInputFieldProps extends FormFieldProps<string>, Omit<TextInputProps, 'error'> {}

export function TextInputField({
  name,
  rules,
  defaultValue,
  nativeInputProps,
  ...input
}: TextInputFieldProps) {
  const { value, onChange, error, focusRef } = useFormField({ name, rules, defaultValue })

  return (
    <TextInput
      {...input}
      value={value ?? ''}
      onChangeText={onChange}
      error={error}
      nativeInputProps={{ ...nativeInputProps, ref: focusRef }}
    />
  )
}

/*
 * Binds a TextInput to the form around it: useFormField supplies the value, the change handler and
 * the error message, and the other props pass through without being able to replace these three.
 */
import { TextInput, type TextInputProps } from '@ui/inputs/TextInput'

import { useFormField, type FormFieldProps } from './useFormField'

export interface TextInputFieldProps extends FormFieldProps<string>, Omit<TextInputProps, 'error'> {}

/** For the names of people: a phone would correct those that it doesn't know. */
export const NAME_KEYBOARD = { autoCapitalize: 'words', autoCorrect: false } as const

export function TextInputField({
  name,
  rules,
  defaultValue,
  nativeInputProps,
  ...input
}: TextInputFieldProps) {
  const { value, onChange, error, focusRef } = useFormField({ name, rules, defaultValue })

  // The form's ref is spread last, so it wins over a ref in nativeInputProps.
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

/*
 * Ties a text area to a form: value, changes, error and focus all come from the form hook.
 */
import { TextArea, type TextAreaProps } from '@ui/inputs/TextArea'

import { useFormField, type FormFieldProps } from './useFormField'

interface TextAreaFieldProps extends FormFieldProps<string>, Omit<TextAreaProps, 'error'> {}

/**
 * The form's ref goes last, so it replaces a ref in the native props; a caller's own onEndEditing
 * is kept.
 */
export function TextAreaField({ name, rules, defaultValue, nativeInputProps, ...area }: TextAreaFieldProps) {
  const { value, onChange, error, focusRef } = useFormField({ name, rules, defaultValue })

  return (
    <TextArea
      {...area}
      value={value ?? ''}
      onChangeText={onChange}
      error={error}
      // Phones report the end of editing beside the blur: one report is enough.
      nativeInputProps={{ onEndEditing: undefined, ...nativeInputProps, ref: focusRef }}
    />
  )
}

/*
 * Binds the phone input to a form field and frames it with label and error. The form state goes
 * down as value and change handler, and the input notes connect the field with its error text.
 */
import { useFormField, type FormFieldProps } from '@ui/form/useFormField'
import { InputControl, type InputControlProps } from '@ui/inputs/InputControl'
import type { NativeInputProps } from '@ui/inputs/TextInput'
import { useInputNotes } from '@ui/inputs/useInputNotes'

import { PhoneInput, type PhoneInputProps } from './phone/PhoneInput'

interface PhoneInputFieldProps extends FormFieldProps<string>, Omit<InputControlProps, 'children' | 'error'> {
  phoneInputProps?: Pick<PhoneInputProps, 'defaultCode' | 'placeholder' | 'autoFocus' | 'disabled'>
  nativeInputProps?: NativeInputProps
}

/** Holds the number with its calling code, "+12133734253", or an empty text. */
export function PhoneInputField({
  name,
  rules,
  defaultValue,
  phoneInputProps,
  nativeInputProps,
  ...control
}: PhoneInputFieldProps) {
  const { value, onChange, error, focusRef } = useFormField({ name, rules, defaultValue })
  // The same errorId goes to the control that shows the error.
  const { errorId, notes } = useInputNotes({ ...control, error })

  // An unset value becomes an empty text. In nativeInputProps the caller can replace the label and
  // the notes but not the ref, which comes last so that the form can focus the input.
  return (
    <InputControl {...control} error={error} errorId={errorId}>
      <PhoneInput
        {...phoneInputProps}
        value={value ?? ''}
        onChange={onChange}
        isFailed={error !== undefined}
        nativeInputProps={{
          accessibilityLabel: control.label || undefined,
          ...notes,
          ...nativeInputProps,
          ref: focusRef,
        }}
      />
    </InputControl>
  )
}

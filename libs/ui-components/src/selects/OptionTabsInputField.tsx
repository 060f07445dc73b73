/*
 * Binds the option tabs input to a form field, with the field's value, change handler and error
 * passed down as props.
 */
import { useFormField, type FormFieldProps } from '@ui/form/useFormField'

import { OptionTabsInput, type OptionTabsInputProps } from './OptionTabsInput'
import type { SelectKey } from './selection'

/**
 * The three omitted props come from the form, so a caller cannot set them.
 */
interface OptionTabsInputFieldProps<Value extends SelectKey>
  extends FormFieldProps<Value>, Omit<OptionTabsInputProps<Value>, 'value' | 'onChange' | 'error'> {}

export function OptionTabsInputField<Value extends SelectKey>({
  name,
  rules,
  defaultValue,
  ...input
}: OptionTabsInputFieldProps<Value>) {
  const { value, onChange, error } = useFormField({ name, rules, defaultValue })

  return <OptionTabsInput {...input} value={value} onChange={onChange} error={error} />
}

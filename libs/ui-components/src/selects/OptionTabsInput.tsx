/*
 * Puts the option tabs into an input control, once with the value held by the caller and once
 * bound to a form field. The form variant gets value, change handler and error from useFormField
 * and passes them to the plain one.
 */
import { useFormField, type FormFieldProps } from '@ui/form/useFormField'
import { InputControl, type InputControlProps } from '@ui/inputs/InputControl'

import { OptionTabs, type OptionTabsProps } from './OptionTabs'
import type { SelectKey } from './selection'

interface OptionTabsInputProps<Value extends SelectKey> extends Omit<InputControlProps, 'children'> {
  value?: Value
  onChange: (value: Value) => void
  /**
   * Only the options are required; the rest can adjust the tabs.
   */
  nativeInputProps: Pick<OptionTabsProps<Value>, 'options'> & Partial<OptionTabsProps<Value>>
}

export function OptionTabsInput<Value extends SelectKey>({
  value,
  onChange,
  nativeInputProps,
  ...control
}: OptionTabsInputProps<Value>) {
  // nativeInputProps is spread last, so a selectedOptionValue or onPress in it replaces the one
  // set here.
  return (
    <InputControl {...control}>
      <OptionTabs selectedOptionValue={value} onPress={onChange} {...nativeInputProps} />
    </InputControl>
  )
}

/**
 * Value, onChange and error are left out because the form supplies them.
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

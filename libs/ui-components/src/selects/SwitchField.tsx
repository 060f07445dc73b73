/*
 * Binds a switch to a boolean form field: the hook supplies value, change handler and error, and a
 * missing value shows as off.
 */
import { useFormField, type FormFieldProps } from '@ui/form/useFormField'

import { Switch, type SwitchProps } from './Switch'

interface SwitchFieldProps
  extends FormFieldProps<boolean>, Omit<SwitchProps, 'value' | 'onValueChange' | 'error'> {}

export function SwitchField({ name, rules, defaultValue, ...input }: SwitchFieldProps) {
  const { value, onChange, error } = useFormField({ name, rules, defaultValue })

  return <Switch {...input} value={value} onValueChange={onChange} error={error} />
}

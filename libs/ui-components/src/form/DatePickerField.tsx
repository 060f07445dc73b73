import { DatePicker, type DatePickerProps } from '@ui/inputs/DatePicker'

import { useFormField, type FormFieldProps } from './useFormField'

interface DatePickerFieldProps
  extends FormFieldProps<Date>, Omit<DatePickerProps, 'value' | 'onChange' | 'error'> {}

export function DatePickerField({ name, rules, defaultValue, ...picker }: DatePickerFieldProps) {
  const { value, onChange, error } = useFormField({ name, rules, defaultValue })

  return <DatePicker {...picker} value={value} onChange={onChange} error={error} />
}

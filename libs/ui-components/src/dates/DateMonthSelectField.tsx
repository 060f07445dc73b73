import type { Dayjs } from 'dayjs'
import { useCallback } from 'react'

import { useFormField, type FormFieldProps } from '@ui/form/useFormField'
import { InputControl, type InputControlProps } from '@ui/inputs/InputControl'

import { DateMonthSelect, type DateMonthSelectOptions, type DateMonthSelectProps } from './DateMonthSelect'

interface DateMonthSelectFieldProps
  extends FormFieldProps<Dayjs | null>, Omit<InputControlProps, 'children'> {
  nativeInputProps: DateMonthSelectOptions & Partial<DateMonthSelectProps>
}

export function DateMonthSelectField({
  name,
  rules,
  defaultValue,
  nativeInputProps,
  ...control
}: DateMonthSelectFieldProps) {
  const { value, onChange, error } = useFormField({ name, rules, defaultValue })
  // A form takes an undefined value for an untouched one and shows its default again.
  // The select clears the date anew for every new handler.
  const handleChange = useCallback((date: Dayjs | undefined) => onChange(date ?? null), [onChange])

  return (
    <InputControl error={error} {...control}>
      <DateMonthSelect value={value} onChange={handleChange} {...nativeInputProps} />
    </InputControl>
  )
}

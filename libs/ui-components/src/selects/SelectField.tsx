/*
 * Binds a select to a form field: name, rules and default go to the form hook, everything else to
 * the select.
 */
import { useFormField, type FormFieldProps } from '@ui/form/useFormField'

import { Select, type SelectOptions } from './Select'
import type { SelectKey } from './selection'

interface SelectFieldProps<Key extends SelectKey>
  extends FormFieldProps<Key | Key[]>, Omit<SelectOptions<Key>, 'error'> {
  multiselect?: boolean
}

export function SelectField<Key extends SelectKey>({
  name,
  rules,
  defaultValue,
  multiselect = false,
  ...select
}: SelectFieldProps<Key>) {
  const { value, onChange, error } = useFormField({ name, rules, defaultValue })

  // A value of the other mode's shape is dropped: a list reaching a single select, or a lone key
  // reaching a multiple one, shows nothing chosen.
  return multiselect ? (
    <Select
      {...select}
      multiselect
      value={Array.isArray(value) ? value : undefined}
      onChange={onChange}
      error={error}
    />
  ) : (
    <Select {...select} value={Array.isArray(value) ? undefined : value} onChange={onChange} error={error} />
  )
}

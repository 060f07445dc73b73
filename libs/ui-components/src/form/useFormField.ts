import { useController } from 'react-hook-form'
import type { FieldValues } from 'react-hook-form'

interface FieldRules<Value> {
  required?: { value: boolean; message: string }
  /** Tested only against a text that is not empty. */
  pattern?: { value: RegExp; message: string }
  /** Gives the message of an invalid value. */
  validate?(value: Value): string | boolean | undefined
}

/** What every form-bound field takes to find its value in the form around it. */
export interface FormFieldProps<Value> {
  name: string
  rules?: FieldRules<Value>
  defaultValue?: Value
}

export function useFormField<Value>({ name, rules, defaultValue }: FormFieldProps<Value>) {
  const { field, fieldState } = useController<FieldValues, string>({ name, rules, defaultValue })
  const value: Value | undefined = field.value
  const onChange: (value: Value | undefined) => void = field.onChange

  return { value, onChange, onBlur: field.onBlur, focusRef: field.ref, error: fieldState.error?.message }
}

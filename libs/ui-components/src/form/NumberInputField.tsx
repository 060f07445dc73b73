import { numberRegex, numberWithLeadingZerosRegex } from './patterns'
import { TextInputField, type TextInputFieldProps } from './TextInputField'

interface NumberInputFieldProps extends TextInputFieldProps {
  /** Shown for a text that is not a number. */
  invalidInputErrorMessage: string
  allowLeadingZeros?: boolean
}

/** Holds the typed text: who reads it makes the number. */
export function NumberInputField({
  rules,
  invalidInputErrorMessage,
  allowLeadingZeros = false,
  nativeInputProps,
  ...field
}: NumberInputFieldProps) {
  const pattern = {
    value: allowLeadingZeros ? numberWithLeadingZerosRegex : numberRegex,
    message: invalidInputErrorMessage,
  }

  return (
    <TextInputField
      rules={{ pattern, ...rules }}
      nativeInputProps={{ keyboardType: 'numeric', ...nativeInputProps }}
      {...field}
    />
  )
}

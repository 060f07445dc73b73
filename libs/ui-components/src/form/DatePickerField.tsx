/*
 * Shows a date as text in an input that opens a modal picker when pressed. The picker itself works
 * with a plain value and handler; the field variant ties these to a form. Only a confirmed date
 * reaches the handler, and the text changes once the new value comes back through the props.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { Icon } from '@ui/icons/Icon'
import { CalendarIcon } from '@ui/icons/semanticIcons'
import { TextInput, type TextInputProps } from '@ui/inputs/TextInput'
import { ModalDatePicker } from '@ui/platform/datePicker/ModalDatePicker'
import type { DatePickerMode } from '@ui/platform/datePicker/types'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

import { useFormField, type FormFieldProps } from './useFormField'

interface DatePickerProps extends Omit<TextInputProps, 'value' | 'onChangeText'> {
  value?: Date | null
  onChange?: (date: Date) => void
  mode?: DatePickerMode
  title?: string
  confirmText?: string
  cancelText?: string
  dateFormatter?: (date: Date) => string
}

interface DatePickerFieldProps
  extends FormFieldProps<Date>, Omit<DatePickerProps, 'value' | 'onChange' | 'error'> {}

/**
 * The form's value, handler and error come after the spread, so they win over what is passed in.
 */
export function DatePickerField({ name, rules, defaultValue, ...picker }: DatePickerFieldProps) {
  const { value, onChange, error } = useFormField({ name, rules, defaultValue })

  return <DatePicker {...picker} value={value} onChange={onChange} error={error} />
}

export function DatePicker({
  value,
  onChange,
  mode = 'date',
  title,
  confirmText,
  cancelText,
  dateFormatter,
  ...input
}: DatePickerProps) {
  const { i18n } = useTranslation()
  const [isOpen, setIsOpen] = useState(false)

  // A given formatter goes first. Otherwise the app's language decides the order of the parts, and
  // every mode but the plain date adds hour and minute.
  const formatDate =
    dateFormatter ?? (date => date.toLocaleString(i18n.language, mode === 'date' ? DAY : DAY_AND_TIME))

  // Cancelling only closes the modal, so the former value stays.
  const handleConfirm = (date: Date) => {
    setIsOpen(false)
    onChange?.(date)
  }

  // Without a value the input is empty, yet the picker starts at the present moment. The input's
  // other props come last: an onPress from outside replaces the one that opens the picker.
  return (
    <>
      <TextInput
        value={value ? formatDate(value) : ''}
        onPress={() => setIsOpen(true)}
        InputLeftElement={
          <Icon name={CalendarIcon} size="lg" colorSchema="gray" style={styles.icon} aria-hidden />
        }
        {...input}
      />
      <ModalDatePicker
        isOpen={isOpen}
        mode={mode}
        date={value ?? new Date()}
        title={title}
        confirmText={confirmText}
        cancelText={cancelText}
        onConfirm={handleConfirm}
        onCancel={() => setIsOpen(false)}
      />
    </>
  )
}

const DAY = { year: 'numeric', month: 'numeric', day: 'numeric' } as const
const DAY_AND_TIME = { ...DAY, hour: 'numeric', minute: 'numeric' } as const

const styles = createStyles({
  icon: { paddingLeft: SPACES[10] },
})

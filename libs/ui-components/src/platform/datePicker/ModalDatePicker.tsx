/*
 * Picks the date picker by platform. Android's stays mounted and opens its dialogs when `isOpen`
 * changes; the other is a spinner inside `PickerDialog`, mounted only while open.
 */
import DateTimePicker from '@react-native-community/datetimepicker'
import { useState } from 'react'
import { Platform } from 'react-native'
import { useTranslation } from 'react-i18next'

import { AndroidDatePicker } from './AndroidDatePicker'
import { PickerDialog } from './PickerDialog'
import type { ModalDatePickerProps } from './types'

/** The phone's own date picker, as a dialog. */
export function ModalDatePicker(props: ModalDatePickerProps) {
  if (Platform.OS === 'android') return <AndroidDatePicker {...props} />
  // Unmounting throws the spinner's state away, so each opening starts at `date` and not at a
  // choice that was cancelled.
  return props.isOpen ? <IosDatePicker {...props} /> : null
}

function IosDatePicker({ date, mode, onConfirm, ...dialog }: ModalDatePickerProps) {
  const { i18n } = useTranslation()
  // Holds what the spinner shows; the caller hears of it only on confirming.
  const [chosen, setChosen] = useState(date)

  return (
    <PickerDialog {...dialog} onConfirm={() => onConfirm(chosen)}>
      <DateTimePicker
        value={chosen}
        mode={mode}
        display="spinner"
        locale={i18n.language}
        themeVariant="light"
        onValueChange={(_event, value) => setChosen(value)}
      />
    </PickerDialog>
  )
}

import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'

import type { ModalDatePickerProps } from './types'

/** Android's own dialogs. There is none for a day and a time together: the time follows the day. */
export function AndroidDatePicker({
  isOpen,
  mode,
  date,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
}: ModalDatePickerProps) {
  const { i18n } = useTranslation()

  const ask = (part: 'date' | 'time', value: Date) =>
    new Promise<Date | undefined>(resolve =>
      DateTimePickerAndroid.open({
        mode: part,
        value,
        is24Hour: !usesTwelveHours(i18n.language),
        positiveButton: { label: confirmText },
        negativeButton: { label: cancelText },
        onValueChange: (_event, chosen) => resolve(chosen),
        onDismiss: () => resolve(undefined),
        // The app just left the screen: as good as dismissed.
        onError: () => resolve(undefined),
      }),
    )

  const askForDate = useEffectEvent(async () => {
    const day = mode === 'time' ? date : await ask('date', date)
    const chosen = day && mode !== 'date' ? await ask('time', day) : day
    if (chosen) onConfirm(chosen)
    else onCancel()
  })

  useEffect(() => {
    if (isOpen) void askForDate()
  }, [isOpen])

  return null
}

const usesTwelveHours = (language: string) =>
  new Intl.DateTimeFormat(language, { hour: 'numeric' }).resolvedOptions().hour12

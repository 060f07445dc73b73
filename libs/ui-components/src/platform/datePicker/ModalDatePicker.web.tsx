/*
 * Puts a browser input into `PickerDialog` and translates between dates and the text that such
 * inputs hold. `writeLocal` fills the field on opening, `typed` follows the edits, and `readLocal`
 * makes a date of it on confirming.
 */
import { useState } from 'react'

import { COLORS } from '@ui/theme/colors'
import { Font } from '@ui/theme/typography'

import { PickerDialog } from './PickerDialog'
import type { DatePickerMode, ModalDatePickerProps } from './types'

/** The browser's own date field, in a dialog like the phones'. */
export function ModalDatePicker({ isOpen, ...props }: ModalDatePickerProps) {
  // Mounting anew at each opening makes the field start from the current `date`.
  return isOpen ? <OpenDatePicker {...props} /> : null
}

function OpenDatePicker({ mode, date, onConfirm, ...dialog }: Omit<ModalDatePickerProps, 'isOpen'>) {
  const [typed, setTyped] = useState(() => writeLocal(date, mode))

  const handleConfirm = () => {
    // A cleared field gives no date, and confirming it then counts as cancelling.
    const chosen = readLocal(typed, mode, date)
    if (chosen) onConfirm(chosen)
    else dialog.onCancel()
  }

  return (
    <PickerDialog {...dialog} onConfirm={handleConfirm}>
      <input
        type={INPUT_TYPES[mode]}
        value={typed}
        onChange={event => setTyped(event.target.value)}
        aria-label={dialog.title}
        autoFocus
        style={inputStyle}
      />
    </PickerDialog>
  )
}

const INPUT_TYPES: Record<DatePickerMode, string> = { date: 'date', time: 'time', datetime: 'datetime-local' }

const pad = (value: number, length = 2) => String(value).padStart(length, '0')

/** The date as the browser's fields write it, in local time. */
const writeLocal = (date: Date, mode: DatePickerMode) => {
  // Months count from 0, hence the 1 added. The inputs take only padded numbers: 2 May 2025 at
  // 8:05 becomes `2025-05-02` and `08:05`.
  const day = `${pad(date.getFullYear(), 4)}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`
  const time = `${pad(date.getHours())}:${pad(date.getMinutes())}`
  return { date: day, time, datetime: `${day}T${time}` }[mode]
}

const readLocal = (typed: string, mode: DatePickerMode, opened: Date) => {
  if (!typed) return undefined
  // Text with a time but no zone is read as local time, while a day alone would be read as UTC. So
  // a day gets a time joined on: `2025-05-02` typed over a date at 08:00 gives 2 May, 08:00 local.
  if (mode === 'datetime') return new Date(typed)
  // The part that the field does not hold stays as it was.
  return new Date(
    mode === 'date' ? `${typed}T${writeLocal(opened, 'time')}` : `${writeLocal(opened, 'date')}T${typed}`,
  )
}

/**
 * Without `border-box` the padding and border would make the field 30 pixels wider than its place
 * in the card.
 */
const inputStyle = {
  boxSizing: 'border-box',
  width: '100%',
  padding: '12px 14px',
  border: `1px solid ${COLORS.gray[200]}`,
  borderRadius: 8,
  backgroundColor: COLORS.white,
  outlineColor: COLORS.primary[500],
  fontFamily: Font.Inter,
  fontSize: 17,
} as const

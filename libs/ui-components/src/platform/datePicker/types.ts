export type DatePickerMode = 'date' | 'time' | 'datetime'

export interface ModalDatePickerProps {
  isOpen: boolean
  mode: DatePickerMode
  /** Where the picker stands when it opens. */
  date: Date
  title?: string
  confirmText?: string
  cancelText?: string
  onConfirm: (date: Date) => void
  onCancel: () => void
}

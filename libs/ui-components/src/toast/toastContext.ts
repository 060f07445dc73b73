import { createContext, use } from 'react'

import type { IconName } from '@ui/icons/Icon'

export interface ToastPayload {
  text: string
  iconName?: IconName
}

export interface ToastOptions {
  /** Off: the toast stays until it's closed, swiped away or replaced. */
  autoHide?: boolean
}

interface ToastContextValue {
  showToast: (payload: ToastPayload, options?: ToastOptions) => void
  showError: (text: string) => void
  /** For an error that is out of date. */
  hideError: () => void
}

export const ToastContext = createContext<ToastContextValue>({
  showToast: () => {},
  showError: () => {},
  hideError: () => {},
})

export const useToast = () => use(ToastContext)

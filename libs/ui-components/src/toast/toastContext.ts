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
  /**
   * Stays until the member goes on: presses a button, changes something, comes to another screen.
   * Gives a function that takes this error back.
   */
  showError: (text: string) => () => void
  /** For an error that is out of date. */
  hideError: () => void
  /** For a new screen: the error that led there stays. */
  hideEarlierError: () => void
}

export const ToastContext = createContext<ToastContextValue>({
  showToast: () => {},
  showError: () => () => {},
  hideError: () => {},
  hideEarlierError: () => {},
})

export const useToast = () => use(ToastContext)

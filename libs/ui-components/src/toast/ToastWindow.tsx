import { createContext, type ReactNode, use, useId, useLayoutEffect } from 'react'
import { Platform } from 'react-native'

interface ToastWindows {
  toast: ReactNode
  /** The one opened last. Without any, the toast stands in the app's own window. */
  frontWindow: string | undefined
  addWindow: (id: string) => () => void
}

export const ToastWindowContext = createContext<ToastWindows>({
  toast: null,
  frontWindow: undefined,
  addWindow: () => () => {},
})

/**
 * For the end of a sheet. Android gives each sheet a window of its own, above all that the app's window
 * shows: while the sheet is open, toasts appear in here.
 */
export function ToastWindow() {
  return Platform.OS === 'android' ? <AndroidToastWindow /> : null
}

function AndroidToastWindow() {
  const id = useId()
  const { toast, frontWindow, addWindow } = use(ToastWindowContext)
  useLayoutEffect(() => addWindow(id), [addWindow, id])

  return frontWindow === id ? toast : null
}

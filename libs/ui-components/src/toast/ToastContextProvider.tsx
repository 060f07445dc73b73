import { NotificationFeedbackType, notificationAsync } from 'expo-haptics'
import { useEffect, useState, type ReactNode } from 'react'

import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { WindowOverlay } from '@ui/platform/WindowOverlay'
import { loadedLater } from '@ui/primitives/loadedLater'

import type { Toast } from './ToastBanner'
import { ToastContext, type ToastOptions, type ToastPayload } from './toastContext'
import { ToastWindowContext } from './ToastWindow'

const ToastBanner = loadedLater(async () => (await import('./ToastBanner')).ToastBanner)

/** By then the first screen has been rendered. */
const SETTLING_MS = 2000

/** An error this close to a new screen is what led there: a refused page that closes by itself. */
const LEADING_MS = 1000

/** Shows one toast at a time, above everything else. */
export function ToastContextProvider({ children }: { children: ReactNode }) {
  // The second waits until the first has left; a third takes the second's place.
  // With null in that place the first leaves without a successor.
  const [[shown, next], setToasts] = useState<[Toast?, (Toast | null)?]>([])
  const [windows, setWindows] = useState<string[]>([])

  useEffect(() => {
    // Without a connection a toast has something to say, and its code couldn't be fetched.
    const timer = setTimeout(() => void ToastBanner.preload(), SETTLING_MS)
    return () => clearTimeout(timer)
  }, [])

  const showToast = (payload: ToastPayload, { autoHide = true }: ToastOptions = {}) => {
    const toast = { payload, autoHide, raisedAt: Date.now(), turn: 0 }
    setToasts(([current]) => (current ? [current, { ...toast, turn: current.turn + 1 }] : [toast]))
  }

  const hideErrors = (isOutOfDate: (error: Toast) => boolean) =>
    setToasts(toasts => {
      const [current, following] = toasts
      const latest = following === undefined ? current : following
      return latest && !latest.autoHide && isOutOfDate(latest) ? [current, null] : toasts
    })

  const showError = (text: string) => {
    void notificationAsync(NotificationFeedbackType.Error)
    const error = { text, iconName: PlavernIcon.WarningOutline_20 }
    showToast(error, { autoHide: false })
    return () => hideErrors(({ payload }) => payload === error)
  }

  const hideError = () => hideErrors(() => true)

  const hideEarlierError = () => {
    const now = Date.now()
    hideErrors(({ raisedAt }) => now - raisedAt > LEADING_MS)
  }

  const handleGone = (toast: Toast) =>
    setToasts(toasts => (toasts[0] === toast ? [toasts[1] ?? undefined] : toasts))

  const addWindow = (id: string) => {
    setWindows(open => [...open, id])
    return () => setWindows(open => open.filter(other => other !== id))
  }

  const frontWindow = windows.at(-1)
  const toast = shown && (
    <WindowOverlay>
      <ToastBanner key={shown.turn} toast={shown} mustLeave={next !== undefined} onGone={handleGone} />
    </WindowOverlay>
  )

  return (
    <ToastContext value={{ showToast, showError, hideError, hideEarlierError }}>
      <ToastWindowContext value={{ toast, frontWindow, addWindow }}>{children}</ToastWindowContext>
      {!frontWindow && toast}
    </ToastContext>
  )
}

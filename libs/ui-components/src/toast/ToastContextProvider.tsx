import { NotificationFeedbackType, notificationAsync } from 'expo-haptics'
import { useState, type ReactNode } from 'react'

import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { WindowOverlay } from '@ui/platform/WindowOverlay'
import { loadedLater } from '@ui/primitives/loadedLater'

import type { Toast } from './ToastBanner'
import { ToastContext, type ToastOptions, type ToastPayload } from './toastContext'

const ToastBanner = loadedLater(async () => (await import('./ToastBanner')).ToastBanner)

/** Shows one toast at a time, above everything else. */
export function ToastContextProvider({ children }: { children: ReactNode }) {
  // The second waits until the first has left; a third takes the second's place.
  // With null in that place the first leaves without a successor.
  const [[shown, next], setToasts] = useState<[Toast?, (Toast | null)?]>([])

  const showToast = (payload: ToastPayload, { autoHide = true }: ToastOptions = {}) =>
    setToasts(([current]) =>
      current ? [current, { payload, autoHide, turn: current.turn + 1 }] : [{ payload, autoHide, turn: 0 }],
    )

  const showError = (text: string) => {
    void notificationAsync(NotificationFeedbackType.Error)
    showToast({ text, iconName: PlavernIcon.WarningOutline_20 }, { autoHide: false })
  }

  const hideError = () =>
    setToasts(([current, following]) => {
      const latest = following ?? current
      return latest && !latest.autoHide ? [current, null] : [current, following]
    })

  const handleGone = (toast: Toast) =>
    setToasts(toasts => (toasts[0] === toast ? [toasts[1] ?? undefined] : toasts))

  return (
    <ToastContext value={{ showToast, showError, hideError }}>
      {children}
      {shown && (
        <WindowOverlay>
          <ToastBanner key={shown.turn} toast={shown} mustLeave={next !== undefined} onGone={handleGone} />
        </WindowOverlay>
      )}
    </ToastContext>
  )
}

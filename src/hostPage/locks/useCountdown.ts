/*
 * Turns a target time into seconds that rerender the component as they run out.
 */
import { useSyncExternalStore } from 'react'

const SECOND_MS = 1000

/** Whole seconds until a moment, counted down live; 0 without one. */
export const useCountdown = ({ targetTime }: { targetTime?: string | null }) => {
  // Part seconds are dropped, so 1,900 ms left read as 1, and a past moment reads as 0.
  const getSecondsLeft = () =>
    targetTime ? Math.max(Math.trunc((Date.parse(targetTime) - Date.now()) / SECOND_MS), 0) : 0

  const followClock = (notify: () => void) => {
    const timer = setInterval(() => {
      notify()
      if (getSecondsLeft() === 0) clearInterval(timer)
    }, SECOND_MS)
    return () => clearInterval(timer)
  }

  return useSyncExternalStore(followClock, getSecondsLeft)
}

import { AppState } from 'react-native'

/** A timer that is this late slept with its phone. */
const LATE_MS = 1000

/** A link or a notification that brought the member back leads on first. */
const ARRIVAL_MS = 500

/**
 * Calls back once the member has been away from the app for `duration`. Phones stop an app's timers in the
 * background: there the call comes as the member returns. What lies over the app for a moment, such as the
 * notification centre or a system's question, doesn't take the member away.
 */
export const followAbsence = (duration: number, onAbsence: () => void) => {
  let leftAt: number | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  const handleTimer = (awaitedAt: number) => {
    if (Date.now() - awaitedAt > LATE_MS) return
    leftAt = undefined
    onAbsence()
  }

  const subscription = AppState.addEventListener('change', state => {
    if (state === 'background' && leftAt === undefined) {
      clearTimeout(timer)
      leftAt = Date.now()
      timer = setTimeout(handleTimer, duration, leftAt + duration)
    }
    if (state === 'active') {
      clearTimeout(timer)
      if (leftAt !== undefined && Date.now() - leftAt >= duration) timer = setTimeout(onAbsence, ARRIVAL_MS)
      leftAt = undefined
    }
  })

  return () => {
    subscription.remove()
    clearTimeout(timer)
  }
}

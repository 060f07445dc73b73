import dayjs from 'dayjs'
import { useEffect, useState } from 'react'
import { AppState } from 'react-native'

const CHECK_MS = 60_000

/** The time at which the current calendar day was first noticed. */
export const useNowByDay = () => {
  const [now, setNow] = useState(() => dayjs())

  useEffect(() => {
    const checkDay = () => setNow(noticed => (noticed.isSame(dayjs(), 'day') ? noticed : dayjs()))
    const timer = setInterval(checkDay, CHECK_MS)
    // A phone that slept over midnight shows the new day at once.
    const subscription = AppState.addEventListener('change', checkDay)
    return () => {
      clearInterval(timer)
      subscription.remove()
    }
  }, [])

  return now
}

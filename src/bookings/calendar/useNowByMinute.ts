import { useSyncExternalStore } from 'react'

const MINUTE_MS = 60_000

const getMinute = () => Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS

const onEachMinute = (notice: () => void) => {
  let timer: ReturnType<typeof setTimeout>
  const waitForNext = () => {
    timer = setTimeout(
      () => {
        notice()
        waitForNext()
      },
      getMinute() + MINUTE_MS - Date.now(),
    )
  }
  waitForNext()
  return () => clearTimeout(timer)
}

/** The current minute, in milliseconds: what is judged by it changes as the minute begins. */
export const useNowByMinute = () => useSyncExternalStore(onEachMinute, getMinute)

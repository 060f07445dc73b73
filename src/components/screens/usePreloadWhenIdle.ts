import { useEffect } from 'react'

/** Long enough for the first screen to be rendered and to answer a touch. */
const SETTLING_TIME_MS = 300

/** Loads what comes next once the first screen has settled. */
export const usePreloadWhenIdle = (preload: () => Promise<unknown>) => {
  useEffect(() => {
    const timer = setTimeout(() => void preload(), SETTLING_TIME_MS)
    return () => clearTimeout(timer)
  }, [preload])
}

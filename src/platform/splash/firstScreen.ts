import { useSyncExternalStore } from 'react'

import { createListeners } from '@shared/createListeners'

import { splash } from './splash'

/** Long enough for the first screen to render and to answer a touch. */
const SETTLING_TIME_MS = 300

let hasSettled = false
const { tell, subscribe } = createListeners()

const settle = () => {
  hasSettled = true
  tell()
}

/** Takes the splash away from the first screen. Calling it again is harmless. */
export const showFirstScreen = () => {
  splash.hide()
  if (!hasSettled) setTimeout(settle, SETTLING_TIME_MS)
}

/** Whether the first screen has had its time: what it doesn't need begins only then. */
export const useHasFirstScreenSettled = () => useSyncExternalStore(subscribe, () => hasSettled)

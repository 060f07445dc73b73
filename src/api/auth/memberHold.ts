import { useSyncExternalStore } from 'react'

import { createListeners } from '@shared/createListeners'

/**
 * Who is paying must see how it ended. Until then links, notifications, updates and a sign-out by the app itself wait.
 */
let holdsCount = 0
let waiting: (() => void)[] = []
const { tell, subscribe } = createListeners()

const changeCount = (by: number) => {
  holdsCount += by
  tell()
  if (holdsCount > 0) return

  const steps = waiting
  waiting = []
  // What held the member is still going, and the next may hold them at once.
  setTimeout(() => steps.forEach(onceMemberIsFree))
}

/** Gives back how to let go. */
export const holdMember = () => {
  changeCount(1)
  return () => changeCount(-1)
}

/** Does it at once, or as soon as nothing holds the member. */
export const onceMemberIsFree = (step: () => void) => {
  if (holdsCount > 0) waiting.push(step)
  else step()
}

export const useIsMemberHeld = () => useSyncExternalStore(subscribe, () => holdsCount > 0)

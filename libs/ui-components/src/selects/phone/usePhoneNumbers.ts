import { useEffect, useEffectEvent, useState } from 'react'

import type * as phoneNumber from './phoneNumber'

export type PhoneNumbers = typeof phoneNumber

let loaded: PhoneNumbers | undefined

/** The numbering rules of all countries: large, so they come when the first phone field shows. */
export const usePhoneNumbers = (onLoad: (numbers: PhoneNumbers) => void) => {
  const [numbers, setNumbers] = useState(loaded)
  const [attempt, setAttempt] = useState(0)

  const handleLoad = useEffectEvent((rules: PhoneNumbers) => {
    loaded = rules
    setNumbers(rules)
    onLoad(rules)
  })
  useEffect(() => {
    if (loaded) return
    // A browser without a connection gets none: the caller tries again.
    import('./phoneNumber').then(handleLoad, () => undefined)
  }, [attempt])

  return { numbers, retry: () => setAttempt(attempt + 1) }
}

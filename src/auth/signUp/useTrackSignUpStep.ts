import { useEffect, useRef } from 'react'

import type { Screens } from '@/navigation/screens'
import { analytics } from '@/platform/analytics/analytics'
import { MixpanelEvent } from '@/platform/analytics/mixpanelEvents'

/** Tells how far new people get: one event each time a step is opened. */
export const useTrackSignUpStep = (step: Screens) => {
  const isTracked = useRef(false)

  useEffect(() => {
    if (isTracked.current) return
    isTracked.current = true
    analytics.trackMixpanelEvent(MixpanelEvent.SIGNUP_ATTEMPT, { step })
  }, [step])
}

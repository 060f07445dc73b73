/*
 * Turns the timeframe chosen on the page into the window for the server, by the host's zones. It
 * works only below the timeframe provider, since useSessionTimeframe throws elsewhere.
 */
import { useHostContext } from '@/host/context/HostContext'
import type { SpecialSessionType } from '@/sessions/filter/filterParams'

import { getSessionWindow } from './sessionTimeframe'
import { useSessionTimeframe } from './SessionTimeframeContext'

export const useHostSessionTimeframeParams = (specialSessionType: SpecialSessionType) => {
  const { timezone, defaultTimezone } = useHostContext()
  const { timeframe, now } = useSessionTimeframe()

  return getSessionWindow({ timeframe, specialSessionType, timezone, defaultTimezone, now })
}

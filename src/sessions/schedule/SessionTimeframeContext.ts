import type { Dayjs } from 'dayjs'
import { createContext, use } from 'react'

import type { SessionTimeframe } from './sessionTimeframe'

type SessionTimeframeContextValue = {
  timeframe: SessionTimeframe
  selectDate: (date: Dayjs | null, options?: Pick<SessionTimeframe, 'includeStartsAfterTimeframe'>) => void
  /** The strips begin here as long as the page lives. */
  openedAt: Dayjs
  /** Decides what is today. It moves on with the calendar day only, so that the requests stay the same. */
  now: Dayjs
}

export const SessionTimeframeContext = createContext<SessionTimeframeContextValue | undefined>(undefined)

export const useSessionTimeframe = () => {
  const value = use(SessionTimeframeContext)
  if (!value) throw new Error('useSessionTimeframe must be used within a SessionTimeframeContext')
  return value
}

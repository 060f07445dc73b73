import dayjs from 'dayjs'
import { type PropsWithChildren, useState } from 'react'

import type { SessionTimeframe } from './sessionTimeframe'
import { SessionTimeframeContext } from './SessionTimeframeContext'
import { useNowByDay } from '@/bookings/calendar/useNowByDay'

/** The timeframe of one page of the schedule: it begins with the present day or month. */
export function SessionTimeframeContextProvider({ children }: PropsWithChildren) {
  const now = useNowByDay()
  const [openedAt] = useState(now)
  const [timeframe, setTimeframe] = useState<SessionTimeframe>({ date: openedAt, chosenAt: openedAt })

  return (
    <SessionTimeframeContext
      value={{
        timeframe,
        selectDate: (date, options) => setTimeframe({ date, ...options, chosenAt: dayjs() }),
        openedAt,
        now,
      }}
    >
      {children}
    </SessionTimeframeContext>
  )
}

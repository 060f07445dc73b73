import { CollapsibleStrip } from '@/host/tabs/CollapsibleStrip'
import type { SpecialSessionType } from '@/sessions/filter/filterParams'
import { SessionList } from '@/sessions/list/SessionList'

import { ScheduleDateSelect } from './ScheduleDateSelect'
import { SessionMonthSelect } from './SessionMonthSelect'
import { SessionTimeframeContextProvider } from './SessionTimeframeContextProvider'

/** One page of the schedule: all sessions day by day, or those of one special kind month by month. */
export function Schedule({ sessionType }: { sessionType: SpecialSessionType }) {
  return (
    <SessionTimeframeContextProvider>
      <CollapsibleStrip strip={sessionType ? <SessionMonthSelect /> : <ScheduleDateSelect />}>
        <SessionList type={sessionType} />
      </CollapsibleStrip>
    </SessionTimeframeContextProvider>
  )
}

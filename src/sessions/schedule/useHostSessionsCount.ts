import type { Fetcher } from '@/api/core/request'
import { getHostSessionsCount } from '@/api/operations/sessionsOfHost'
import { QUERY_HOST_SESSIONS_COUNT } from '@/api/queries/queryKeys'
import { STALE_TIME_1MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { usePrefetchPlavernQuery } from '@/api/queries/usePrefetchPlavernQuery'
import type { HostSessionsCount } from '@/api/records/sessions'
import { useHostContext } from '@/host/context/HostContext'
import { getFirstCountedDay } from '@/host/tabs/getFirstCountedDay'
import { useHostTabs } from '@/host/tabs/useHostTabs'
import { HostTabs } from '@/navigation/hostTabs'
import { useSelectedHomeLocationIds } from '@/sessions/filter/useSelectedHomeLocationIds'

const BOOKABLE = { isNotCancelled: true, isNotClosed: true }

type CountArgs = { hostId: number; locationIds: number[] }

const countSessions =
  (args: CountArgs): Fetcher<HostSessionsCount> =>
  context =>
    getHostSessionsCount({
      ...args,
      ...BOOKABLE,
      dateFrom: getFirstCountedDay(),
    })(context)

const useCountQuery = () => {
  const { hostId } = useHostContext()
  const locationIds = useSelectedHomeLocationIds()

  return {
    key: [QUERY_HOST_SESSIONS_COUNT, { hostId, hostSelectedLocations: locationIds, ...BOOKABLE }] as const,
    fetcher: countSessions({ hostId, locationIds }),
    staleTime: STALE_TIME_1MIN,
  }
}

/** How many sessions of each special kind the host has at the chosen locations. */
export const useHostSessionsCount = () => {
  const { key, fetcher, staleTime } = useCountQuery()
  return usePlavernQuery(key, fetcher, {
    staleTime,
    // Another location must not close the page that the member is on.
    keepPreviousData: true,
    hasNoFace: true,
  })
}

/** Counted ahead, the tabs above the schedule are there from the start and push nothing down. */
export const usePrefetchHostSessionsCount = () => {
  const { key, fetcher, staleTime } = useCountQuery()
  const prefetch = usePrefetchPlavernQuery()
  const hasSessions = useHostTabs().hostTabs.includes(HostTabs.SESSIONS)

  return async () => {
    if (hasSessions) prefetch(key, fetcher, { staleTime })
  }
}

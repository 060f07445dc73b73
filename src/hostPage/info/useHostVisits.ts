/*
 * Reads the member's visit counts for the current host through one query per host, whose result
 * counts as fresh for the length of STALE_TIME_5MIN.
 */
import { getHostVisits } from '@/api/operations/hostVisits'
import { QUERY_HOST_VISITS } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

/** How often the member has been at the current host. */
export const useHostVisits = () => {
  const { hostId } = useHostContext()
  const { data, isPending, isLoadingError, refetch } = usePlavernQuery(
    [QUERY_HOST_VISITS, hostId],
    getHostVisits({ hostId }),
    { staleTime: STALE_TIME_5MIN },
  )

  // A count of 0 can also mean that no data is there, so check isLoadingVisits and
  // haveVisitsFailed before showing one.
  return {
    totalCount: data?.totalVisits ?? 0,
    appointmentsCount: data?.appointmentVisits ?? 0,
    sessionsCount: data?.sessionVisits ?? 0,
    isLoadingVisits: isPending,
    /** The counts are unknown. */
    haveVisitsFailed: isLoadingError,
    reloadVisits: refetch,
  }
}

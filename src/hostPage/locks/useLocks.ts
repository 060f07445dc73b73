import { getHostKisiLocks } from '@/api/operations/locks'
import { QUERY_KISI_LOCKS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

/** The doors that the member may open at the current host. */
export const useLocks = () => {
  const { hostId } = useHostContext()
  const { data: locks, ...query } = usePlavernQuery([QUERY_KISI_LOCKS, hostId], getHostKisiLocks({ hostId }))
  return { locks, ...query }
}

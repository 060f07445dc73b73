import {
  QUERY_HOST_MEMBERSHIPS,
  QUERY_MEMBER_BOUGHT_MEMBERSHIP,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS,
} from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useHostContext } from '@/host/context/HostContext'

/** After a change to a membership: its own record, all lists of what is owned, and the plans, whose cards tell it too. */
export const useInvalidateMemberships = () => {
  const { hostId } = useHostContext()
  const invalidateQueries = useInvalidateQueries()

  return () =>
    invalidateQueries(
      [QUERY_MEMBER_BOUGHT_MEMBERSHIPS],
      [QUERY_MEMBER_BOUGHT_MEMBERSHIP],
      [QUERY_HOST_MEMBERSHIPS, hostId],
    )
}

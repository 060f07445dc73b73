import { getMemberChildren } from '@/api/operations/children'
import { QUERY_MEMBER_CHILDREN } from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

/** The member's child accounts, as the server lists them. */
export const useMemberChildren = () =>
  usePlavernQuery(QUERY_MEMBER_CHILDREN, getMemberChildren(), { staleTime: STALE_TIME_15MIN })

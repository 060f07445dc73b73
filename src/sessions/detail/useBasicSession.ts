import { useState } from 'react'

import { getMemberBasicSession } from '@/api/operations/sessions'
import { QUERY_MEMBER_SESSION } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

/** A session with the standing of the member and of the given children. */
export const useBasicSession = (sessionId: number, childMemberIds: number[]) => {
  const { data, isError, refetch, dataUpdatedAt } = usePlavernQuery(
    [QUERY_MEMBER_SESSION, sessionId, { childMemberIds }],
    getMemberBasicSession(sessionId, childMemberIds.length > 0 ? childMemberIds : undefined),
  )
  const [openedAt] = useState(() => Date.now())

  return {
    basicSession: data,
    isError,
    refetch,
    /** What has passed and what can still be cancelled is judged anew with every answer. */
    judgedAt: Math.max(openedAt, dataUpdatedAt),
  }
}

import { getMemberBasicSession } from '@/api/operations/sessions'
import { QUERY_MEMBER_SESSION } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

/** A session with the standing of the member and of the given children. */
export const useBasicSession = (sessionId: number, childMemberIds: number[]) =>
  usePlavernQuery(
    [QUERY_MEMBER_SESSION, sessionId, { childMemberIds }],
    getMemberBasicSession(sessionId, childMemberIds.length > 0 ? childMemberIds : undefined),
  )

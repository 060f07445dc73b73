import { getMemberBasicSession } from '@/api/operations/sessions'
import { QUERY_MEMBER_SESSION } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { usePrefetchPlavernQuery } from '@/api/queries/usePrefetchPlavernQuery'
import { useChosenChildIds } from '@/host/memberHosts/useChosenChildIds'

/** The page doesn't ask again for what the press on a card has just fetched. */
const STALE_AFTER_OPENING_MS = 3000

const sessionRead = (sessionId: number, childMemberIds: number[]) => ({
  key: [QUERY_MEMBER_SESSION, sessionId, { childMemberIds }] as const,
  fetcher: getMemberBasicSession(sessionId, childMemberIds.length > 0 ? childMemberIds : undefined),
  options: { staleTime: STALE_AFTER_OPENING_MS },
})

/** A session with the standing of the member and of the given children. */
export const useBasicSession = (sessionId: number, childMemberIds: number[]) => {
  const { key, fetcher, options } = sessionRead(sessionId, childMemberIds)
  return usePlavernQuery(key, fetcher, options)
}

/** Gives a function that fetches a session of the current host ahead. */
export const usePrefetchSession = () => {
  const prefetch = usePrefetchPlavernQuery()
  const childIds = useChosenChildIds()

  return (sessionId: number) => {
    const { key, fetcher, options } = sessionRead(sessionId, childIds)
    prefetch(key, fetcher, options)
  }
}

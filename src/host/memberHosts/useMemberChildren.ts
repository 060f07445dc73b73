import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

import { memberChildrenRead } from './memberHostReads'

/** The member's child accounts, as the server lists them. */
export const useMemberChildren = (options?: { hasNoFace: boolean }) => {
  const { key, fetcher, staleTime } = memberChildrenRead
  return usePlavernQuery(key, fetcher, { ...options, staleTime })
}

/*
 * Loads the member's credit at one host, cached by host id, under names that don't clash with
 * those of other queries in the same component.
 */
import { getAccountCredits } from '@/api/operations/credits'
import { QUERY_MEMBER_HOST_ACCOUNT_CREDITS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

/** What the member has in credit at a host. */
export const useHostAccountCredits = ({ hostId }: { hostId: number }) => {
  const { data, isPending, isLoadingError, refetch } = usePlavernQuery(
    [QUERY_MEMBER_HOST_ACCOUNT_CREDITS, hostId],
    getAccountCredits({ hostId }),
  )
  // The failure flag stands for a failed first load. When a later refetch fails, the old data
  // stays and the flag remains false.
  return {
    accountCredits: data,
    isLoadingAccountCredits: isPending,
    haveAccountCreditsFailed: isLoadingError,
    reloadAccountCredits: refetch,
  }
}

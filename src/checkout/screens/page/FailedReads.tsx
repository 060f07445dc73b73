import { useQueryClient } from '@tanstack/react-query'

import { LoadFailed } from '@/components/states/LoadFailed'

/** Stands in place of what could not be read, and asks for all of it again. */
export function FailedReads() {
  const queryClient = useQueryClient()
  const askAgain = () =>
    void queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' })
  return <LoadFailed onRetry={askAgain} />
}

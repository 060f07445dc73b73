import { useQueryClient } from '@tanstack/react-query'

import type { Fetcher } from '@/api/core/request'
import type { QUERY_PRIVACY_SETTINGS, QUERY_SETTINGS_PUSH_NOTIFICATIONS } from '@/api/queries/queryKeys'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'

/** Shows changed settings at once, and reads them again after the server's answer, a refusal included. */
export const useSettingsChange = <Settings, Request>(
  name: typeof QUERY_PRIVACY_SETTINGS | typeof QUERY_SETTINGS_PUSH_NOTIFICATIONS,
  operation: (request: Request) => Fetcher<unknown>,
) => {
  const queryClient = useQueryClient()
  const queryKey = [name]
  const { mutate } = usePlavernMutation(operation, {
    mutationKey: queryKey,
    onSettled: async () => {
      // Read before the last of several changes has arrived, the settings would jump back for a moment.
      if (queryClient.isMutating({ mutationKey: queryKey }) > 1) return
      await queryClient.invalidateQueries({ queryKey })
    },
  })

  return async (expected: Settings, request: Request) => {
    // An answer that is on its way would bring the earlier state back.
    await queryClient.cancelQueries({ queryKey })
    queryClient.setQueryData<Settings>(queryKey, expected)
    mutate(request)
  }
}

import { type UseMutationOptions, useMutation } from '@tanstack/react-query'

import { useAuth } from '@/api/auth/AuthContext'
import type { Fetcher } from '@/api/core/request'
import { useApi } from '@/api/environments/AppEnvironmentContext'

import { useServerErrorToast } from './useServerErrorToast'

export type PlavernMutationOptions<Result, Variables, Prepared> = Omit<
  UseMutationOptions<Result, Error, Variables, Prepared>,
  'mutationFn'
>

/** Changes something on the server for the signed-in member. An `onError` takes the place of the error toast. */
export const usePlavernMutation = <Result, Variables = void, Prepared = unknown>(
  operation: (variables: Variables) => Fetcher<Result>,
  options: PlavernMutationOptions<Result, Variables, Prepared> = {},
) => {
  const { authenticatedApi } = useApi()
  const { user } = useAuth()
  const showServerError = useServerErrorToast()

  const mutation = useMutation({
    onError: showServerError,
    ...options,
    mutationFn: (variables: Variables) => operation(variables)({ api: authenticatedApi, user }),
  })
  return { ...mutation, isLoading: mutation.isPending }
}

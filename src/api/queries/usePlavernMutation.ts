import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query'
import { useToast } from '@ui/toast/toastContext'
import { isCancel } from 'axios'

import { useAuth } from '@/api/auth/AuthContext'
import { LostAnswer } from '@/api/clients/keyedCall'
import type { Fetcher } from '@/api/core/request'
import { useApi } from '@/api/environments/AppEnvironmentContext'

import { getFailureText } from './failureText'

export type PlavernMutationOptions<Result, Variables, Prepared> = Omit<
  UseMutationOptions<Result, Error, Variables, Prepared>,
  'mutationFn'
>

/**
 * Changes something on the server for the signed-in member, who is told when it failed, also when no answer came.
 * An `onError` takes the place of that toast, but only for a refusal: nobody else decides what a lost answer means.
 */
export const usePlavernMutation = <Result, Variables = void, Prepared = unknown>(
  operation: (variables: Variables) => Fetcher<Result>,
  options: PlavernMutationOptions<Result, Variables, Prepared> = {},
) => {
  const queryClient = useQueryClient()
  const { authenticatedApi } = useApi()
  const { user } = useAuth()
  const { showError, hideError } = useToast()

  const mutation = useMutation({
    ...options,
    onError: (failure, ...details) => {
      // Nobody knows which of the records are still true.
      if (failure instanceof LostAnswer) void queryClient.invalidateQueries()
      if ('onError' in options && !(failure instanceof LostAnswer))
        return options.onError?.(failure, ...details)
      // A cancelled one was never sent: the member has signed out.
      if (!isCancel(failure)) showError(getFailureText(failure))
    },
    mutationFn: (variables: Variables) => {
      // A new attempt: what the last one said is out of date.
      hideError()
      return operation(variables)({ api: authenticatedApi, user })
    },
  })
  return { ...mutation, isLoading: mutation.isPending }
}

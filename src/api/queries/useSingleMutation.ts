import { useRef } from 'react'

import type { Fetcher } from '@/api/core/request'

import { type PlavernMutationOptions, usePlavernMutation } from './usePlavernMutation'

/** A change that must not be sent twice: a quick second tap comes before the button is busy. */
export const useSingleMutation = <Result, Variables = void>(
  operation: (variables: Variables) => Fetcher<Result>,
  options: PlavernMutationOptions<Result, Variables, unknown> = {},
) => {
  const isOnItsWay = useRef(false)
  const { mutate, ...mutation } = usePlavernMutation(operation, {
    ...options,
    onSettled: (...outcome) => {
      isOnItsWay.current = false
      return options.onSettled?.(...outcome)
    },
  })

  return {
    ...mutation,
    mutate: (...call: Parameters<typeof mutate>) => {
      if (isOnItsWay.current) return
      isOnItsWay.current = true
      mutate(...call)
    },
  }
}

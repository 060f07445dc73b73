import type { QueryKey } from '@tanstack/react-query'

/** A key of `queryKeys.ts`, bare or followed by what it is about. */
export type PlavernQueryKey = string | QueryKey

/** A bare constant is the same key as the list that holds only it. */
export const toQueryKey = (key: PlavernQueryKey): QueryKey => (typeof key === 'string' ? [key] : key)

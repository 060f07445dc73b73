import type { ReactNode } from 'react'

import { LoadFailed } from './LoadFailed'

interface LoadedProps<Data> {
  query: { data: Data | undefined; isError: boolean; refetch: () => unknown }
  skeleton: ReactNode
  /** In place of an empty list, or of what `isEmpty` says is none. */
  empty?: ReactNode
  isEmpty?: (data: Data) => boolean
  children: (data: Data) => ReactNode
}

/** What a read has to show: loading, failed, empty or its content. Old content beats a failed refresh. */
export function Loaded<Data>({
  query: { data, isError, refetch },
  skeleton,
  empty,
  isEmpty = isEmptyList,
  children,
}: LoadedProps<Data>) {
  if (data === undefined) return isError ? <LoadFailed onRetry={() => void refetch()} /> : skeleton
  return empty !== undefined && isEmpty(data) ? empty : children(data)
}

const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0

import type { EntityType } from '@/api/enumerations/entities'
import { QUERY_NOTHING } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

import type { RecordReadArgs } from './kind'
import { kinds } from './kinds'

type Args = Omit<RecordReadArgs, 'id'> & { type: EntityType; id?: number }

const NOTHING = { key: QUERY_NOTHING, fetcher: async () => null, toEntity: () => undefined } as const

/** The record of what is bought. While other choices bring a new one, the old one stays shown. */
export const useEntityRead = ({ type, id, ...args }: Args) => {
  const getRead = id === undefined ? undefined : kinds[type].getRecordRead
  const { key, fetcher, toEntity } = (id !== undefined && getRead?.({ id, ...args })) || NOTHING

  const {
    data: entity,
    isPending,
    isPlaceholderData,
    isFetching,
    isError,
  } = usePlavernQuery(key, fetcher, {
    enabled: getRead !== undefined,
    // Here, so that the same record stays the same entity: all else follows from it.
    select: toEntity,
    keepPreviousData: true,
  })
  return {
    entity,
    /** Nothing to show, or something of earlier choices. */
    isLoading: getRead !== undefined && !isError && (isPending || isPlaceholderData),
    isFetching,
    isFailed: isError && !entity,
  }
}

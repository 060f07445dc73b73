import { useTranslation } from 'react-i18next'

import { LARGE_PAGE_SIZE } from '@/api/core/paging'
import { TagTypes } from '@/api/enumerations/entities'
import { getHostTags } from '@/api/operations/hosts'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_HOST_TAGS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useHostContext } from '@/host/context/HostContext'
import { getFilterItemFromTag } from '@/sessions/filter/filterItems'
import { FilterItemType } from '@/sessions/filter/sessionFilter'

import { SessionFilterSelect } from './SessionFilterSelect'

const types = [TagTypes.SESSION]

export function SessionFilterTagSelect() {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const { data, isError, refetch, hasNextPage, isFetchingNextPage, fetchNextPage } = usePlavernInfiniteQuery(
    [QUERY_HOST_TAGS, { hostId, types }],
    getHostTags({ hostId, types, pageSize: LARGE_PAGE_SIZE }),
    { getNextPageParam: nextPageWhileFull(LARGE_PAGE_SIZE) },
  )

  return (
    <SessionFilterSelect
      title={t('Tags')}
      type={FilterItemType.Tags}
      look="chips"
      listed={data?.pages.flatMap(({ payload }) => payload.map(getFilterItemFromTag))}
      noItemsText={t('No available tags.')}
      isFailed={isError}
      onRetry={() => void refetch()}
      hasMore={hasNextPage}
      isLoadingMore={isFetchingNextPage}
      onLoadMore={() => void fetchNextPage()}
    />
  )
}

import { useTranslation } from 'react-i18next'

import { LARGE_PAGE_SIZE } from '@/api/core/paging'
import { getHostTeachers } from '@/api/operations/hosts'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_HOST_TEACHERS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useHostContext } from '@/host/context/HostContext'
import { getFilterItemFromTeacher } from '@/sessions/filter/filterItems'
import { FilterItemType } from '@/sessions/filter/sessionFilter'

import { SessionFilterSelect } from './SessionFilterSelect'

export function SessionFilterStaffSelect() {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const { data, isError, refetch, hasNextPage, isFetchingNextPage, fetchNextPage } = usePlavernInfiniteQuery(
    [QUERY_HOST_TEACHERS, { hostId }],
    getHostTeachers({ hostId, pageSize: LARGE_PAGE_SIZE }),
    { getNextPageParam: nextPageWhileFull(LARGE_PAGE_SIZE) },
  )

  return (
    <SessionFilterSelect
      title={t('Staff')}
      type={FilterItemType.Teachers}
      look="chips with avatar"
      listed={data?.pages.flatMap(({ payload }) => payload.map(getFilterItemFromTeacher))}
      noItemsText={t('No available staff.')}
      isFailed={isError}
      onRetry={() => void refetch()}
      hasMore={hasNextPage}
      isLoadingMore={isFetchingNextPage}
      onLoadMore={() => void fetchNextPage()}
    />
  )
}

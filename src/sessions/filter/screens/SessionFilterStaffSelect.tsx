/*
 * Offers the host's teachers as chips with their pictures. The pages loaded so far are joined into
 * one list, and the shared select screen asks for the next page on scrolling and does the choosing
 * and saving.
 */
import { useTranslation } from 'react-i18next'

import { getFilterItemFromTeacher } from '@/sessions/filter/filterItems'
import { useTeachers } from '@/sessions/filter/filterReads'
import { FilterItemType } from '@/sessions/filter/sessionFilter'

import { SessionFilterSelect } from './SessionFilterSelect'

export function SessionFilterStaffSelect() {
  const { t } = useTranslation()
  const { data, isError, refetch, hasNextPage, isFetchingNextPage, fetchNextPage } = useTeachers()

  // Before the first page there is no data, so the list is undefined and the select shows loading.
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

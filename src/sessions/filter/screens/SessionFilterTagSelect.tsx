/*
 * Offers the host's session tags as chips without pictures. It joins the loaded pages in the
 * server's order and leaves ticking, merging with earlier choices and saving to the shared select
 * screen.
 */
import { useTranslation } from 'react-i18next'

import { getFilterItemFromTag } from '@/sessions/filter/filterItems'
import { useSessionTags } from '@/sessions/filter/filterReads'
import { FilterItemType } from '@/sessions/filter/sessionFilter'

import { SessionFilterSelect } from './SessionFilterSelect'

export function SessionFilterTagSelect() {
  const { t } = useTranslation()
  const { data, isError, refetch, hasNextPage, isFetchingNextPage, fetchNextPage } = useSessionTags()

  // The promises are dropped on purpose: a failure is read from isError and not from the call.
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

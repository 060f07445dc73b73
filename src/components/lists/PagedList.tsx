import { useTranslation } from 'react-i18next'

import { LoadFailed } from '@/components/states/LoadFailed'
import { InfiniteList, type InfiniteListProps } from '@ui/lists/InfiniteList'

import { toListPaging } from './toListPaging'

export interface PagedListProps<Item> extends Omit<InfiniteListProps<Item>, 'data'> {
  /** Brings the items, page by page. */
  query: Parameters<typeof toListPaging>[0] & { isLoadingError: boolean }
  /** Of all loaded pages; nothing before the first. */
  items?: readonly Item[]
}

/** The list of a paged query, with what it shows while it loads, when it's empty and when it failed. */
export function PagedList<Item>({
  query,
  items,
  onRefresh = query.refetch,
  ListEmptyComponent,
  emptyComponentText,
  ...list
}: PagedListProps<Item>) {
  const { t } = useTranslation()
  const empty = query.isLoadingError ? <LoadFailed onRetry={() => void onRefresh()} /> : ListEmptyComponent

  return (
    <InfiniteList
      {...toListPaging(query)}
      data={items}
      onRefresh={onRefresh}
      ListEmptyComponent={empty}
      emptyComponentText={empty ? undefined : (emptyComponentText ?? t('No items to display'))}
      safeAreaBottom
      {...list}
    />
  )
}

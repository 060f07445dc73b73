import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { toListPaging } from '@/components/lists/toListPaging'
import { LoadFailed } from '@/components/states/LoadFailed'
import { InfiniteList, type InfiniteListProps } from '@ui/lists/InfiniteList'
import { COLORS } from '@ui/theme/colors'

import { ModalInfiniteScreenLayout } from './ModalInfiniteScreenLayout'

interface ModalListScreenProps<Item> extends Pick<
  InfiniteListProps<Item>,
  'keyExtractor' | 'renderItem' | 'loadingSkeleton' | 'itemSpacing'
> {
  title: string
  /** Brings the items, page by page. */
  query: Parameters<typeof toListPaging>[0] & { isLoadingError: boolean }
  /** Of all loaded pages; nothing before the first. */
  items?: Item[]
}

/** A modal screen of one paged list, with what it shows while it loads, when it's empty and when it failed. */
export function ModalListScreen<Item>({ title, query, items, ...list }: ModalListScreenProps<Item>) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  return (
    <ModalInfiniteScreenLayout
      title={title}
      navigation={navigation}
      noBackButton
      onClose={navigation.goBack}
      backgroundColor={COLORS.gray[100]}
    >
      {query.isLoadingError ? (
        <LoadFailed onRetry={() => void query.refetch()} />
      ) : (
        <InfiniteList
          {...toListPaging(query)}
          data={items}
          emptyComponentText={t('No items to display')}
          safeAreaBottom
          {...list}
        />
      )}
    </ModalInfiniteScreenLayout>
  )
}

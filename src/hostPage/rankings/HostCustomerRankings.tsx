/*
 * Fills the rankings tab with two sections, the current rankings and the earlier ones, each from
 * the first page of its own query. Both wait for each other, so the tab goes from one set of
 * skeletons to its final layout at once. Pulling down refreshes the two together, and a failed
 * section can be reloaded alone.
 */
import { RefreshControl } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { MINI_PAGE_SIZE } from '@/api/core/paging'
import { QUERY_HOST_CUSTOMER_RANKINGS } from '@/api/queries/queryKeys'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { useRefreshOnPull } from '@/components/lists/useRefreshOnPull'
import { useHostContext } from '@/host/context/HostContext'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { CustomerRankingsSection } from './CustomerRankingsSection'
import { useCustomerRankings } from './useCustomerRankings'

/** The rankings that the member holds at the host, and the latest earlier ones. */
export function HostCustomerRankings() {
  const { t } = useHostTranslation()
  const { bottom } = useSafeAreaInsets()
  const { hostId } = useHostContext()
  // The offset belongs to the refresh control, so it is split off from the props that go to the
  // scrolling content.
  const { progressViewOffset, ...scroller } = useHostTabList()
  const current = useCustomerRankings({ isActive: true, pageSize: MINI_PAGE_SIZE })
  const previous = useCustomerRankings({ isActive: false, pageSize: MINI_PAGE_SIZE })
  // This is the common start of both lists' keys, which differ only in the page size and isActive
  // that follow. One key therefore stands for both.
  const rankingsKey = [QUERY_HOST_CUSTOMER_RANKINGS, hostId] as const
  const refresh = useRefreshOnPull({ stale: [rankingsKey], awaited: [rankingsKey] })

  // While either query is pending, the first section gets neither page nor failure and shows
  // skeletons, even if its own data is in.
  const isLoading = current.isPending || previous.isPending
  const currentPage = current.data?.pages[0]
  // An empty page hides the earlier section altogether, whereas an empty current one keeps its
  // header and says that there is nothing yet. A failure does show the earlier section, so that it
  // can be retried.
  const previousPage = previous.data?.pages[0]

  return (
    <ScrolledScreenContent
      {...scroller}
      refreshControl={<RefreshControl {...refresh} progressViewOffset={progressViewOffset} />}
    >
      <CollapsibleListPaddingHeader>
        <VStack gap={SPACES[16]} padding={SPACES[24]} paddingTop={SPACES[8]} marginBottom={bottom}>
          <CustomerRankingsSection
            title={t('Current rankings', { wording: ['ranking'] })}
            isActive
            page={isLoading ? undefined : currentPage}
            hasFailed={!isLoading && current.isLoadingError}
            onReload={() => void current.refetch()}
          />
          {!isLoading && (previous.isLoadingError || !!previousPage?.payload.length) && (
            <CustomerRankingsSection
              title={t('Previous rankings', { wording: ['ranking'] })}
              isActive={false}
              page={previousPage}
              hasFailed={previous.isLoadingError}
              onReload={() => void previous.refetch()}
            />
          )}
        </VStack>
      </CollapsibleListPaddingHeader>
    </ScrolledScreenContent>
  )
}

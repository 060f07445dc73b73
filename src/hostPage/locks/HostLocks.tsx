/*
 * Lists the host's locks as a tab of the host page, with pull to refresh and no paging. Pressing a
 * lock's button opens the unlock sheet for it. When the list is empty, a retry appears if loading
 * failed, and otherwise nothing does.
 */
import type { KisiLock } from '@/api/records/locks'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { Box } from '@ui/primitives/Box'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { LockItem } from './LockItem'
import { useLocks } from './useLocks'

/**
 * Only the id and name travel to the sheet. It finds the lock itself by that id among the result
 * of useLocks, so it works with the current record and not with a copy from this list.
 */
const openUnlockSheet = ({ id, name }: KisiLock) =>
  void showSheet(Sheets.UNLOCK_KISI_LOCK, { payload: { lockId: id, lockName: name } })

/** The doors that the member can open. */
export function HostLocks() {
  // The rest is spread before the list's own props, so the props written below win over any of the
  // same name.
  const { ref, ...list } = useHostTabList()
  const { locks, isPending, isRefetching, isLoadingError, refetch } = useLocks()

  return (
    <InfiniteList
      ref={ref}
      {...list}
      data={locks}
      isLoading={isPending}
      refreshing={isRefetching}
      onRefresh={refetch}
      enableInfiniteScroll={false}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: lock }) => (
        <Box marginH={SPACES[24]}>
          <LockItem lock={lock} onPress={() => openUnlockSheet(lock)} />
        </Box>
      )}
      itemSpacing={16}
      ListHeaderComponent={CollapsibleListPaddingHeader}
      ListEmptyComponent={isLoadingError && <LoadFailed onRetry={() => void refetch()} />}
      loadingSkeleton={<Skeleton height={SPACES[72]} marginH={SPACES[24]} borderRadius={RADIUS_PX['2xl']} />}
      safeAreaBottom
    />
  )
}

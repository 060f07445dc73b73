/*
 * Shows the hosts in a horizontal row, with skeletons while they load and a tile when there are
 * none. The hosts come from the shared member hosts, either all of them or only the followed ones,
 * and a tapped one is passed up through `onPress`.
 */
import { IS_GENERIC_APP } from '@/config/whitelabel'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { FlatList } from '@ui/lists/FlatList'

import { HostSelectorEmptyComponent } from './HostSelectorEmptyComponent'
import { HostSelectorItem } from './HostSelectorItem'
import { HostSelectorSkeletonItem } from './HostSelectorSkeletonItem'
import { getListedHostKey, type TappedHost, useListedHosts } from './useListedHosts'

/**
 * The items rely on this gap: their negative margins reach into it to make room for longer names.
 */
const HOST_SPACING = 16

interface HostSelectorProps {
  /** Before the first and after the last host. */
  initialSpacing?: number
  onPress: (host: TappedHost) => void
  onHostSearchPress: () => void
  followingHostsOnly?: boolean
}

/** The row of hosts from which a member opens one. */
export function HostSelector({
  initialSpacing = 24,
  onPress,
  onHostSearchPress,
  followingHostsOnly,
}: HostSelectorProps) {
  const { isHostLoading, isHostFetching } = useMemberHosts()
  const hosts = useListedHosts({ followingHostsOnly })

  // Only the generic app hands the search to the empty tile; elsewhere the tile gets no handler
  // and can't be pressed. The key includes the position, as one host may be listed several times.
  return (
    <FlatList
      horizontal
      initialSpace={initialSpacing}
      itemSpacing={HOST_SPACING}
      isLoading={isHostLoading || isHostFetching}
      loadingSkeleton={<HostSelectorSkeletonItem />}
      loadingSkeletonCount={5}
      ListEmptyComponent={
        <HostSelectorEmptyComponent onPress={IS_GENERIC_APP ? onHostSearchPress : undefined} />
      }
      data={hosts}
      keyExtractor={getListedHostKey}
      renderItem={({ item }) => <HostSelectorItem item={item} onPress={onPress} />}
    />
  )
}

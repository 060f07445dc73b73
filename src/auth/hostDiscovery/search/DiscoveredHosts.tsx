/*
 * Maps the object returned by useHostDiscoveryData to flat props: the geolocation status and the
 * coordinates become booleans, and a retry handler is passed on only after a failed load. The
 * scroll props go through unchanged.
 */
import { GeolocationStatus } from '@/permissions/useGeolocation'

import { HostDiscoveryHostList, type HostDiscoveryHostListProps } from './HostDiscoveryHostList'
import type { useHostDiscoveryData } from './useHostDiscoveryData'

interface DiscoveredHostsProps extends Pick<HostDiscoveryHostListProps, 'initialSpace' | 'onScroll'> {
  /**
   * Derived from the hook, so that this type follows its return value.
   */
  discovery: ReturnType<typeof useHostDiscoveryData>
}

/** The list of what a discovery has found so far. */
export function DiscoveredHosts({ discovery, ...list }: DiscoveredHostsProps) {
  // Keeps paging apart from loading: a refetch counts as loading, but fetching page 2 doesn't,
  // although isFetching is true in both cases.
  const { isFetchingNextPage } = discovery

  return (
    <HostDiscoveryHostList
      hosts={discovery.hosts}
      searchValue={discovery.debouncedSearchValue}
      selectedHostIds={discovery.selectedHostIds}
      isMissingPermissions={discovery.geolocationResultStatus === GeolocationStatus.MISSING_PERMISSIONS}
      hasCoordinates={discovery.coordinates !== undefined}
      onHostPress={discovery.selectHost}
      onRetry={discovery.hasFailed ? () => void discovery.searchAgain() : undefined}
      fetchNextPage={discovery.fetchNextPage}
      hasNextPage={discovery.hasNextPage}
      isFetchingNextPage={isFetchingNextPage}
      isLoading={discovery.isLoading || (discovery.isFetching && !isFetchingNextPage)}
      {...list}
    />
  )
}

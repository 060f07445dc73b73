/*
 * Feeds the typed text and the device's position into one paged query and flattens its pages into
 * a list of hosts. The selection lives in its own state beside the query, so a new search replaces
 * the hosts but not the selected ones. Those are kept as whole records, since their ids could no
 * longer be looked up in later results.
 */
import { useState } from 'react'

import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { getHostsBySearchParams } from '@/api/operations/hostSearch'
import { nextPageWhileFullByAnswer } from '@/api/queries/nextPageRules'
import { QUERY_HOST_SEARCH } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import type { HostSearchResult } from '@/api/records/hostSearch'
import { useDebouncedValue } from '@/components/lists/useDebouncedValue'
import { GeolocationStatus, useGeolocation } from '@/permissions/useGeolocation'

/** Which hosts are near changes only with a journey. */
const GEOLOCATION_OPTIONS = { interval: 600_000, fastestInterval: 600_000, distanceFilter: 10_000 }

const SETTLING_TIME_MS = 500
/**
 * Below this length debouncedSearchValue is undefined, whatever has settled before: 'a' gives
 * undefined, 'an' gives the settled text.
 */
const SHORTEST_SETTLED_TEXT = 2

/** Searches hosts by name and around the device, and holds the ones that the member has selected. */
export const useHostDiscoveryData = () => {
  const [searchValue, setSearchValue] = useState('')
  const [selectedHosts, setSelectedHosts] = useState<HostSearchResult[]>([])
  const settledValue = useDebouncedValue(searchValue, SETTLING_TIME_MS)
  // Doesn't ask for permission on load, so opening the search brings up no system dialog.
  const { geolocationResult } = useGeolocation({
    isActive: true,
    requestPermissionsOnLoad: false,
    geolocationOptions: GEOLOCATION_OPTIONS,
  })

  // Undefined until a position is ready, and the search then runs on the text alone.
  const coordinates =
    geolocationResult.status === GeolocationStatus.READY ? geolocationResult.data.coords : undefined
  // The check is on the object and not on the number, so a latitude of 0 becomes '0' and isn't
  // lost.
  const latitude = coordinates && String(coordinates.latitude)
  const longitude = coordinates && String(coordinates.longitude)

  // Text and position are part of the key, so a change of either starts a list of its own from the
  // first page. With neither of them the query stays disabled. It doesn't retry by itself, so a
  // failure shows at once and searchAgain is left to the member.
  const {
    data,
    isLoadingError,
    refetch,
    fetchNextPage,
    hasNextPage,
    isLoading,
    isFetchingNextPage,
    isFetching,
  } = usePlavernInfiniteQuery(
    [QUERY_HOST_SEARCH, { searchValue, latitude, longitude }],
    getHostsBySearchParams({
      query: searchValue || undefined,
      latitude,
      longitude,
      pageSize: DEFAULT_PAGE_SIZE,
    }),
    {
      enabled: Boolean(coordinates || searchValue),
      retry: false,
      getNextPageParam: nextPageWhileFullByAnswer,
    },
  )
  // Empty until the first page has arrived.
  const hosts = data?.pages.flatMap(page => page.payload) ?? []

  /** Selected hosts stay in the order of their selection, also when a new search no longer finds them. */
  const selectHost = (hostId: number) => {
    // Looks among the loaded hosts, and an id that isn't there changes nothing. With 3 and 7
    // selected, pressing 3 leaves 7, and pressing 3 again gives 7, 3.
    const host = hosts.find(({ id }) => id === hostId)
    if (!host) return
    setSelectedHosts(selected => toggleHost(selected, host))
  }

  return {
    coordinates,
    geolocationResultStatus: geolocationResult.status,
    hosts,
    selectedHostIds: selectedHosts.map(({ id }) => id),
    selectedHosts,
    searchValue,
    debouncedSearchValue: searchValue.length >= SHORTEST_SETTLED_TEXT ? settledValue : undefined,
    setSearchValue,
    setSelectedHosts,
    selectHost,
    hasFailed: isLoadingError,
    searchAgain: refetch,
    fetchNextPage,
    hasNextPage,
    isLoading,
    isFetchingNextPage,
    isFetching,
  }
}

/** Takes a host out of a selection, or adds it at the end. */
export const toggleHost = (selected: HostSearchResult[], host: HostSearchResult) =>
  selected.some(({ id }) => id === host.id)
    ? selected.filter(({ id }) => id !== host.id)
    : [...selected, host]

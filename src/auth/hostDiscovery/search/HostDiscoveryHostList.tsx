/*
 * Renders a discovery as an endless list of selectable hosts. Hosts, paging and selection come
 * from the discovery object, and a press on a row goes back to its selectHost. When the list is
 * empty, it offers a retry after a failed load, or else a text that explains why there is nothing
 * to see. The helpers at the end turn a host's place and distance into text, or into undefined,
 * for which the row leaves the line out.
 */
import { t } from 'i18next'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import type { HostSearchResult } from '@/api/records/hostSearch'
import { formatDistance } from '@/components/formatting/formatDistance'
import { LoadFailed } from '@/components/states/LoadFailed'
import { GeolocationStatus } from '@/permissions/useGeolocation'
import { InfiniteList, type InfiniteListProps } from '@ui/lists/InfiniteList'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { HostDiscoveryHostItem, HostDiscoveryHostItemSkeleton } from './HostDiscoveryHostItem'
import type { useHostDiscoveryData } from './useHostDiscoveryData'

/**
 * Callers can set just these two list props, as the others are decided here.
 */
interface HostDiscoveryHostListProps extends Pick<
  InfiniteListProps<HostSearchResult>,
  'initialSpace' | 'onScroll'
> {
  discovery: ReturnType<typeof useHostDiscoveryData>
}

const BOTTOM_SPACE = 50

/** What a discovery has found so far. */
export function HostDiscoveryHostList({ discovery, initialSpace, onScroll }: HostDiscoveryHostListProps) {
  // Fetching a further page must not count as loading, or the list would report loading while its
  // hosts are on screen. A new attempt after a failure does count: isFetching is true then and
  // isFetchingNextPage false.
  const { fetchNextPage, hasNextPage, isFetchingNextPage } = discovery

  return (
    <InfiniteList
      data={discovery.hosts}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: { id, name, profileImage, location } }) => (
        <HostDiscoveryHostItem
          id={id}
          name={name}
          profileImage={profileImage}
          location={formatLocationString(location)}
          distance={getDistanceText(location?.distance)}
          isSelected={discovery.selectedHostIds.includes(id)}
          onPress={discovery.selectHost}
        />
      )}
      isLoading={discovery.isLoading || (discovery.isFetching && !isFetchingNextPage)}
      loadingSkeleton={<HostDiscoveryHostItemSkeleton />}
      ListEmptyComponent={
        <View style={{ marginTop: initialSpace }}>
          {discovery.hasFailed ? (
            <LoadFailed onRetry={() => void discovery.searchAgain()} />
          ) : (
            <NothingFound
              searchValue={discovery.debouncedSearchValue}
              hasCoordinates={discovery.coordinates !== undefined}
              isMissingPermissions={
                discovery.geolocationResultStatus === GeolocationStatus.MISSING_PERMISSIONS
              }
            />
          )}
        </View>
      }
      fetchNextPage={fetchNextPage}
      hasNextPage={hasNextPage}
      isFetchingNextPage={isFetchingNextPage}
      initialSpace={initialSpace}
      extraBottomSpace={BOTTOM_SPACE}
      keyboardShouldPersistTaps="handled"
      onScroll={onScroll}
    />
  )
}

/**
 * Says why the list is empty, for the case that the load itself didn't fail.
 */
interface NothingFoundProps {
  /** Only once the member has stopped typing. */
  searchValue?: string
  hasCoordinates: boolean
  isMissingPermissions: boolean
}

function NothingFound({ searchValue, hasCoordinates, isMissingPermissions }: NothingFoundProps) {
  // Hides the imported t within this component. The hook also renders the text again when the
  // language changes.
  const { t } = useTranslation()

  // The order matters: a settled search text explains an empty list better than the location does,
  // so it is checked first. With the text 'Anna' and no location access, the member reads that
  // there was no match.
  const getText = () => {
    if (searchValue) return t('We could not find any match.')
    if (hasCoordinates) {
      return t(
        'Use the search bar above to find hosts to add to your account. You will then be able to book with them through the app.',
      )
    }
    // Reached without text and without coordinates, so it remains to tell refused access from a
    // position that couldn't be found.
    return isMissingPermissions
      ? t(
          'Since you didn’t grant location access, we aren’t able to show you hosts near you. Please use the search bar above to find hosts to add to your account. You will then be able to book with them through the app.',
        )
      : t(
          'We could not retrieve your location hence we aren’t able to show you hosts near you. Please use the search bar above to find hosts to add to your account. You will then be able to book with them through the app.',
        )
  }

  return (
    <Text variant="body" color={COLORS.secondary[500]}>
      {getText()}
    </Text>
  )
}

/**
 * Needs both address and city for the long form: 'Main Street 1' and 'Springfield' give 'Main
 * Street 1, Springfield', while an address alone falls back to the location text. The dash in the
 * placeholders turns off i18next's escaping, which would garble characters such as '&'.
 */
const formatLocationString = (place: HostSearchResult['location']) => {
  if (!place) return undefined
  const { address, city, location } = place
  if (address && city) return t('{{-address}}, {{-city}}', { address, city })
  return location ? t('{{-location}}', { location }) : undefined
}

/**
 * A distance of 0 counts as missing, like null, so such a host shows no distance.
 */
const getDistanceText = (kilometers?: number | null) => {
  if (!kilometers) return undefined
  const { value, unit } = formatDistance({ distance: kilometers, unit: 'kilometers' })
  return t('{{-distance}} {{-unit}} away', { distance: value, unit })
}

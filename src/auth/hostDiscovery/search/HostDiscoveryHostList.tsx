import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import type { HostSearchResult } from '@/api/records/hostSearch'
import { formatDistance } from '@/components/formatting/formatDistance'
import { LoadFailed } from '@/components/states/LoadFailed'
import { InfiniteList, type InfiniteListProps } from '@ui/lists/InfiniteList'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { formatLocationString } from './formatLocationString'
import { HostDiscoveryHostItem } from './HostDiscoveryHostItem'
import { HostDiscoveryHostItemSkeleton } from './HostDiscoveryHostItemSkeleton'

export interface HostDiscoveryHostListProps extends Omit<
  InfiniteListProps<HostSearchResult>,
  'data' | 'renderItem'
> {
  hosts: HostSearchResult[]
  hasCoordinates: boolean
  isMissingPermissions: boolean
  /** Only once the member has stopped typing: it picks the text of an empty list. */
  searchValue?: string
  selectedHostIds: number[]
  onHostPress: (hostId: number) => void
  /** Given when the search has failed. */
  onRetry?: () => void
}

const BOTTOM_SPACE = 50

export function HostDiscoveryHostList({
  hosts,
  hasCoordinates,
  isMissingPermissions,
  searchValue,
  selectedHostIds,
  onHostPress,
  onRetry,
  initialSpace,
  ...list
}: HostDiscoveryHostListProps) {
  const { t } = useTranslation()

  const getEmptyText = () => {
    if (searchValue) return t('We could not find any match.')
    if (hasCoordinates) {
      return t(
        'Use the search bar above to find hosts to add to your account. You will then be able to book with them through the app.',
      )
    }
    return isMissingPermissions
      ? t(
          'Since you didn’t grant location access, we aren’t able to show you hosts near you. Please use the search bar above to find hosts to add to your account. You will then be able to book with them through the app.',
        )
      : t(
          'We could not retrieve your location hence we aren’t able to show you hosts near you. Please use the search bar above to find hosts to add to your account. You will then be able to book with them through the app.',
        )
  }
  const getDistanceText = (kilometers?: number | null) => {
    if (!kilometers) return undefined
    const { value, unit } = formatDistance({ distance: kilometers, unit: 'kilometers' })
    return t('{{-distance}} {{-unit}} away', { distance: value, unit })
  }

  return (
    <InfiniteList
      data={hosts}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: { id, name, profileImage, location } }) => (
        <HostDiscoveryHostItem
          id={id}
          name={name}
          profileImage={profileImage}
          location={formatLocationString(location)}
          distance={getDistanceText(location?.distance)}
          isSelected={selectedHostIds.includes(id)}
          onPress={onHostPress}
        />
      )}
      loadingSkeleton={<HostDiscoveryHostItemSkeleton />}
      ListEmptyComponent={
        <View style={{ marginTop: initialSpace }}>
          {onRetry ? (
            <LoadFailed onRetry={onRetry} />
          ) : (
            <Text variant="body" color={COLORS.secondary[500]}>
              {getEmptyText()}
            </Text>
          )}
        </View>
      }
      initialSpace={initialSpace}
      extraBottomSpace={BOTTOM_SPACE}
      keyboardShouldPersistTaps="handled"
      {...list}
    />
  )
}

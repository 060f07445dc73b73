/*
 * Lets the member search for hosts and select them under a header that collapses over the list.
 * The outer component provides the scroll and header contexts that the inner one reads, which is
 * why there are two. Search text, results and selection come from a single useHostDiscoveryData
 * call and are shared out to the field, the list and the footer. The ids then come back up through
 * onContinue, which decides where to go.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { LayoutChangeEvent } from 'react-native'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { HostDiscoveryFooter } from '@/auth/hostDiscovery/HostDiscoveryFooter'
import { HostSearchField } from '@/auth/hostDiscovery/HostSearchField'
import { HostDiscoveryHostList } from '@/auth/hostDiscovery/search/HostDiscoveryHostList'
import { useHostDiscoveryData } from '@/auth/hostDiscovery/search/useHostDiscoveryData'
import { useTrackSignUpStep } from '@/auth/signUp/useTrackSignUpStep'
import { Screens } from '@/navigation/screens'
import { GeolocationStatus } from '@/permissions/useGeolocation'
import { CollapsibleHeaderContextProvider } from '@ui/collapsing-header/CollapsibleHeaderContext'
import {
  ScrollSharedValueContextProvider,
  useScrollSharedValue,
} from '@ui/collapsing-header/ScrollSharedValueContext'
import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { useScrollUpOnEmptyData } from '@ui/collapsing-header/useScrollUpOnEmptyData'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { StatusBar } from '@ui/layout/StatusBar'
import { AnimatedView } from '@ui/primitives/AnimatedView'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** Room for the header over the list. It takes more where its title needs a second line. */
const HEADER_SPACE = 160
/**
 * The least distance between the lower edge of the measured header and the start of the list.
 */
const LEAST_GAP = 8

/**
 * Decides the title. INITIALIZING is included, so the title stays the same when the position turns
 * out to be ready.
 */
const STATUSES_WITH_NEARBY_HOSTS: GeolocationStatus[] = [
  GeolocationStatus.READY,
  GeolocationStatus.INITIALIZING,
]

/** Where a new member picks their first hosts. */
export function HostDiscovery() {
  const navigation = useNavigation()
  const { setIsShowHostDiscovery } = useAuthWithNullableUser()
  useTrackSignUpStep(Screens.AFTER_SIGN_UP_HOST_DISCOVERY)

  // An empty list has already been confirmed in the footer. There is nothing to connect then, so
  // the flag ends the discovery directly; otherwise the next screen gets the ids as params.
  const handleContinue = (hostIds: number[]) => {
    if (hostIds.length === 0) setIsShowHostDiscovery(false)
    else navigation.navigate(Screens.AFTER_SIGN_UP_HOST_DISCOVERY_SUCCESS, { hostIds })
  }

  return (
    <ScrollSharedValueContextProvider>
      <CollapsibleHeaderContextProvider>
        <StatusBar style="dark" />
        <HostDiscoveryContent onContinue={handleContinue} />
      </CollapsibleHeaderContextProvider>
    </ScrollSharedValueContextProvider>
  )
}

/**
 * Has to be rendered inside both providers, as its hooks read their contexts.
 */
function HostDiscoveryContent({ onContinue }: { onContinue: (hostIds: number[]) => void }) {
  const { t } = useTranslation()
  const { handleScroll } = useScrollSharedValue()
  const { handleHeaderLayout, headerStyle, headerOpacityStyle } = useCollapsibleHeaderStyles()
  const discovery = useHostDiscoveryData()
  // Zero until the first layout, when HEADER_SPACE alone sets the room over the list.
  const [headerHeight, setHeaderHeight] = useState(0)
  useScrollUpOnEmptyData(discovery.hosts.length === 0)

  // A view takes one onLayout handler, so this one serves both needs: the collapsing styles get
  // the event, and the height is kept for the list.
  const measureHeader = (event: LayoutChangeEvent) => {
    handleHeaderLayout(event)
    setHeaderHeight(event.nativeEvent.layout.height)
  }

  // The list starts below the header, however tall that is: a height of 130 gives max(160, 138) =
  // 160, and a height of 190 gives max(160, 198) = 198.
  return (
    <ScreenContent paddingH={SPACES[24]} backgroundColor={COLORS.white}>
      <VStack flex={1} overflow="hidden">
        <AnimatedView style={headerStyle} onLayout={measureHeader}>
          <AnimatedView style={[styles.header, headerOpacityStyle]}>
            <Text variant="title1" textAlign="center" role="heading">
              {STATUSES_WITH_NEARBY_HOSTS.includes(discovery.geolocationResultStatus)
                ? t('Hosts around you')
                : t('Find hosts!')}
            </Text>
            <HostSearchField value={discovery.searchValue} onChangeText={discovery.setSearchValue} />
          </AnimatedView>
        </AnimatedView>
        <HostDiscoveryHostList
          discovery={discovery}
          initialSpace={Math.max(HEADER_SPACE, headerHeight + LEAST_GAP)}
          onScroll={handleScroll}
        />
      </VStack>
      <Box paddingV={SPACES[16]}>
        <HostDiscoveryFooter
          selectedHosts={discovery.selectedHosts}
          setSelectedHosts={discovery.setSelectedHosts}
          onContinue={onContinue}
        />
      </Box>
    </ScreenContent>
  )
}

/**
 * This padding lies inside the measured view, so it is part of headerHeight.
 */
const styles = createStyles({
  header: { gap: SPACES[24], paddingVertical: SPACES[16] },
})

/*
 * Lays out the host search as a collapsing header with a title and search field, a list below it
 * and a footer with the selection. It reads the scroll and header contexts without providing them,
 * so they have to come from above. The list reports its scrolling through handleScroll, while the
 * header takes its animated styles from the collapsing hook. Where Continue leads is up to the
 * caller.
 */
import { useTranslation } from 'react-i18next'

import { HostDiscoveryFooter } from '@/auth/hostDiscovery/HostDiscoveryFooter'
import { HostSearchField } from '@/auth/hostDiscovery/HostSearchField'
import { DiscoveredHosts } from '@/auth/hostDiscovery/search/DiscoveredHosts'
import { useHostDiscoveryData } from '@/auth/hostDiscovery/search/useHostDiscoveryData'
import { GeolocationStatus } from '@/permissions/useGeolocation'
import { useScrollSharedValue } from '@ui/collapsing-header/ScrollSharedValueContext'
import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { useScrollUpOnEmptyData } from '@ui/collapsing-header/useScrollUpOnEmptyData'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { AnimatedView } from '@ui/primitives/AnimatedView'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface HostDiscoveryContentProps {
  /**
   * Gets the ids of the selected hosts, or an empty list once the member has confirmed going on
   * without any.
   */
  onContinue: (hostIds: number[]) => void
}

/** Room for the header over the list. */
const HEADER_SPACE = 160

/**
 * With these the title speaks of hosts around the member; with other statuses it just invites them
 * to search.
 */
const STATUSES_WITH_NEARBY_HOSTS: GeolocationStatus[] = [
  GeolocationStatus.READY,
  GeolocationStatus.INITIALIZING,
]

export function HostDiscoveryContent({ onContinue }: HostDiscoveryContentProps) {
  const { t } = useTranslation()
  const { handleScroll } = useScrollSharedValue()
  const { handleHeaderLayout, headerStyle, headerOpacityStyle } = useCollapsibleHeaderStyles()
  // The one source for search text, results and selection. The children get them as props, so they
  // stay in step.
  const discovery = useHostDiscoveryData()
  useScrollUpOnEmptyData(discovery.hosts.length === 0)

  // The header lies over the list, so the list begins with HEADER_SPACE of free room. A header
  // that grows taller needs a larger value there.
  return (
    <ScreenContent paddingH={SPACES[24]} backgroundColor={COLORS.white}>
      <VStack flex={1} overflow="hidden">
        <AnimatedView style={headerStyle} onLayout={handleHeaderLayout}>
          <AnimatedView style={[styles.header, headerOpacityStyle]}>
            <Text variant="title1" textAlign="center" role="heading">
              {STATUSES_WITH_NEARBY_HOSTS.includes(discovery.geolocationResultStatus)
                ? t('Hosts around you')
                : t('Find hosts!')}
            </Text>
            <HostSearchField value={discovery.searchValue} onChangeText={discovery.setSearchValue} />
          </AnimatedView>
        </AnimatedView>
        <DiscoveredHosts discovery={discovery} initialSpace={HEADER_SPACE} onScroll={handleScroll} />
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

const styles = createStyles({
  header: { gap: SPACES[24], paddingVertical: SPACES[16] },
})

/*
 * Fills the place of the upcoming bookings when there are none, and points to a tab where one can
 * be made. The host's tabs decide which button appears, if any.
 */
import { useTranslation } from 'react-i18next'

import { DEFAULT_EVENT_CARD_HEIGHT } from '@/bookings/eventCard/eventCardProps'
import { useHost } from '@/host/context/useHost'
import { useHostTabNavigator } from '@/host/tabs/HostTabNavigatorContext'
import { useHostTabs } from '@/host/tabs/useHostTabs'
import { HostTabs } from '@/navigation/hostTabs'
import { Button } from '@ui/buttons/Button'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** Leads to where the host can be booked. */
export function UpcomingEventsCarouselEmptyComponent() {
  const { t } = useTranslation()
  // May still be absent, in which case the text does without the host's name.
  const { host } = useHost()
  const { hostTabs } = useHostTabs()
  const { navigateToTab } = useHostTabNavigator()

  // The order is the preference: a host with both tabs gets the schedule. With neither there is no
  // button, since it would lead nowhere.
  const getBookingTab = () => {
    if (hostTabs.includes(HostTabs.SESSIONS)) return { tab: HostTabs.SESSIONS, label: t('See the schedule') }
    if (hostTabs.includes(HostTabs.APPOINTMENTS)) {
      return { tab: HostTabs.APPOINTMENTS, label: t('Go to appointments') }
    }
    return undefined
  }
  const bookingTab = getBookingTab()

  // Takes the default height of an event card. The dash in the hostName placeholder tells i18next
  // not to escape the name, so an ampersand in it shows as written.
  return (
    <VStack
      height={DEFAULT_EVENT_CARD_HEIGHT}
      padding={SPACES[24]}
      gap={SPACES[12]}
      justifyContent="center"
      borderRadius={RADIUS_PX['2xl']}
      backgroundColor={COLORS.neutralAlpha[500]}
    >
      <Text variant="headline" textAlign="center">
        {t('No bookings yet')}
      </Text>
      <Text variant="footnote" color={COLORS.blacks[100]} textAlign="center">
        {host
          ? t('Your bookings with {{-hostName}} will show up here.', { hostName: host.name })
          : t('Your bookings will show up here.')}
      </Text>
      {bookingTab && <Button onPress={() => navigateToTab([bookingTab.tab])}>{bookingTab.label}</Button>}
    </VStack>
  )
}

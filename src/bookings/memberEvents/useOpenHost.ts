import { useNavigation } from '@react-navigation/native'

import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import type { TappedHost } from '@/host/selector/useListedHosts'
import { Screens } from '@/navigation/screens'

import { usePrefetchUpcomingEvents } from './useUpcomingEvents'

/** Gives a function that opens a host's page. The bookings on it are asked for before it renders. */
export const useOpenHost = () => {
  const navigation = useNavigation()
  const { getHostSelectedMemberChildren } = useHostChoices()
  const prefetchBookings = usePrefetchUpcomingEvents()

  return (host: TappedHost) => {
    prefetchBookings([host.hostId], getHostSelectedMemberChildren(host.hostId))
    navigation.navigate(Screens.HOST, host)
  }
}

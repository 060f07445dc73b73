/*
 * Connects the hosts passed in the route parameters and refreshes the cached data that depends on
 * them. HostConnection does the connecting and reports back through three callbacks: onConnected
 * marks queries as outdated, onEnd leaves the modal, and onBack leaves this screen alone.
 */
import { useNavigation } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'

import {
  QUERY_FEED,
  QUERY_MEMBER_HOSTS_FOLLOWING,
  QUERY_MEMBER_MESSAGES,
  QUERY_MEMBER_SMS_CONTACTS,
} from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { HostConnection } from '@/auth/hostDiscovery/HostConnection'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export function HostDiscoverySuccess() {
  const navigation = useNavigation()
  const { hostIds } = useScreenParams(Screens.HOST_DISCOVERY_SUCCESS)
  const queryClient = useQueryClient()
  const invalidateQueries = useInvalidateQueries()

  // Neither refresh is awaited, so the screen doesn't wait for the new data. The followed hosts go
  // through the query client directly because they need refetchType 'all', which also refetches
  // queries without a mounted observer.
  const refreshMemberData = () => {
    // The app reads the member's hosts everywhere, also where no screen shows them at the moment.
    void queryClient.invalidateQueries({ queryKey: [QUERY_MEMBER_HOSTS_FOLLOWING], refetchType: 'all' })
    void invalidateQueries(QUERY_MEMBER_SMS_CONTACTS, QUERY_MEMBER_MESSAGES, QUERY_FEED)
  }

  // Going back on the parent drops the whole stack, while going back on this navigation returns to
  // the previous screen.
  return (
    <ModalScreenLayout
      navigation={navigation}
      noBackButton
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
    >
      <VStack paddingV={SPACES[44]}>
        <HostConnection
          hostIds={hostIds}
          onConnected={refreshMemberData}
          onEnd={() => navigation.getParent()?.goBack()}
          onBack={() => navigation.goBack()}
        />
      </VStack>
    </ModalScreenLayout>
  )
}

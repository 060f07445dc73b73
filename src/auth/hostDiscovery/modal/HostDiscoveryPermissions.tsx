/*
 * Shows the shared permissions content as a screen of the modal stack and moves on to the search
 * when that content calls onContinue.
 */
import { useNavigation } from '@react-navigation/native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { HostDiscoveryPermissionsContent } from '@/auth/hostDiscovery/HostDiscoveryPermissionsContent'
import { ModalInfiniteScreenLayout } from '@/components/modals/ModalInfiniteScreenLayout'
import { Screens } from '@/navigation/screens'
import { COLORS } from '@ui/theme/colors'

export function HostDiscoveryPermissions() {
  const navigation = useNavigation()
  // Handed to the layout as bottom padding, so that the content can stay clear of the system area
  // at the lower edge.
  const { bottom } = useSafeAreaInsets()

  return (
    <ModalInfiniteScreenLayout
      navigation={navigation}
      noBackButton
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
      paddingBottom={bottom}
    >
      <HostDiscoveryPermissionsContent
        onContinue={() => navigation.navigate(Screens.HOST_DISCOVERY_SEARCH)}
      />
    </ModalInfiniteScreenLayout>
  )
}

/*
 * Connects the member to the hosts whose ids arrive as screen params, and ends the discovery
 * afterwards or when they put it off.
 */
import { useNavigation } from '@react-navigation/native'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { HostConnection } from '@/auth/hostDiscovery/HostConnection'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { StatusBar } from '@ui/layout/StatusBar'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export function HostDiscoverySuccess() {
  const navigation = useNavigation()
  const { hostIds } = useScreenParams(Screens.AFTER_SIGN_UP_HOST_DISCOVERY_SUCCESS)
  const { setIsShowHostDiscovery } = useAuthWithNullableUser()

  // HostConnection sends its request on mounting, so opening this screen is enough to start it.
  // Clearing the flag ends the discovery, while going back returns to the selection.
  return (
    <ScreenContent safeAreaTop justifyContent="center" paddingH={SPACES[24]} backgroundColor={COLORS.white}>
      <StatusBar style="dark" />
      <HostConnection
        hostIds={hostIds}
        onEnd={() => setIsShowHostDiscovery(false)}
        onBack={() => navigation.goBack()}
      />
    </ScreenContent>
  )
}

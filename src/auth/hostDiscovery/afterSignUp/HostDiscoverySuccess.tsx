import { useNavigation } from '@react-navigation/native'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { HostConnection } from '@/auth/hostDiscovery/HostConnection'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { COLORS, ScreenContent, SPACES, StatusBar } from '@ui'

export function HostDiscoverySuccess() {
  const navigation = useNavigation()
  const { hostIds } = useScreenParams(Screens.AFTER_SIGN_UP_HOST_DISCOVERY_SUCCESS)
  const { setIsShowHostDiscovery } = useAuthWithNullableUser()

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

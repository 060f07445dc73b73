import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { HostConnection } from '@/auth/hostDiscovery/HostConnection'
import type { RootParamList } from '@/navigation/params'
import type { Screens } from '@/navigation/screens'
import { COLORS, ScreenContent, SPACES, StatusBar } from '@ui'

export function HostDiscoverySuccess() {
  const navigation = useNavigation()
  const { hostIds } =
    useRoute<RouteProp<RootParamList, typeof Screens.AFTER_SIGN_UP_HOST_DISCOVERY_SUCCESS>>().params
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

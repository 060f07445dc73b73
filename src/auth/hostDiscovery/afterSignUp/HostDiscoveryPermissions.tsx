/*
 * Places the question for the position in the sign-up flow and leads on to the selection of hosts,
 * whether access was allowed or put off.
 */
import { useNavigation } from '@react-navigation/native'

import { HostDiscoveryPermissionsContent } from '@/auth/hostDiscovery/HostDiscoveryPermissionsContent'
import { useTrackSignUpStep } from '@/auth/signUp/useTrackSignUpStep'
import { Screens } from '@/navigation/screens'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { StatusBar } from '@ui/layout/StatusBar'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export function HostDiscoveryPermissions() {
  const navigation = useNavigation()
  useTrackSignUpStep(Screens.AFTER_SIGN_UP_HOST_DISCOVERY_PERMISSIONS)

  // navigate leaves this screen below the next one, where the content's focus check keeps a late
  // grant from navigating again.
  return (
    <ScreenContent safeAreaTop paddingH={SPACES[24]} backgroundColor={COLORS.white}>
      <StatusBar style="dark" />
      <HostDiscoveryPermissionsContent
        onContinue={() => navigation.navigate(Screens.AFTER_SIGN_UP_HOST_DISCOVERY)}
      />
    </ScreenContent>
  )
}

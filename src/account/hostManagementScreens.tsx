/*
 * Puts the region chooser and the host chooser on two screens of the account stack. The choosers
 * do the work; these wrappers add the background and decide where to go next.
 */
import { StackActions, useNavigation } from '@react-navigation/native'

import { RegionHostsSelection } from '@/host/regions/RegionHostsSelection'
import { RegionSelection } from '@/host/regions/RegionSelection'
import { Screens } from '@/navigation/screens'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

// What the sheet after the first sign-in asks, as two screens.

export function HostManagementRegionSelection() {
  // Moving on is a plain navigate, so the region screen stays underneath and back returns to it.
  const navigation = useNavigation()

  return (
    <ScreenContent safeAreaBottom={false} paddingTop={SPACES[16]} backgroundColor={COLORS.gray[100]}>
      <RegionSelection
        backgroundColor={COLORS.white}
        onNext={() => navigation.navigate(Screens.ACCOUNT_HOST_MANAGEMENT_HOSTS)}
      />
    </ScreenContent>
  )
}

/**
 * Saving ends both steps: from root, regions, hosts the stack drops to the root, where going back
 * once would stop at the regions.
 */
export function HostManagementHostsSelection() {
  const navigation = useNavigation()

  return (
    <ScreenContent safeAreaBottom={false} paddingTop={SPACES[16]} backgroundColor={COLORS.gray[100]}>
      <RegionHostsSelection
        backgroundColor={COLORS.white}
        onSave={() => navigation.dispatch(StackActions.popToTop())}
      />
    </ScreenContent>
  )
}

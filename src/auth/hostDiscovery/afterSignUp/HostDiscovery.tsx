import { useNavigation } from '@react-navigation/native'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { useTrackSignUpStep } from '@/auth/signUp/useTrackSignUpStep'
import { Screens } from '@/navigation/screens'
import { CollapsibleHeaderContextProvider } from '@ui/collapsing-header/CollapsibleHeaderContext'
import { ScrollSharedValueContextProvider } from '@ui/collapsing-header/ScrollSharedValueContext'
import { StatusBar } from '@ui/layout/StatusBar'

import { HostDiscoveryContent } from './HostDiscoveryContent'

export function HostDiscovery() {
  const navigation = useNavigation()
  const { setIsShowHostDiscovery } = useAuthWithNullableUser()
  useTrackSignUpStep(Screens.AFTER_SIGN_UP_HOST_DISCOVERY)

  const handleContinue = (hostIds: number[]) => {
    if (hostIds.length === 0) setIsShowHostDiscovery(false)
    else navigation.navigate(Screens.AFTER_SIGN_UP_HOST_DISCOVERY_SUCCESS, { hostIds })
  }

  return (
    <ScrollSharedValueContextProvider>
      <CollapsibleHeaderContextProvider>
        <StatusBar style="dark" />
        <HostDiscoveryContent onContinue={handleContinue} />
      </CollapsibleHeaderContextProvider>
    </ScrollSharedValueContextProvider>
  )
}

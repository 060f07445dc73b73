import AfterSignUpHostDiscoveryNavigator from '@/auth/AfterSignUpHostDiscoveryNavigator'
import { LOCATION_PERMISSION, useRequestPermission } from '@/permissions/useRequestPermission'

import { SheetLayer } from './SheetLayer'

/** What a new member sees between the sign-up and the signed-in app. */
export function HostDiscoveryApp() {
  const { permissionStatus } = useRequestPermission(LOCATION_PERMISSION)
  // The discovery decides only once where it begins.
  if (!permissionStatus) return null

  return (
    <SheetLayer>
      <AfterSignUpHostDiscoveryNavigator isPermissionInitialRoute={permissionStatus !== 'granted'} />
    </SheetLayer>
  )
}

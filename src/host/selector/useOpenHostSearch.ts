import { useNavigation } from '@react-navigation/native'

import { Screens } from '@/navigation/screens'
import { LOCATION_PERMISSION, useRequestPermission } from '@/permissions/useRequestPermission'

/** Opens the search for hosts; it begins by asking for the position, unless that is allowed already. */
export const useOpenHostSearch = () => {
  const navigation = useNavigation()
  const { permissionStatus } = useRequestPermission(LOCATION_PERMISSION)

  return () =>
    navigation.navigate(Screens.HOST_DISCOVERY, {
      screen:
        permissionStatus === 'granted' ? Screens.HOST_DISCOVERY_SEARCH : Screens.HOST_DISCOVERY_PERMISSIONS,
    })
}

/*
 * Looks up where the device's public address lies and shares the answer through AppContext. The
 * request waits until the first screen has settled, and is left out if no look-up service is
 * configured. The children render meanwhile, with both values undefined.
 */
import { useQuery } from '@tanstack/react-query'
import type { PropsWithChildren } from 'react'

import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getIpInfo } from '@/api/operations/outsideServices'
import { QUERY_DEVICE_LOCATION } from '@/api/queries/queryKeys'
import { buildConfig } from '@/config/buildConfig'
import { useHasFirstScreenSettled } from '@/platform/splash/firstScreen'

import { AppContext } from './AppContext'

export function AppContextProvider({ children }: PropsWithChildren) {
  const api = useApi()
  const { data: locationInfo } = useQuery({
    queryKey: [QUERY_DEVICE_LOCATION],
    queryFn: () => getIpInfo(api.bareApi)(buildConfig.IP_FIND_API_KEY),
    enabled: useHasFirstScreenSettled() && buildConfig.API_IP_FIND !== '',
  })

  return <AppContext value={{ ipAddress: locationInfo?.ip_address, locationInfo }}>{children}</AppContext>
}

import { useQuery } from '@tanstack/react-query'
import type { PropsWithChildren } from 'react'

import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getIpInfo } from '@/api/operations/outsideServices'
import { QUERY_DEVICE_LOCATION } from '@/api/queries/queryKeys'
import { buildConfig } from '@/config/buildConfig'

import { AppContext } from './AppContext'

export function AppContextProvider({ children }: PropsWithChildren) {
  const { bareApi } = useApi()
  const { data: locationInfo } = useQuery({
    queryKey: [QUERY_DEVICE_LOCATION],
    queryFn: () => getIpInfo(bareApi)(buildConfig.IP_FIND_API_KEY),
  })

  return <AppContext value={{ ipAddress: locationInfo?.ip_address, locationInfo }}>{children}</AppContext>
}

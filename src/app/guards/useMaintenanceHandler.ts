import { useQuery } from '@tanstack/react-query'
import { useLayoutEffect, useState } from 'react'

import { followFailedCalls } from '@/api/clients/failedCalls'
import { readErrorBody, readStatus } from '@/api/core/errors'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getHealthCheck } from '@/api/operations/healthCheck'
import { QUERY_HEALTH_CHECK } from '@/api/queries/queryKeys'
import { useHasFirstScreenSettled } from '@/platform/splash/firstScreen'

const isMaintenanceAnswer = (failure: unknown) =>
  readStatus(failure) === 503 && readErrorBody(failure)?.errorCode === 'err-maintenance'

const POLL_MS = 10_000

/** Whether the server is in maintenance: any refused call may tell, only the health check tells its end. */
export const useMaintenanceHandler = () => {
  const api = useApi()
  const [isInMaintenance, setIsInMaintenance] = useState(false)

  useQuery({
    queryKey: [QUERY_HEALTH_CHECK],
    queryFn: async () => {
      const health = await getHealthCheck(api.bareApi)()
      // Here and not from the cached answer: the same answer twice must still end what a call has raised.
      setIsInMaintenance(health.maintenance === true)
      return health
    },
    enabled: useHasFirstScreenSettled(),
    refetchInterval: isInMaintenance && POLL_MS,
    refetchIntervalInBackground: true,
    refetchOnWindowFocus: 'always',
  })

  // In the layout phase, so that it hears the first calls of everything below.
  useLayoutEffect(
    () =>
      followFailedCalls(failure => {
        if (isMaintenanceAnswer(failure)) setIsInMaintenance(true)
      }),
    [],
  )

  return isInMaintenance
}

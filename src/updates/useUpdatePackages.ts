import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'

import { STALE_TIME_1HOUR, STALE_TIME_INFINITE } from '@/api/queries/staleTimes'
import type { RemotePackage } from '@/platform/updates/types'
import { updates } from '@/platform/updates/updates'

import { useIsAppActive } from './useIsAppActive'

const CODE_PUSH = 'CODE_PUSH'

// One that broke down here before would do so again after each start.
const withoutBrokenPackage = (remote: RemotePackage | null) => (remote?.failedInstall ? null : remote)

/** What the update service offers, and what the device already has. Asked only while the app is used. */
export const useUpdatePackages = () => {
  const enabled = useIsAppActive()
  // The device answers these without a connection.
  const localOptions = { enabled, staleTime: STALE_TIME_INFINITE, networkMode: 'always' } as const

  const remote = useQuery({
    queryKey: [CODE_PUSH, 'remoteVersionMetadata'],
    queryFn: updates.checkForUpdate,
    select: withoutBrokenPackage,
    staleTime: STALE_TIME_1HOUR,
    enabled,
  })
  const running = useQuery({
    queryKey: [CODE_PUSH, 'runningLocalVersionMetadata'],
    queryFn: updates.readRunningPackage,
    ...localOptions,
  })
  const latest = useQuery({
    queryKey: [CODE_PUSH, 'latestLocalVersionMetadata'],
    queryFn: updates.readLatestPackage,
    ...localOptions,
  })

  const refetchLocal = async () => {
    await running.refetch()
    await latest.refetch()
  }

  const refreshLocal = useEffectEvent(() => void refetchLocal())
  const offeredHash = remote.data?.packageHash
  useEffect(() => {
    if (offeredHash) refreshLocal()
  }, [offeredHash])

  return { remote, running, latest, refetchLocal }
}

import { type QueryClient, QueryObserver, queryOptions, useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'

import { STALE_TIME_1HOUR, STALE_TIME_INFINITE } from '@/api/queries/staleTimes'
import type { RemotePackage } from '@/platform/updates/types'
import { updates } from '@/platform/updates/updates'

import { useIsAppActive } from './useIsAppActive'

const CODE_PUSH = 'CODE_PUSH'

// One that broke down here before would do so again after each start.
const withoutBrokenPackage = (remote: RemotePackage | null) => (remote?.failedInstall ? null : remote)

// The device answers without a connection.
const localOptions = { staleTime: STALE_TIME_INFINITE, networkMode: 'always' } as const

const runningPackage = queryOptions({
  queryKey: [CODE_PUSH, 'runningLocalVersionMetadata'],
  queryFn: updates.readRunningPackage,
  ...localOptions,
})
const latestPackage = queryOptions({
  queryKey: [CODE_PUSH, 'latestLocalVersionMetadata'],
  queryFn: updates.readLatestPackage,
  ...localOptions,
})

/** Reads what is on the device before the root asks for it, which shows nothing without an answer. */
export const readLocalPackages = (queryClient: QueryClient) => {
  if (AppState.currentState !== 'active') return
  new QueryObserver(queryClient, runningPackage).subscribe(() => undefined)
  new QueryObserver(queryClient, latestPackage).subscribe(() => undefined)
}

/** What the update service offers, and what the device already has. Asked only while the app is used. */
export const useUpdatePackages = () => {
  const enabled = useIsAppActive()

  const remote = useQuery({
    queryKey: [CODE_PUSH, 'remoteVersionMetadata'],
    queryFn: updates.checkForUpdate,
    select: withoutBrokenPackage,
    staleTime: STALE_TIME_1HOUR,
    enabled,
  })
  const running = useQuery({ ...runningPackage, enabled })
  const latest = useQuery({ ...latestPackage, enabled })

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

import { type PropsWithChildren, useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { usePrefetchPlavernQuery } from '@/api/queries/usePrefetchPlavernQuery'
import { config, IS_GENERIC_APP } from '@/config/whitelabel'
import { hostFeatureFlagsRead, hostRead } from '@/host/context/hostReads'

import { joinHosts, selectFollowedHosts, withDisplayName } from './editionHosts'
import { MemberHostsContext } from './MemberHostsContext'
import { listRegions, selectRegionHosts } from './regions'
import { useEditionHosts } from './useEditionHosts'
import { useMemberChildren } from './useMemberChildren'
import { useSelectedChildren } from './useSelectedChildren'
import { useSelectedRegion } from './useSelectedRegion'
import { useStoredHostChoices } from './useStoredHostChoices'

/** The hosts, children and device-wide choices of the signed-in member, from sign-in to sign-out. */
export function MemberHostsContextProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation()
  const { user } = useAuth()
  const { brandedHosts = [], corporateHosts = [], followedHosts = [], ...hostsState } = useEditionHosts()
  const { selectedRegion, selectRegion } = useSelectedRegion(user.memberId, corporateHosts)
  const stored = useStoredHostChoices()

  const { data: childRecords = [] } = useMemberChildren()
  const memberChildren = childRecords.map(child => ({ ...child, isChildAccount: true }))
  const memberChildrenIds = memberChildren.map(({ id }) => id)

  const editionHosts = brandedHosts.length > 0 ? brandedHosts : corporateHosts
  const shownHosts =
    selectedRegion === null ? editionHosts : selectRegionHosts(corporateHosts, selectedRegion)
  const namedHosts = shownHosts.map(host => withDisplayName(host, config.HOSTS))
  const allowedFollowingHosts = selectFollowedHosts(followedHosts, namedHosts, IS_GENERIC_APP)
  const hosts = joinHosts(allowedFollowingHosts, namedHosts)
  const hostIds = hosts.map(({ id }) => id)

  const { selectedChildren, selectChildren } = useSelectedChildren(hostIds, memberChildrenIds)
  useWarmFirstHost(hostIds[0])

  return (
    <MemberHostsContext
      value={{
        ...hostsState,
        hosts,
        allowedFollowingHosts,
        hostsMap: Object.fromEntries(hosts.map(host => [host.id, host])),
        hostIds,
        blockHost: stored.blockHost,
        blockedHosts: stored.blockedHosts,
        memberChildren,
        memberChildrenIds,
        memberChildrenLength: memberChildren.length,
        hostsSelectedLocationsMap: stored.selectedLocations,
        setHostSelectedLocations: stored.setHostLocations,
        getHostSelectedLocations: hostId => stored.selectedLocations[hostId],
        clearHostSelectedLocations: stored.clearHostLocations,
        hostsSelectedMemberChildrenMap: selectedChildren,
        setHostSelectedMemberChildren: selectChildren,
        getHostSelectedMemberChildren: hostId => selectedChildren[hostId] ?? [],
        allMemberAccounts: [
          {
            id: user.memberId,
            firstName: user.firstName,
            lastName: user.lastName,
            pictureUrl: user.pictureUrl ?? null,
            isChildAccount: false,
          },
          ...memberChildren,
        ],
        selectedHostsRegion: selectedRegion,
        selectHostsRegion: selectRegion,
        regions: listRegions(corporateHosts, t('NO_REGION')),
      }}
    >
      {children}
    </MemberHostsContext>
  )
}

/** The page of the member's first host opens from the cache. */
const useWarmFirstHost = (firstHostId: number | undefined) => {
  const prefetch = usePrefetchPlavernQuery()

  const warm = useEffectEvent((hostId: number) => {
    const options = { staleTime: STALE_TIME_15MIN }
    const host = hostRead(hostId)
    const featureFlags = hostFeatureFlagsRead(hostId)
    prefetch(host.key, host.fetcher, options)
    prefetch(featureFlags.key, featureFlags.fetcher, options)
  })
  useEffect(() => {
    if (firstHostId) warm(firstHostId)
  }, [firstHostId])
}

/*
 * Builds the member's host list and hands it down in one context, and the choices about hosts in
 * another. The edition's hosts are narrowed to the chosen region, given their display names, then
 * joined with the followed ones. The resulting ids decide which children count as selected and
 * which host is fetched ahead.
 */
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { config, IS_GENERIC_APP } from '@/config/whitelabel'
import { usePrefetchHost } from '@/host/tabs/usePrefetchHost'

import { joinHosts, selectFollowedHosts, withDisplayName } from './editionHosts'
import { HostChoicesContext } from './HostChoicesContext'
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
  // The lists default to empty while they load; the loading flags and retryHosts pass through
  // hostsState into the context unchanged.
  const { brandedHosts = [], corporateHosts = [], followedHosts = [], ...hostsState } = useEditionHosts()
  const { selectedRegion, selectRegion } = useSelectedRegion(user.memberId, corporateHosts)
  const stored = useStoredHostChoices()

  const { data: childRecords = [] } = useMemberChildren({ hasNoFace: true })
  const memberChildren = childRecords.map(child => ({ ...child, isChildAccount: true }))
  const memberChildrenIds = memberChildren.map(({ id }) => id)

  const editionHosts = brandedHosts.length > 0 ? brandedHosts : corporateHosts
  // Null means that no region applies, so the whole edition is shown.
  const shownHosts =
    selectedRegion === null ? editionHosts : selectRegionHosts(corporateHosts, selectedRegion)
  const namedHosts = shownHosts.map(host => ({
    ...withDisplayName(host, config.HOSTS),
    memberId: user.memberId,
  }))
  // Must come after the naming: outside a generic app each followed host is replaced by its entry
  // in namedHosts, which carries the display name and memberId. In a generic app the followed
  // records pass through as they are.
  const allowedFollowingHosts = selectFollowedHosts(followedHosts, namedHosts, IS_GENERIC_APP)
  const hosts = joinHosts(allowedFollowingHosts, namedHosts)
  const hostIds = hosts.map(({ id }) => id)

  const { selectedChildren, selectChildren } = useSelectedChildren(hostIds, memberChildrenIds)
  useWarmFirstHost(hostIds[0])

  // The regions are listed from all corporate hosts, not from the shown ones; otherwise choosing
  // one region would take the others off the list.
  return (
    <MemberHostsContext
      value={{
        ...hostsState,
        hosts,
        allowedFollowingHosts,
        hostsMap: Object.fromEntries(hosts.map(host => [host.id, host])),
        hostIds,
        memberChildren,
        memberChildrenIds,
        memberChildrenLength: memberChildren.length,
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
        regions: listRegions(corporateHosts, t('NO_REGION')),
      }}
    >
      <HostChoicesContext
        value={{
          blockedHosts: stored.blockedHosts,
          blockHost: stored.blockHost,
          // Stays undefined for a host without an entry, which reviseLocationChoice tells apart
          // from an empty list.
          getHostSelectedLocations: hostId => stored.selectedLocations[hostId],
          setHostSelectedLocations: stored.setHostLocations,
          clearHostSelectedLocations: stored.clearHostLocations,
          // A host has no entry when the member has no children, hence the fallback.
          getHostSelectedMemberChildren: hostId => selectedChildren[hostId] ?? [],
          setHostSelectedMemberChildren: selectChildren,
          selectedHostsRegion: selectedRegion,
          selectHostsRegion: selectRegion,
        }}
      >
        {children}
      </HostChoicesContext>
    </MemberHostsContext>
  )
}

/** The page of the member's first host opens from the cache. */
const useWarmFirstHost = (firstHostId: number | undefined) => {
  // As an effect event, the prefetch function may change between renders without starting the
  // effect again; only another first host does.
  const warm = useEffectEvent(usePrefetchHost())

  useEffect(() => {
    if (firstHostId) warm(firstHostId)
  }, [firstHostId])
}

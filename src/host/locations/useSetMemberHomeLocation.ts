/*
 * On each render the stored choice goes through reviseLocationChoice, and an effect writes the
 * result back when it differs. The write changes the stored choice, which renders again, until
 * both agree.
 */
import { useEffect, useEffectEvent } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { useHost } from '@/host/context/useHost'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'

import { hasHomeLocations } from './hasHomeLocations'
import { reviseLocationChoice } from './reviseLocationChoice'
import { useHostLocations } from './useHostLocations'
import { useHostMembersHomeLocations } from './useHostMembersHomeLocations'

/** Keeps the member's chosen locations in line with the home location and with what the host offers. */
export const useSetMemberHomeLocation = () => {
  const { user } = useAuth()
  const { host, hostId } = useHost()
  const { getHostSelectedLocations, setHostSelectedLocations, clearHostSelectedLocations } = useHostChoices()
  const { locations, isSuccess } = useHostLocations()
  const { homeLocations } = useHostMembersHomeLocations()

  const chosen = getHostSelectedLocations(hostId)
  const revised = reviseLocationChoice({
    chosen,
    homeLocationId: homeLocations?.find(({ memberId }) => memberId === user.memberId)?.locationId,
    hasHomeLocations: host && hasHomeLocations(host),
    offered: isSuccess ? locations.map(({ id }) => id) : undefined,
  })
  // Compared by identity: reviseLocationChoice hands back the same array when nothing has to
  // change, and a copy would be stored over and over.
  const isRevised = revised !== chosen

  const store = useEffectEvent(() => {
    void (revised ? setHostSelectedLocations(hostId, revised) : clearHostSelectedLocations(hostId))
  })
  // Two revisions can follow each other: [9], no longer offered, is cleared, then the home
  // location [4] is stored. isRevised stays true throughout, so only chosen starts the second
  // write.
  useEffect(() => {
    if (isRevised) store()
  }, [isRevised, chosen])
}

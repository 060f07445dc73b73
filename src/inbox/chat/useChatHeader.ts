import { ContentType } from '@/api/enumerations/wire'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContentMenu } from '@/host/useHostContentMenu'
import { hostRead } from '@/host/context/hostReads'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { useScreenTitle } from '@/navigation/useScreenTitle'

/** The host's name, which it gives, and the menu. */
export const useChatHeader = (hostId: number) => {
  const { hostsMap } = useMemberHosts()
  // The app may know the host by another name.
  const knownName = hostsMap[hostId]?.name
  const { key, fetcher } = hostRead(hostId)
  const { data: host } = usePlavernQuery(key, fetcher, { enabled: !knownName })

  const name = knownName || host?.name || ''
  useScreenTitle(name)
  useHostContentMenu({ hostId, contentType: ContentType.CHAT })
  return name
}

import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'

import { ContentType } from '@/api/enumerations/wire'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContentMenu } from '@/host/contentMenu/useHostContentMenu'
import { hostRead } from '@/host/context/hostReads'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

/** The host's name, and the menu. */
export const useChatHeader = (hostId: number) => {
  const navigation = useNavigation()
  const { hostsMap } = useMemberHosts()
  // The app may know the host by another name.
  const knownName = hostsMap[hostId]?.name
  const { key, fetcher } = hostRead(hostId)
  const { data: host } = usePlavernQuery(key, fetcher, { enabled: !knownName })
  const title = knownName || host?.name

  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title })
  }, [navigation, title])
  useHostContentMenu({ hostId, contentType: ContentType.CHAT })
}

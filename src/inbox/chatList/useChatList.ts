import { toListPaging } from '@/components/lists/toListPaging'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

import { useConversations } from './useConversations'

/** The conversations as the inbox lists them, and what its list needs to page and refresh. */
export const useChatList = (searchQuery: string) => {
  const { hostIds, hostsMap, isHostLoading, isHostFailed, retryHosts } = useMemberHosts()
  const { conversations, query, isAsked } = useConversations({ searchQuery })
  const areHostsMissing = hostIds.length === 0 && isHostFailed && !isHostLoading

  return {
    // The app may know the host by another name.
    chats: conversations.map(row => ({ ...row, host: hostsMap[row.host.id] ?? row.host })),
    isFailed: query.isLoadingError || areHostsMissing,
    retry: areHostsMissing ? retryHosts : () => void query.refetch(),
    ...toListPaging(query),
    isLoading: isHostLoading || (isAsked && query.isPending),
  }
}

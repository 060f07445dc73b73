import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'

import { isUnread } from './chatList/isUnread'
import { useConversations } from './chatList/useConversations'

/** A host that isn't blocked wrote last, and the member hasn't read it. Sees the latest conversations only. */
export const useHasUnreadMessages = () =>
  useConversations({ staleTime: STALE_TIME_5MIN }).conversations.some(isUnread)

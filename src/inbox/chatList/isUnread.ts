import { MessageDirections } from '@/api/enumerations/wire'
import type { ChatListRow } from '@/api/records/feed'

/** The host wrote last, and the member hasn't read it. */
export const isUnread = ({ lastMessage }: Pick<ChatListRow, 'lastMessage'>) =>
  lastMessage?.messageDirection === MessageDirections.INCOMING && !lastMessage.readAt

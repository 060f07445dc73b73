import { MessageDirections } from '@/api/enumerations/wire'
import type { MemberMessage } from '@/api/records/messages'

type Written = {
  body: string
  /** The newest message of the conversation when this one was written. */
  followsId: number | undefined
}

/** Whether a message that the member wrote has come back among the conversation's messages, the latest first. */
export const isAmongNewer = ({ body, followsId }: Written, messages: MemberMessage[]) => {
  for (const message of messages) {
    if (message.id === followsId) return false
    if (message.messageDirection === MessageDirections.OUTGOING && message.body?.trim() === body) return true
  }
  return false
}

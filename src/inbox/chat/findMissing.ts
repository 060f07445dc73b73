import { MessageDirections } from '@/api/enumerations/wire'
import type { MemberMessage } from '@/api/records/messages'

export type WrittenMessage = {
  body: string
  createdAt: string
  /** The newest message of the chat when this one was written. */
  followsId: number | undefined
}

type HeldMessage = Pick<MemberMessage, 'id' | 'body' | 'messageDirection'>

/**
 * Which of the written messages, given in their order, the conversation doesn't hold yet; the latest first, as the
 * conversation is. Of two with the same words each has a copy of its own there.
 */
export const findMissing = <Message extends WrittenMessage>(written: Message[], held: HeldMessage[]) => {
  const found = new Set<number>()

  return written
    .filter(({ body, followsId }) => {
      const known = held.findIndex(({ id }) => id === followsId)
      const copy = held
        .slice(0, known < 0 ? undefined : known)
        .reverse()
        .find(
          message =>
            message.messageDirection === MessageDirections.OUTGOING &&
            message.body?.trim() === body &&
            !found.has(message.id),
        )
      if (copy) found.add(copy.id)
      return !copy
    })
    .reverse()
}

import { MessageDirections } from '@/api/enumerations/wire'
import type { MemberMessage } from '@/api/records/messages'

export type WrittenMessage = {
  body: string
  createdAt: string
  /** The newest message of the chat when this one was written: null when there was none, nothing before it loaded. */
  followsId: number | null | undefined
  /** The server hasn't agreed yet. */
  isOnItsWay?: boolean
}

type HeldMessage = Pick<MemberMessage, 'id' | 'body' | 'messageDirection'>

/**
 * Which of the written messages, given in their order, the conversation doesn't hold yet; the latest first, as the
 * conversation is. Of two with the same words each has a copy of its own there.
 */
export const findMissing = <Message extends WrittenMessage>(written: Message[], held: HeldMessage[]) => {
  const found = new Set<number>()
  const lacksCopy = ({ followsId }: Message, isCopy: (message: HeldMessage) => boolean) => {
    const known = held.findIndex(({ id }) => id === followsId)
    const copy = held
      .slice(0, known < 0 ? undefined : known)
      .reverse()
      .find(
        message =>
          message.messageDirection === MessageDirections.OUTGOING &&
          !found.has(message.id) &&
          isCopy(message),
      )
    if (copy) found.add(copy.id)
    return !copy
  }

  return (
    written
      .filter(message => lacksCopy(message, ({ body }) => body?.trim() === message.body))
      // The server may keep other words than it was sent. Only among new messages does that tell which one it is.
      .filter(
        message => message.isOnItsWay || message.followsId === undefined || lacksCopy(message, () => true),
      )
      .reverse()
  )
}

import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { MessageDirections } from '@/api/enumerations/wire'
import { postSendMessage } from '@/api/operations/messages'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import type { MemberMessage } from '@/api/records/messages'
import { haptics } from '@/platform/haptics/haptics'

/** The live connection usually brings a sent message at once. */
const LIVE_DELIVERY_MS = 2000

export type SentMessage = MemberMessage & {
  /** The server hasn't got it yet, or it hasn't come back from there. */
  isOnItsWay?: true
}

type Sending = SentMessage & {
  body: string
  /** The newest message of the chat when this one was written. */
  followsId: number | undefined
  isAccepted: boolean
}

/** Sends messages, and shows them until the conversation itself holds them. */
export const useSendMessage = (
  hostId: number,
  {
    items: messages = [],
    refetch,
  }: { items?: MemberMessage[]; refetch: () => Promise<{ isError: boolean }> },
) => {
  const [sending, setSending] = useState<Sending[]>([])
  const count = useRef(0)
  const { mutateAsync } = usePlavernMutation(postSendMessage, {
    // One after the other, so that they arrive in the order in which they were written.
    scope: { id: `chat-${hostId}` },
  })

  const missing = sending.filter(message => !isAmongNewer(message, messages))
  const isAcceptedMissing = missing.some(({ isAccepted }) => isAccepted)

  const fetchMissing = useEffectEvent(async () => {
    // Unread, they still show only here.
    if ((await refetch()).isError) return
    setSending(list => list.filter(({ isAccepted }) => !isAccepted))
  })
  useEffect(() => {
    if (!isAcceptedMissing) return
    // Not at once: what the conversation is read from may lag behind.
    const timer = setTimeout(() => void fetchMissing(), LIVE_DELIVERY_MS)
    return () => clearTimeout(timer)
  }, [isAcceptedMissing])

  const send = async (text: string) => {
    const body = text.trim()
    const message: Sending = {
      id: --count.current,
      body,
      createdAt: new Date().toISOString(),
      readAt: null,
      messageDirection: MessageDirections.OUTGOING,
      isOnItsWay: true,
      followsId: messages[0]?.id,
      isAccepted: false,
    }
    haptics.notificationSuccess()
    setSending(list => [message, ...list.filter(other => !isAmongNewer(other, messages))])
    try {
      await mutateAsync({ hostId, message: body })
    } catch (failure) {
      setSending(list => list.filter(({ id }) => id !== message.id))
      throw failure
    }
    setSending(list => list.map(other => (other.id === message.id ? { ...other, isAccepted: true } : other)))
  }

  return { send, messagesOnTheirWay: missing }
}

type Written = Pick<Sending, 'body' | 'followsId'>

/** Whether a message that the member wrote has come back among the conversation's messages, the latest first. */
const isAmongNewer = ({ body, followsId }: Written, messages: MemberMessage[]) => {
  for (const message of messages) {
    if (message.id === followsId) return false
    if (message.messageDirection === MessageDirections.OUTGOING && message.body?.trim() === body) return true
  }
  return false
}

import { useMutationState } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { LostAnswer } from '@/api/clients/keyedCall'
import { MessageDirections } from '@/api/enumerations/wire'
import { postSendMessage } from '@/api/operations/messages'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import type { MemberMessage } from '@/api/records/messages'
import { haptics } from '@/platform/haptics/haptics'

import { findMissing, type WrittenMessage } from './findMissing'

/** The live connection usually brings a sent message at once. */
const LIVE_DELIVERY_MS = 2000

export type SentMessage = MemberMessage & {
  /** The server hasn't got it yet. */
  isOnItsWay?: boolean
}

/** Sends messages, and shows them until the conversation itself holds them, also after its page was closed. */
export const useSendMessage = (
  hostId: number,
  { items: messages, refetch }: { items?: MemberMessage[]; refetch: () => unknown },
) => {
  const { memberId } = useAuth().user
  const mutationKey = ['chat-message', memberId, hostId]
  const { mutateAsync } = usePlavernMutation(
    ({ body, followsId }: WrittenMessage) => postSendMessage({ hostId, message: body, followsId }),
    {
      mutationKey,
      // One after the other, so that they arrive in the order in which they were written.
      scope: { id: mutationKey.join('-') },
    },
  )
  const attempts = useMutationState({
    filters: { mutationKey },
    // The library can't tell what the mutations under a key are called with.
    select: ({ state: { variables, status, error } }) => ({
      ...(variables as WrittenMessage),
      isOnItsWay: status === 'pending',
      hasFailed: status === 'error',
      isInDoubt: error instanceof LostAnswer,
    }),
  })

  const missing = findMissing(
    attempts.filter(({ hasFailed }) => !hasFailed),
    messages ?? [],
  )
  const isDeliveryLate = missing.some(({ isOnItsWay }) => !isOnItsWay)

  const fetchMissing = useEffectEvent(() => void refetch())
  useEffect(() => {
    if (!isDeliveryLate) return
    // What the conversation is read from may lag behind.
    let delay = LIVE_DELIVERY_MS
    let timer: ReturnType<typeof setTimeout>
    const wait = () => {
      timer = setTimeout(() => {
        fetchMissing()
        delay *= 2
        wait()
      }, delay)
    }
    wait()
    return () => clearTimeout(timer)
  }, [isDeliveryLate])

  const send = (text: string) => {
    const body = text.trim()
    // Sent again, it may be there already: since the first attempt.
    const inDoubt = attempts.find(attempt => attempt.isInDoubt && attempt.body === body)
    haptics.notificationSuccess()
    return mutateAsync({
      body,
      createdAt: new Date().toISOString(),
      followsId: inDoubt ? inDoubt.followsId : messages && (messages[0]?.id ?? null),
    })
  }

  const messagesOnTheirWay = missing.map(({ body, createdAt, isOnItsWay }): SentMessage => ({
    id: -Date.parse(createdAt),
    body,
    createdAt,
    readAt: null,
    messageDirection: MessageDirections.OUTGOING,
    isOnItsWay,
  }))
  return { send, messagesOnTheirWay }
}

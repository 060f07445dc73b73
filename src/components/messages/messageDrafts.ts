import { useEffect, useSyncExternalStore } from 'react'

import type { PostComment } from '@/api/records/feed'
import { keepDrafts } from '@/components/drafts/keepDrafts'
import { createListeners } from '@shared/createListeners'

export type MessageDraft = {
  text: string
  /** The comment that it answers. */
  replyTo?: PostComment
}

const EMPTY: MessageDraft = { text: '' }

/**
 * What members have written and not sent, by conversation: the first text stands in the field, behind it wait
 * those that the server has refused meanwhile.
 */
const drafts = keepDrafts<MessageDraft[]>()
const { tell, subscribe } = createListeners()

const write = (conversation: string, texts: MessageDraft[]) => {
  if (texts.length > 0) drafts.set(conversation, texts)
  else drafts.delete(conversation)
  tell()
}

// Phones are handed on: a text belongs to the member who wrote it.
export const chatOf = (memberId: number, hostId: number) => `${memberId}/chat/${hostId}`
export const commentsOf = (memberId: number, postId: number) => `${memberId}/comments/${postId}`

/** Brings a refused text back into its field, or lets it wait for what has been begun there since. */
export const giveBack = (conversation: string, refused: MessageDraft) => {
  const [begun = EMPTY, ...waiting] = drafts.get(conversation) ?? []
  write(conversation, begun.text ? [begun, ...waiting, refused] : [refused, ...waiting])
}

/** After an answer was sent: what comes next is none, unless the member has turned to another comment. */
export const endReply = (conversation: string, comment: PostComment) => {
  const [begun, ...waiting] = drafts.get(conversation) ?? []
  if (begun?.replyTo === comment) write(conversation, [{ text: begun.text }, ...waiting])
}

/** What stands in the field of a conversation. It is kept while the page is closed. */
export const useMessageDraft = (conversation: string) => {
  const [draft = EMPTY] = useSyncExternalStore(subscribe, () => drafts.get(conversation)) ?? []

  useEffect(
    () => () => {
      // An answer that wasn't begun has nothing to keep.
      if (drafts.get(conversation)?.every(({ text }) => !text)) write(conversation, [])
    },
    [conversation],
  )

  const change = (changes: Partial<MessageDraft>) => {
    const [begun, ...waiting] = drafts.get(conversation) ?? []
    write(conversation, [{ ...EMPTY, ...begun, ...changes }, ...waiting])
  }
  /** Empties the field for the next text. */
  const take = () => {
    const [, ...waiting] = drafts.get(conversation) ?? []
    write(conversation, waiting.length > 0 ? waiting : [{ ...draft, text: '' }])
    return draft
  }

  return { ...draft, change, take }
}

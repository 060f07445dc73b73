/*
 * Builds the chat history between the demo member and the hosts, measured back from the moment it
 * is given. The chats are written as hours ago, so the history keeps its age whenever the world is
 * created. Each entry becomes one stored message, whose id is the host's id times 1000 plus its
 * place in the chat. Within a host the entries run from oldest to newest, so higher ids are newer.
 */
import { MessageDirections } from '@/api/enumerations/wire'
import type { MemberMessage } from '@/api/records/messages'

import { HOST } from '../hosts'
import { ACCOUNT } from '../people'
import { HOUR, MINUTE, after, iso } from '../time'

export type StoredMessage = MemberMessage & { hostId: number; memberId: number }

/**
 * Directions are seen from the member: what a host writes comes in.
 */
export const FROM_HOST = MessageDirections.INCOMING
export const FROM_MEMBER = MessageDirections.OUTGOING

/**
 * Its length has to stay a multiple of three. The filler chat gives the host each index with index
 * % 3 === 1, which lands on the two answers, at 1 and 4.
 */
const TALK = [
  'Is the squat rack free at six?',
  'Yes, from ten past.',
  'Great. See you then.',
  'My bike says error 4.',
  'Dani has a look at it today.',
  'Thank you!',
]

/** Hours ago, who wrote, what. */
const CHATS: Record<number, [number, MessageDirections, string][]> = {
  [HOST.HARBOUR_YOGA]: [
    [74, FROM_MEMBER, 'Hi! Is there a place to lock a bike at the Loft?'],
    [
      73.5,
      FROM_HOST,
      'Hello Robin, yes: in the yard, behind the blue door. The code is on the board inside.',
    ],
    [73, FROM_MEMBER, 'Perfect, thank you.'],
    [
      5,
      FROM_HOST,
      'Candlelit Yin moves to the big room this week. See https://harbour-yoga.example/rooms for the way.',
    ],
  ],
  [HOST.IRONLINE]: [
    // Three pages of older ones.
    ...Array.from({ length: 120 }, (_, index): [number, MessageDirections, string] => [
      2600 - index * 20,
      index % 3 === 1 ? FROM_HOST : FROM_MEMBER,
      `${TALK[index % TALK.length]} (${index + 1})`,
    ]),
    [120, FROM_HOST, 'Welcome to All Access! Tell us if you need anything.'],
    [100, FROM_MEMBER, 'Can I bring a friend on Friday?'],
    [99, FROM_HOST, 'Sure, you have three guest passes left this month.'],
  ],
  [HOST.STILLWATER]: [[300, FROM_HOST, 'How is your shoulder after the treatment?']],
}

export const createMessages = (now: Date): StoredMessage[] =>
  Object.entries(CHATS).flatMap(([hostId, chat]) =>
    chat.map(([hoursAgo, messageDirection, body], index) => {
      // Fractions work too: 73.5 hours is thirty minutes after the entry at 74.
      const createdAt = after(now, -hoursAgo * HOUR)
      // With the chats above only the yoga message from five hours ago is unread. The rest counts
      // as read ten minutes after it was sent.
      const isUnread = messageDirection === FROM_HOST && hoursAgo < 24
      return {
        id: Number(hostId) * 1000 + index,
        hostId: Number(hostId),
        memberId: ACCOUNT.ROBIN,
        body,
        messageDirection,
        createdAt: iso(createdAt),
        readAt: isUnread ? null : iso(after(createdAt, 10 * MINUTE)),
      }
    }),
  )

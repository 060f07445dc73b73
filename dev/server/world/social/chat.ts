import { MessageDirections } from '@/api/enumerations/wire'
import type { MemberMessage } from '@/api/records/messages'

import { HOST } from '../hosts'
import { ACCOUNT, type Member } from '../people'
import { HOUR, MINUTE, after, iso } from '../time'
import type { World } from '../world'

export type StoredMessage = MemberMessage & { hostId: number; memberId: number }

const FROM_HOST = MessageDirections.INCOMING
const FROM_MEMBER = MessageDirections.OUTGOING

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
      const createdAt = after(now, -hoursAgo * HOUR)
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

/** The messages between a member and a host, the newest first. */
export const messagesWith = (world: World, member: Member, hostId: number) =>
  world.messages
    .filter(message => message.memberId === member.memberId && message.hostId === hostId)
    .reverse()

export const toMessage = ({ hostId, memberId, ...message }: StoredMessage): MemberMessage => message

const write = (
  world: World,
  member: Member,
  hostId: number,
  body: string,
  messageDirection: MessageDirections,
) => {
  const { memberId } = member
  const message = {
    id: world.newId(),
    hostId,
    memberId,
    body,
    messageDirection,
    createdAt: iso(world.now()),
    readAt: null,
  }
  world.messages.push(message)
  world.announce(member, 'inbox-message-new', [{ ...toMessage(message), hostId }])
}

const ANSWERS = [
  'Thanks for your message! We are in class right now and answer in a moment.',
  'Good question. Ask at the desk when you are here, or call us.',
  'Done. See you soon!',
]
const ANSWER_DELAY = 2500

/** The host reads what the member wrote, and answers after a moment. */
export const sendToHost = (world: World, member: Member, hostId: number, body: string) => {
  write(world, member, hostId, body, FROM_MEMBER)
  setTimeout(() => {
    const written = messagesWith(world, member, hostId).filter(
      message => message.messageDirection === FROM_MEMBER,
    )
    markRead(world, written)
    world.announce(member, 'inbox-message-read', hostId)
    sendFromHost(world, member, hostId, ANSWERS[written.length % ANSWERS.length] ?? '')
  }, ANSWER_DELAY).unref()
}

export const sendFromHost = (world: World, member: Member, hostId: number, body: string) => {
  write(world, member, hostId, body, FROM_HOST)
}

const markRead = (world: World, messages: StoredMessage[]) => {
  for (const message of messages) message.readAt ??= iso(world.now())
}

export const readFromHost = (world: World, member: Member, hostId: number) =>
  markRead(
    world,
    messagesWith(world, member, hostId).filter(message => message.messageDirection === FROM_HOST),
  )

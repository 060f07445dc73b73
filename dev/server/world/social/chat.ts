/*
 * Keeps the conversation between members and hosts in world.messages and plays the host's side
 * with a delayed, canned answer. Both directions go through write, which stores the message and
 * announces it to the member. New messages are appended, and messagesWith relies on that order
 * when it reverses its filtered copy.
 */
import type { MessageDirections } from '@/api/enumerations/wire'
import type { MemberMessage } from '@/api/records/messages'

import type { Member } from '../people'
import { iso } from '../time'
import type { World } from '../world'
import { FROM_HOST, FROM_MEMBER, type StoredMessage } from './createMessages'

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
  // The hostId that toMessage removes is put back, so the receiver knows which conversation it
  // belongs to.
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
  // The count is taken when the timer fires. Two messages sent within the delay are both counted,
  // so both get answer 2 % 3, the third one. The unref call lets the process exit while an answer
  // is pending.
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
  // Keeps the time of the first reading when a message is read again.
  for (const message of messages) message.readAt ??= iso(world.now())
}

export const readFromHost = (world: World, member: Member, hostId: number) =>
  markRead(
    world,
    messagesWith(world, member, hostId).filter(message => message.messageDirection === FROM_HOST),
  )

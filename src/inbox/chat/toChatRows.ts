import type { MemberMessage } from '@/api/records/messages'

/** A message, or a day (YYYY-MM-DD) that stands for all messages listed before it. */
type ChatRow<Message> = Message | string

/** Puts the name of each day behind its messages: the list is rendered from below. */
export const toChatRows = <Message extends Pick<MemberMessage, 'createdAt'>>(
  messages: readonly Message[],
): ChatRow<Message>[] => {
  const days = new Map<string, ChatRow<Message>[]>()
  for (const message of messages) {
    const day = getLocalDay(message.createdAt)
    const rows = days.get(day)
    if (rows) rows.push(message)
    else days.set(day, [message])
  }
  return [...days].flatMap(([day, rows]) => [...rows, day])
}

/** By hand, because a long conversation has thousands of them. */
const getLocalDay = (time: string) => {
  const date = new Date(time)
  const [month, day] = [date.getMonth() + 1, date.getDate()].map(part => String(part).padStart(2, '0'))
  return `${date.getFullYear()}-${month}-${day}`
}

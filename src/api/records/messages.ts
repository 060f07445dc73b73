import type { MessageDirections } from '@/api/enumerations/wire'

/** One message between the member and a host. */
export type MemberMessage = {
  id: number
  body: string | null
  createdAt: string
  /** When the other side read it. */
  readAt: string | null
  messageDirection: MessageDirections
}

import type { MemberEvent } from '@/api/records/memberEvents'

import { getEventId } from './memberEventKinds'

/** Tells the entries of a list apart: a booking and an appointment can have the same id. */
export const getEventKey = ({ event }: { event: MemberEvent }) =>
  `${event.type}-${getEventId({ event })}-${event.startsAt}`

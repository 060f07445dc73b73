import type { HostSession } from '@/api/records/sessions'
import { getIsEventButtonDisabled } from '@/bookings/rules/eventButton'
import { getSessionEventState } from '@/bookings/rules/sessionState'

/** The position of the first session that can still be booked; -1 when there is none. */
export const getFirstBookableIndex = (sessions: readonly Pick<HostSession, 'sessionStatus'>[]) =>
  sessions.findIndex(
    ({ sessionStatus }) =>
      !getIsEventButtonDisabled(getSessionEventState({ sessionStatuses: sessionStatus }), false),
  )

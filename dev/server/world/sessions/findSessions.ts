/*
 * Selects a host's sessions by a chain of filters, each of which lets everything through when its
 * setting is absent. The result is a new array, so sorting it leaves the order of `world.sessions`
 * alone.
 */
import type { SessionType } from '@/api/enumerations/wire'
import type { Host } from '@/api/records/hosts'

import { weekdayIn } from '../time'
import type { World } from '../world'
import { isClosed } from './bookings'
import type { StoredSession } from './storedSession'

type SessionFilter = {
  isNotClosed?: boolean
  isNotCancelled?: boolean
  locationIds?: number[]
  teacherIds?: number[]
  tagIds?: number[]
  daysOfWeek?: number[]
  dateFrom?: Date
  dateTo?: Date
  /** One special kind. Without it, the day's sessions of all kinds. */
  sessionType?: SessionType
}

/**
 * An empty list means no restriction, just like a missing one.
 */
const includesAny = (wanted: number[] | undefined, actual: number[]) =>
  !wanted || wanted.length === 0 || actual.some(id => wanted.includes(id))

/** A host's sessions in the order of their start. */
export const findSessions = (world: World, host: Host, filter: SessionFilter): StoredSession[] => {
  const { dateFrom, dateTo, sessionType } = filter
  const isInWindow = ({ startsAt, endsAt }: StoredSession) => {
    // What runs for weeks belongs to every month that it touches, but only to its first day.
    const relevantEnd = sessionType ? endsAt : startsAt
    // For a course from 1 March to 30 April and a window that covers April, asking for its
    // `sessionType` finds it, since its end lies after `dateFrom`. Without the type its start is
    // compared, and it is left out.
    return (!dateFrom || relevantEnd >= dateFrom) && (!dateTo || startsAt <= dateTo)
  }
  // The host's time zone matters: late Monday evening in UTC is already Tuesday in Sydney.
  const weekdays = ({ occurrences, startsAt }: StoredSession) =>
    occurrences.length > 0
      ? occurrences.map(({ dayOfWeek }) => dayOfWeek)
      : [weekdayIn(startsAt, host.timeZone ?? 'UTC')]

  // Sessions that start together are ordered by id, which keeps the order stable.
  return world.sessions
    .filter(session => session.hostId === host.id && (!sessionType || session.type === sessionType))
    .filter(isInWindow)
    .filter(session => !filter.isNotClosed || !isClosed(world, session))
    .filter(session => !filter.isNotCancelled || !session.isCancelled)
    .filter(session => includesAny(filter.locationIds, [session.placeId]))
    .filter(session => includesAny(filter.teacherIds, session.teacherIds))
    .filter(session => includesAny(filter.tagIds, session.tagIds))
    .filter(session => includesAny(filter.daysOfWeek, weekdays(session)))
    .sort((one, other) => one.startsAt.getTime() - other.startsAt.getTime() || one.id - other.id)
}

/*
 * Serves a member's upcoming or past events page by page, and reads and writes the reviews of
 * bookings and reservations. A page request collects the family accounts asked for, gets their
 * events in time order, drops what lies at or before the cursor in the chosen direction and cuts a
 * page. The start of the page's last event becomes the next cursor.
 */
import { CustomerReviewStatus } from '@/api/enumerations/wire'

import { flag, instant, integer, listOf, oneOf, optional, record, text } from '../http/fields'
import { memberApi } from '../http/routes'
import { findReservation } from '../world/appointments/reservations'
import { findEvents } from '../world/events'
import { accountsOf } from '../world/people'
import { findBookingById } from '../world/sessions/bookSession'
import type { World } from '../world/world'

const ids = optional(listOf(integer))
const subject = { sessionBookingId: optional(integer), appointmentReservationId: optional(integer) }

type Reviewed = { sessionBookingId?: number; appointmentReservationId?: number }

/**
 * A session booking takes precedence when both ids are given. With neither id, the lookup is for
 * reservation 0.
 */
const findReviewed = (world: World, { sessionBookingId, appointmentReservationId }: Reviewed) =>
  sessionBookingId === undefined
    ? findReservation(world, appointmentReservationId ?? 0)
    : findBookingById(world, sessionBookingId)

export const eventRoutes = [
  memberApi.get(
    'events',
    {
      query: {
        type: oneOf('upcoming', 'past'),
        sort: oneOf('ASC', 'DESC'),
        pageSize: integer,
        hostIds: ids,
        childMemberIds: ids,
        includeLateCancelled: optional(flag),
        includeAppointmentWaitlist: oneOf('true'),
        eventCursorDate: optional(instant),
      },
    },
    ({ world, member, query }) => {
      const { childMemberIds = [], eventCursorDate: cursor, pageSize, sort } = query
      // Child ids are matched against the member's own accounts, so an id from outside the family
      // is ignored instead of widening the search.
      const accounts = accountsOf(member).filter(
        ({ id }) => id === member.memberId || childMemberIds.includes(id),
      )
      const events = findEvents(world, { ...query, accounts, isUpcoming: query.type === 'upcoming' })
      // The cursor test and the page cut below expect the list to run in the requested direction
      // already, so the reversal must come before them.
      if (sort === 'DESC') events.reverse()
      // The comparison is strict because events starting exactly at the cursor were sent with the
      // page before. Without a cursor every event passes.
      const isAfterCursor = (startsAt: string) =>
        !cursor ||
        (sort === 'ASC' ? Date.parse(startsAt) > cursor.getTime() : Date.parse(startsAt) < cursor.getTime())
      const rest = events.filter(event => isAfterCursor(event.startsAt))
      // The cursor is a time, so events that start together stay on one page.
      const last = rest[pageSize - 1]?.startsAt
      // With pageSize 2 and starts at 9:00, 10:00, 10:00 and 11:00, last is 10:00 and the page
      // holds three events; the next one begins at 11:00. When fewer events than pageSize remain,
      // last is undefined and the index test alone keeps them. An empty page gives a null cursor.
      const page = rest.filter((event, index) => index < pageSize || event.startsAt === last)
      return {
        payload: { events: page },
        cursorParams: { pageSize, eventCursorDate: page.at(-1)?.startsAt ?? null },
      }
    },
  ),
  memberApi.get(
    'customer-reviews',
    { query: subject },
    ({ world, query }) => findReviewed(world, query).review,
  ),
  memberApi.put(
    'customer-reviews',
    { body: record({ ...subject, grade: oneOf(1, 2, 3, 4, 5), comment: text }) },
    ({ world, body: { grade, comment, ...reviewed } }) => {
      // The whole review is replaced, so sending a second one overwrites the grade and comment of
      // the first. The object is attached to the booking or reservation itself, where the GET
      // route reads it.
      findReviewed(world, reviewed).review = {
        status: CustomerReviewStatus.COMPLETED,
        grade,
        comment,
      }
    },
  ),
]

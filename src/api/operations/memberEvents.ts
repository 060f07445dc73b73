/*
 * Reads the member's events page by page, following a cursor, and fills the lists of each event
 * before handing the page on. The kind of the event decides which lists those are.
 */
import { memberPath } from '@/api/core/apiPath'
import type { CursorPagedResponse } from '@/api/core/paging'
import { API_EVENTS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest } from '@/api/core/request'
import { withLists } from '@/api/core/withLists'
import type { MemberEventsType } from '@/api/enumerations/memberEvents'
import { type CursorPaginationSort, MemberEventType } from '@/api/enumerations/wire'
import type { MemberEvent } from '@/api/records/memberEvents'

export type MemberEventsPage = CursorPagedResponse<'events', MemberEvent, 'eventCursorDate'>

type MemberEventsQuery = {
  type: MemberEventsType
  sort: CursorPaginationSort
  pageSize: number
  hostIds?: number[]
  childMemberIds?: number[]
  includeLateCancelled?: boolean
}

export const getMemberEvents = (query: MemberEventsQuery) =>
  authenticatedPagingRequest<MemberEventsPage, string | number>(async ({ api, user, pageParam }) => {
    // Set after the spread, the waitlist flag holds for each request. The cursor is undefined on
    // the first page and then left out.
    const { data } = await api.get<MemberEventsPage>(memberPath(user, API_EVENTS), {
      params: { ...query, includeAppointmentWaitlist: true, eventCursorDate: pageParam },
    })
    // Events sit inside payload, so both levels are copied to keep the cursor and the other
    // fields.
    return { ...data, payload: { ...data.payload, events: data.payload.events.map(fillLists) } }
  })

/**
 * Only the two appointment kinds have teachers filled; the check also narrows the type, so
 * withLists accepts that name.
 */
const fillLists = (event: MemberEvent): MemberEvent =>
  event.type === MemberEventType.APPOINTMENT || event.type === MemberEventType.APPOINTMENT_WAITLIST
    ? withLists(event, 'members', 'customerReviews', 'teachers')
    : withLists(event, 'members', 'customerReviews')

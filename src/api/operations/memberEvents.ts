import { memberPath } from '@/api/core/apiPath'
import type { CursorPagedResponse } from '@/api/core/paging'
import { API_EVENTS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest } from '@/api/core/request'
import type { MemberEventsType } from '@/api/enumerations/memberEvents'
import type { CursorPaginationSort } from '@/api/enumerations/wire'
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
    const { data } = await api.get<MemberEventsPage>(memberPath(user, API_EVENTS), {
      params: { ...query, includeAppointmentWaitlist: true, eventCursorDate: pageParam },
    })
    return data
  })

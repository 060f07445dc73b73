/*
 * Fetches the member's conversations page by page, newest or oldest first as sort asks, with an
 * optional search text and host filter.
 */
import { memberPath } from '@/api/core/apiPath'
import type { CursorPagedResponse } from '@/api/core/paging'
import { API_MEMBER_MESSAGES } from '@/api/core/pathSegments'
import { authenticatedPagingRequest } from '@/api/core/request'
import type { CursorPaginationSort } from '@/api/enumerations/wire'
import type { ChatListRow } from '@/api/records/feed'

/** A host may be gone, its conversation not. */
type ListedChat = Omit<ChatListRow, 'host'> & { host: ChatListRow['host'] | null }

export type ChatListPage = CursorPagedResponse<'hosts', ListedChat, 'nextDate'>

type ChatListArgs = {
  searchQuery?: string
  sort: CursorPaginationSort
  pageSize: number
  hostIds?: number[]
}

export const getChatList = ({ searchQuery, sort, pageSize, hostIds }: ChatListArgs) =>
  authenticatedPagingRequest<ChatListPage, string | number>(async ({ api, user, pageParam }) => {
    // The paging position is sent as cursorDate. It has no default, unlike page numbers elsewhere,
    // so without a pageParam the request names no starting point.
    const { data } = await api.get<ChatListPage>(memberPath(user, API_MEMBER_MESSAGES), {
      params: { cursorDate: pageParam, searchQuery, sort, pageSize, hostIds },
    })
    return data
  })

import { onlyOnce } from '@/api/clients/onlyOnce'
import { memberHostPath } from '@/api/core/apiPath'
import type { CursorPagedResponse } from '@/api/core/paging'
import { API_MEMBER_MESSAGES } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import type { ContentType, CursorPaginationSort } from '@/api/enumerations/wire'
import type { MemberMessage } from '@/api/records/messages'

export type MessagesPage = CursorPagedResponse<'messages', MemberMessage, 'nextCursorId'>

type MessagesWithHostArgs = { hostId: number; sort: CursorPaginationSort; pageSize: number }

export const getMessagesWithHost = ({ hostId, sort, pageSize }: MessagesWithHostArgs) =>
  authenticatedPagingRequest<MessagesPage, string | number>(async ({ api, user, pageParam }) => {
    const { data } = await api.get<MessagesPage>(memberHostPath(user, hostId, API_MEMBER_MESSAGES), {
      params: { cursorId: pageParam, sort, pageSize },
    })
    return data
  })

export const postSendMessage = onlyOnce(({ hostId, message }: { hostId: number; message: string }) =>
  authenticatedRequest(async ({ api, user }) => {
    await api.post(memberHostPath(user, hostId, API_MEMBER_MESSAGES), { message })
  }),
)

export const postMarkMessagesRead = ({ hostId }: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    await api.post(memberHostPath(user, hostId, API_MEMBER_MESSAGES, 'read'))
  })

type ReportInappropriateContentArgs = { hostId: number; contentType: ContentType }

export const reportInappropriateContent = ({ hostId, ...body }: ReportInappropriateContentArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    await api.post(memberHostPath(user, hostId, 'report-inappropriate-content'), body)
  })

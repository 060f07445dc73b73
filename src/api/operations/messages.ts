/*
 * Reads the messages between the member and a host page by page, sends new ones, marks them read
 * and reports content. Sending is built on reading: postSendMessage gives onlyOnce the request
 * itself and a check that fetches the newest messages and tells whether the same text already
 * stands there. A change to the order or size of that page therefore changes what counts as
 * already sent.
 */
import { onlyOnce } from '@/api/clients/onlyOnce'
import { memberHostPath } from '@/api/core/apiPath'
import { type CursorPagedResponse, LARGE_PAGE_SIZE } from '@/api/core/paging'
import { API_MEMBER_MESSAGES } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { type ContentType, CursorPaginationSort, MessageDirections } from '@/api/enumerations/wire'
import type { MemberMessage } from '@/api/records/messages'

export type MessagesPage = CursorPagedResponse<'messages', MemberMessage, 'nextCursorId'>

type MessagesWithHostArgs = { hostId: number; sort: CursorPaginationSort; pageSize: number }

export const getMessagesWithHost = ({ hostId, sort, pageSize }: MessagesWithHostArgs) =>
  authenticatedPagingRequest<MessagesPage, string | number>(async ({ api, user, pageParam }) => {
    // pageParam has no default here, unlike in lists that count pages: on the first page it may be
    // undefined, and then there is no cursor.
    const { data } = await api.get<MessagesPage>(memberHostPath(user, hostId, API_MEMBER_MESSAGES), {
      params: { cursorId: pageParam, sort, pageSize },
    })
    return data
  })

type SendMessageArgs = {
  hostId: number
  message: string
  /**
   * The newest message that the writer saw, or null when there was none: what has the same text after it is the same
   * message. Who replies to a notification has seen the host's last one.
   */
  followsId?: number | null
}

/**
 * The descending order matters: the check in postSendMessage takes whatever stands before a found
 * message in the list as newer than it.
 */
const NEWEST = { sort: CursorPaginationSort.DESC, pageSize: LARGE_PAGE_SIZE }

export const postSendMessage = onlyOnce(
  ({ hostId, message }: SendMessageArgs) =>
    authenticatedRequest(async ({ api, user }) => {
      await api.post(memberHostPath(user, hostId, API_MEMBER_MESSAGES), { message })
    }),
  ({ hostId, message, followsId }) =>
    async connection => {
      // One page is read and no more, so the check can't see a message that lies further back than
      // LARGE_PAGE_SIZE.
      const { payload } = await getMessagesWithHost({ hostId, ...NEWEST })(connection)
      // Without followsId, the host's newest message is the boundary. With null the search has no
      // use, as the slice below then takes the whole page.
      const end = payload.messages.findIndex(({ id, messageDirection }) =>
        followsId === undefined ? messageDirection === MessageDirections.INCOMING : id === followsId,
      )
      // Compares only what is newer than the boundary. For ids 9, 8, 7 and followsId 7, end is 2,
      // so 9 and 8 are compared; for followsId 9, end is 0 and nothing is. A boundary that isn't
      // on the page gives -1, which Math.max raises to 0, because slice(0, -1) would keep all but
      // the last message. Both texts are trimmed, so outer white space makes no difference.
      return payload.messages
        .slice(0, followsId === null ? undefined : Math.max(end, 0))
        .some(
          ({ messageDirection, body }) =>
            messageDirection === MessageDirections.OUTGOING && body?.trim() === message.trim(),
        )
    },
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

import type { CursorPagedResponse, PagedResponse } from '@/api/core/paging'

// Each rule gives the parameter of the next page, or nothing when the list is complete.

/** For lists that are read until all their records are there. */
export const getNextPaginationParam = (
  { payload, pagination }: PagedResponse<unknown>,
  pages: PagedResponse<unknown>[],
): number | undefined => {
  const loadedCount = pages.reduce((count, page) => count + (page.payload?.length ?? 0), 0)
  return payload?.length && loadedCount !== pagination.totalCount ? pagination.page + 1 : undefined
}

/** For lists that end with the first page shorter than the size that was asked for. */
export const nextPageWhileFull =
  (pageSize: number) =>
  ({ payload, pagination }: PagedResponse<unknown>): number | undefined =>
    payload?.length && payload.length >= pageSize ? pagination.page + 1 : undefined

/** The same, for a list whose server chooses the page size. */
export const nextPageWhileFullByAnswer = (page: PagedResponse<unknown>) =>
  nextPageWhileFull(page.pagination.pageSize)(page)

type FeedPagination = { currentPage: number; hasNextPage: boolean }

export const nextFeedPage = ({ pagination }: { pagination: FeedPagination }): number | undefined =>
  pagination.hasNextPage ? pagination.currentPage + 1 : undefined

type CursorList<Name, Cursor> = {
  /** The list's name under `payload`. */
  list: Name
  /** The next page's cursor under `cursorParams`. */
  cursor: Cursor
  /** Counts when the answer names no page size. */
  defaultPageSize: number
}

export const nextCursorWhileFull =
  <Name extends string, Cursor extends string>({ list, cursor, defaultPageSize }: CursorList<Name, Cursor>) =>
  ({ payload, cursorParams }: CursorPagedResponse<Name, unknown, Cursor>) =>
    payload[list].length < (cursorParams.pageSize || defaultPageSize) ? undefined : cursorParams[cursor]

/** For comments and replies: the server leaves the cursor out on the last page. */
export const nextCommentCursor = ({ cursorParams }: CursorPagedResponse<string, unknown, 'nextCursorId'>) =>
  cursorParams.nextCursorId

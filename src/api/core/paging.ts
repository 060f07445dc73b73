export const MINI_PAGE_SIZE = 2
export const SMALL_PAGE_SIZE = 5
export const DEFAULT_PAGE_SIZE = 10
export const LARGE_PAGE_SIZE = 20

/** Number of the first page of page-numbered lists. */
export const DEFAULT_PAGE_PARAM = 0

export type Pagination = {
  page: number
  pageSize: number
  totalCount: number
}

export type PagedResponse<Item> = {
  payload: Item[]
  pagination: Pagination
}

/** `Name` is the list's own name under `payload`, `Cursor` the name of the next page's cursor. */
export type CursorPagedResponse<Name extends string, Item, Cursor extends string> = {
  payload: Record<Name, Item[]>
  cursorParams: { pageSize?: number } & Partial<Record<Cursor, string | number | null>>
}

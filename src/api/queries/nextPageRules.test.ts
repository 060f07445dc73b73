/*
 * Runs the rules for the next page on made-up answers. Their records are empty objects, since only
 * the number of them counts, and an expected undefined means that the list is complete.
 */
import type { PagedResponse } from '@/api/core/paging'

import { getNextPaginationParam, nextCursorWhileFull, nextPageWhileFull } from './nextPageRules'

const page = (number: number, size: number, totalCount = 0): PagedResponse<unknown> => ({
  payload: Array(size).fill({}),
  pagination: { page: number, pageSize: 10, totalCount },
})

it.each([
  ['goes on while records are missing', [page(0, 10, 30), page(1, 10, 30)], 2],
  ['ends when all records are there', [page(0, 10, 25), page(1, 10, 25), page(2, 5, 25)], undefined],
  ['ends with an empty page, whatever the total says', [page(0, 10, 30), page(1, 0, 30)], undefined],
])('a counted list %s', (_, pages, next) => {
  // The fallback page only satisfies the type of an indexed read; each row has at least one page.
  expect(getNextPaginationParam(pages[pages.length - 1] ?? page(0, 0), pages)).toBe(next)
})

it.each([
  [10, 1],
  [9, undefined],
  [0, undefined],
])('a list read in pages of 10 goes on after %s records with page %s', (size, next) => {
  expect(nextPageWhileFull(10)(page(0, size))).toBe(next)
})

// A `pageSize` of 0 gives way to the default, so 49 records fall short of 50 and the list ends
// although a cursor is there.
it.each([
  ['the usual size when the answer names none', 50, {}, 'May'],
  ['the usual size when the answer says 0', 49, { pageSize: 0 }, undefined],
  ['the size in the answer', 20, { pageSize: 20 }, 'May'],
])('a cursor list compares with %s', (_, size, params, next) => {
  const rule = nextCursorWhileFull({ list: 'hosts', cursor: 'nextDate', defaultPageSize: 50 })
  expect(
    rule({ payload: { hosts: Array(size).fill({}) }, cursorParams: { ...params, nextDate: 'May' } }),
  ).toBe(next)
})

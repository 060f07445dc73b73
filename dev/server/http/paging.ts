/*
 * Cuts one page out of a list by its number, counted from 0, and reports the full count: page 2 of
 * size 10 takes items 20 to 29.
 */
import type { PagedResponse } from '@/api/core/paging'

import { integer, optional } from './fields'

export const pageQuery = { page: optional(integer), pageSize: optional(integer) }

const USUAL_PAGE_SIZE = 10

export const toPage = <Item>(
  items: Item[],
  { page = 0, pageSize = USUAL_PAGE_SIZE }: { page?: number; pageSize?: number },
): PagedResponse<Item> => ({
  payload: items.slice(page * pageSize, (page + 1) * pageSize),
  pagination: { page, pageSize, totalCount: items.length },
})

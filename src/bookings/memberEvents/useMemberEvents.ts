/*
 * Loads bookings page by page through an infinite query. The arguments split in two: some shape
 * the request, the others steer caching, the connection and paging. With no hosts the query stays
 * disabled, so nothing is fetched.
 */
import { MemberEventsType } from '@/api/enumerations/memberEvents'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { getMemberEvents } from '@/api/operations/memberEvents'
import { nextCursorWhileFull } from '@/api/queries/nextPageRules'
import type { PlavernQueryKey } from '@/api/queries/queryKey'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'

export type MemberEventsArgs = {
  /**
   * Has to change with the hosts, children and type, because the cache knows a result only by this
   * key.
   */
  queryKey: PlavernQueryKey
  type: MemberEventsType
  hostIds: number[]
  /** The children whose bookings are shown beside the member's own. */
  childMemberIds?: number[]
  includeLateCancelled?: boolean
  /**
   * Goes into both the request and the rule for the next page, so the two work with the same
   * number.
   */
  pageSize: number
  staleTime?: number
  useReadonlyConnection?: boolean
}

/**
 * Sorts past bookings descending and others ascending, so the first page holds those nearest to
 * today.
 */
export const toMemberEventsFetcher = ({
  type,
  hostIds,
  childMemberIds,
  includeLateCancelled,
  pageSize,
}: MemberEventsArgs) =>
  getMemberEvents({
    type,
    hostIds,
    childMemberIds,
    includeLateCancelled,
    pageSize,
    sort: type === MemberEventsType.PAST ? CursorPaginationSort.DESC : CursorPaginationSort.ASC,
  })

/** The member's bookings at some hosts: upcoming ones from the soonest on, past ones from the latest back. */
export const useMemberEvents = (args: MemberEventsArgs) =>
  usePlavernInfiniteQuery(args.queryKey, toMemberEventsFetcher(args), {
    staleTime: args.staleTime,
    useReadonlyConnection: args.useReadonlyConnection,
    enabled: args.hostIds.length > 0,
    getNextPageParam: nextCursorWhileFull({
      list: 'events',
      cursor: 'eventCursorDate',
      defaultPageSize: args.pageSize,
    }),
  })

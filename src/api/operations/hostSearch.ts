/*
 * Finds hosts by text, position or both, page by page. The query goes out as it was given, with
 * the page number added.
 */
import { memberPath } from '@/api/core/apiPath'
import { DEFAULT_PAGE_PARAM, type PagedResponse } from '@/api/core/paging'
import { API_HOSTS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest } from '@/api/core/request'
import type { HostSearchResult } from '@/api/records/hostSearch'

type HostSearchQuery = {
  query?: string
  /** Decimal texts, both or neither. */
  latitude?: string
  /**
   * Goes together with latitude.
   */
  longitude?: string
  pageSize: number
}

export const getHostsBySearchParams = (query: HostSearchQuery) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    // Undefined fields are left out by axios: a search for 'yoga' without a position sends only
    // query, pageSize and page.
    const { data } = await api.get<PagedResponse<HostSearchResult>>(memberPath(user, API_HOSTS, 'search'), {
      params: { ...query, page: pageParam },
    })
    return data
  })

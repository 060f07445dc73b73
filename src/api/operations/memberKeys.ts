/*
 * Reads the member's generated key at a host. The key may be missing or null, which callers have
 * to handle.
 */
import { memberHostPath } from '@/api/core/apiPath'
import { API_MEMBER_KEYS } from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'

export const getMemberGeneratedKey = (hostId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<{ key?: string | null }>(
      memberHostPath(user, hostId, API_MEMBER_KEYS, 'generated'),
    )
    return data
  })

/*
 * Reads the home locations at a host for the signed-in member, as a list. Without childMemberIds
 * the parameter is left out of the request.
 */
import { memberHostPath } from '@/api/core/apiPath'
import { authenticatedRequest } from '@/api/core/request'
import type { MemberHomeLocation } from '@/api/records/homeLocations'

type HomeLocationArgs = { hostId: number; childMemberIds?: number[] }

export const getMemberHomeLocation = ({ hostId, childMemberIds }: HomeLocationArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<MemberHomeLocation[]>(memberHostPath(user, hostId, 'home-locations'), {
      params: { childMemberIds },
    })
    return data
  })

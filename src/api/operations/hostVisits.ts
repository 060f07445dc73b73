/*
 * Reads the signed-in member's visits at one host; the answer is passed on unchanged.
 */
import { memberHostPath } from '@/api/core/apiPath'
import { authenticatedRequest } from '@/api/core/request'
import type { HostVisits } from '@/api/records/hostVisits'

export const getHostVisits = ({ hostId }: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<HostVisits>(memberHostPath(user, hostId, 'visits'))
    return data
  })

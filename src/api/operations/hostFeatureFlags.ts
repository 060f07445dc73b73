/*
 * Reads the host's feature flags as the signed-in member; the result type comes from the wrapper,
 * not from the get call.
 */
import { memberHostPath } from '@/api/core/apiPath'
import { authenticatedRequest } from '@/api/core/request'
import type { HostFeatureFlags } from '@/api/records/hostFeatureFlags'

export const getHostFeatureFlags = (hostId: number) =>
  authenticatedRequest<HostFeatureFlags>(async ({ api, user }) => {
    const { data } = await api.get(memberHostPath(user, hostId, 'feature-flags'))
    return data
  })

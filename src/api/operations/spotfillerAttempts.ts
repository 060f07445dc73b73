/*
 * Reads a member's spotfiller attempts at a host, either the latest active one or one by its id.
 * The two answers differ in shape: the latest comes inside an object, the other is the attempt
 * itself.
 */
import { memberHostPath } from '@/api/core/apiPath'
import { authenticatedRequest } from '@/api/core/request'
import type { SpotfillerAttempt } from '@/api/records/spotfillerAttempts'

const SPOTFILLER_ATTEMPTS = 'spotfiller-attempts'

export const getLatestMemberSpotfillerAttempt = ({ hostId }: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    // latestAttempt may be missing or null, and the wrapper is returned as it is, so callers have
    // to check the field.
    const { data } = await api.get<{ latestAttempt?: SpotfillerAttempt | null }>(
      memberHostPath(user, hostId, SPOTFILLER_ATTEMPTS, 'latest-active'),
    )
    return data
  })

type AttemptArgs = { hostId: number; attemptId: number }

export const getMemberSpotfillerAttempt = ({ hostId, attemptId }: AttemptArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<SpotfillerAttempt>(
      memberHostPath(user, hostId, SPOTFILLER_ATTEMPTS, attemptId),
    )
    return data
  })

import { memberHostPath } from '@/api/core/apiPath'
import { authenticatedRequest } from '@/api/core/request'
import { withinTime } from '@/api/core/withinTime'
import { withLists } from '@/api/core/withLists'
import type { GeoPosition, KisiLock, LockPurchaseInfo, VisitPurchaseDetails } from '@/api/records/locks'

export const getHostKisiLocks = ({ hostId }: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<KisiLock[]>(memberHostPath(user, hostId, 'kisi', 'locks'))
    return data
  })

type LockArgs = { hostId: number; lockId: number }

export const getHostKisiLockVisitPaymentMethods = ({ hostId, lockId }: LockArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<LockPurchaseInfo>(
      memberHostPath(user, hostId, 'kisi', 'locks', lockId, 'visitPaymentMethods'),
    )
    const { visitTypes } = withLists(data, 'visitTypes')
    return { ...data, visitTypes: visitTypes.map(type => withLists(type, 'compatibleMemberships')) }
  })

type UnlockArgs = LockArgs & {
  /** Where the device is. */
  location: GeoPosition
  /** Only when the visit must be paid now. */
  visitPurchaseDetails?: VisitPurchaseDetails
  /** The last paid visit still opens the lock. */
  isRetry: boolean
}

/** A door must not open later than that: the member may have left, and anybody could walk in. */
const UNLOCK_LIMIT_MS = 10_000

export const unlockHostKisiLock = ({ hostId, lockId, ...unlock }: UnlockArgs) =>
  authenticatedRequest(({ api, user }) =>
    withinTime(UNLOCK_LIMIT_MS, async signal => {
      const path = memberHostPath(user, hostId, 'kisi', 'locks', lockId, 'unlock')
      const { data } = await api.post<unknown>(path, unlock, { signal })
      return data
    }),
  )

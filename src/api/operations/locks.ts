import { memberHostPath } from '@/api/core/apiPath'
import { authenticatedRequest } from '@/api/core/request'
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

export const unlockHostKisiLock = ({ hostId, lockId, location, visitPurchaseDetails, isRetry }: UnlockArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<unknown>(
      memberHostPath(user, hostId, 'kisi', 'locks', lockId, 'unlock'),
      {
        location,
        visitPurchaseDetails,
        isRetry,
      },
    )
    return data
  })

import type { AxiosInstance } from 'axios'

import { createKeyedCall, type KeyedCall, LostAnswer } from '@/api/clients/keyedCall'
import { type PaymentPlace, paymentsInDoubt } from '@/api/clients/paymentsInDoubt'
import { memberHostPath } from '@/api/core/apiPath'
import { authenticatedRequest } from '@/api/core/request'
import { withinTime } from '@/api/core/withinTime'
import { withLists } from '@/api/core/withLists'
import { randomUuid } from '@/platform/crypto/randomUuid'
import type { GeoPosition, KisiLock, LockPurchaseInfo, VisitPurchaseDetails } from '@/api/records/locks'

export const getHostKisiLocks = ({ hostId }: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<KisiLock[]>(memberHostPath(user, hostId, 'kisi', 'locks'))
    return data
  })

type LockArgs = { hostId: number; lockId: number }

type Unlock = {
  /** Where the device is. */
  location: GeoPosition
  /** Only when the visit must be paid now. */
  visitPurchaseDetails?: VisitPurchaseDetails
  /** The last paid visit still opens the lock. */
  isRetry: boolean
}

/** So long after a lost answer the same visit is meant. */
const SAME_VISIT_MS = 10 * 60_000

const toPlace = (memberId: number, { hostId, lockId }: LockArgs) =>
  ({ memberId, hostId, kind: `visit-${lockId}` }) as const

/** A paid unlock that nobody knows the end of yet. */
const findUnlockInDoubt = (place: PaymentPlace) => {
  const { call, sentAt = 0 } = paymentsInDoubt.find(place) ?? {}
  // Kept at this place only by an unlock.
  return call && Date.now() - sentAt < SAME_VISIT_MS
    ? { key: call.key, body: call.body as Unlock }
    : undefined
}

export const getHostKisiLockVisitPaymentMethods = (lock: LockArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<LockPurchaseInfo>(
      memberHostPath(user, lock.hostId, 'kisi', 'locks', lock.lockId, 'visitPaymentMethods'),
    )
    const { visitTypes } = withLists(data, 'visitTypes')
    const place = toPlace(user.memberId, lock)
    const isPaid = Date.parse(data.canRetryUntil ?? '') > Date.now()
    if (isPaid) paymentsInDoubt.forget(place)
    return {
      ...data,
      visitTypes: visitTypes.map(type => withLists(type, 'compatibleMemberships')),
      /** May have been paid: until that's known nothing else pays for a visit. */
      visitInDoubt: findUnlockInDoubt(place)?.body.visitPurchaseDetails,
    }
  })

/** A door must not open later than that: the member may have left, and anybody could walk in. */
const UNLOCK_LIMIT_MS = 10_000

/** By their keys. Each knows how often the server has failed at it. */
const sentVisits = new Map<string, KeyedCall<unknown>>()

/** While it isn't known whether a visit was paid, that one is sent again, whatever the new unlock names. */
export const unlockHostKisiLock = ({ hostId, lockId, ...unlock }: LockArgs & Unlock) =>
  authenticatedRequest(async ({ api, user }) => {
    const pressedAt = Date.now()
    const path = memberHostPath(user, hostId, 'kisi', 'locks', lockId, 'unlock')
    const open = (connection: AxiosInstance, body: Unlock, limitMs = UNLOCK_LIMIT_MS) =>
      withinTime(limitMs, async signal => (await connection.post<unknown>(path, body, { signal })).data)
    if (!unlock.visitPurchaseDetails) return open(api, unlock)

    const place = toPlace(user.memberId, { hostId, lockId })
    const inDoubt = findUnlockInDoubt(place)
    const { key = randomUuid(), body = unlock } = inDoubt ?? {}
    const pay =
      sentVisits.get(key) ??
      createKeyedCall(keyedApi => open(keyedApi, body), {
        key,
        isInDoubt: inDoubt !== undefined,
        // The sheet shows what is left of it, without a name.
        onSend: call => paymentsInDoubt.keep({ ...place, call, name: '', sentAt: Date.now() }),
      })
    sentVisits.set(key, pay)
    try {
      await pay(api)
    } catch (failure) {
      // The sheet has its own words for a door that may have opened.
      if (failure instanceof LostAnswer) throw failure.cause
      paymentsInDoubt.forget(place)
      throw failure
    }
    paymentsInDoubt.forget(place)
    if (!inDoubt) return undefined
    // A repeated answer opens nothing: the door may be closed again.
    const limitMs = pressedAt + UNLOCK_LIMIT_MS - Date.now()
    return open(api, { location: unlock.location, isRetry: true }, limitMs)
  })

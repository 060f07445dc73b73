/*
 * Offers the ways to pay for a visit at a door and opens it once the visit is paid. purchaseInfo
 * and unlock use the same visitBill, so the memberships offered fit what is charged. Their shared
 * state is canRetryUntil on the lock, which unlock sets and purchaseInfo reports while it lies
 * ahead.
 */
import { MembershipTypes } from '@/api/enumerations/wire'
import type { LockPurchaseInfo } from '@/api/records/locks'
import type { CompatibleBoughtMembership } from '@/api/records/payments'

import { refuse } from '../http/refusal'
import { type StoredLock, VISIT } from './createLocks'
import { HOST } from './hosts'
import { type Bill, findMeansOfPayment, payFromWallet } from './memberships/wallet'
import { MINUTE, after, iso } from './time'
import type { World } from './world'

const RETRY_MINUTES = 5

const visitBill = (world: World, accountId: number): Bill => ({
  hostId: HOST.IRONLINE,
  accountId,
  kind: 'session',
  price: 0,
  credits: VISIT.priceInEventCredits,
  date: world.now(),
})

/** The desk wants its credits used up before a subscription counts. */
const isPack = ({ type }: CompatibleBoughtMembership) => type === MembershipTypes.PACKAGE_EVENTS

export const purchaseInfo = (world: World, lock: StoredLock, accountId: number): LockPurchaseInfo => {
  const means = findMeansOfPayment(world, visitBill(world, accountId))
  return {
    visitTypes: [
      {
        ...VISIT,
        isAvailable: true,
        compatibleMemberships: [...means.filter(isPack), ...means.filter(option => !isPack(option))],
      },
    ],
    canRetryUntil: lock.canRetryUntil && lock.canRetryUntil > world.now() ? iso(lock.canRetryUntil) : null,
  }
}

type Unlocking = { boughtMembershipId?: number; isRetry: boolean }

export const unlock = (
  world: World,
  lock: StoredLock,
  accountId: number,
  { boughtMembershipId, isRetry }: Unlocking,
) => {
  if (!lock.visitTypes?.length) return
  const isStillPaid = lock.canRetryUntil !== null && lock.canRetryUntil > world.now()
  // Both are needed: without isRetry a second visit is charged, even within the five minutes.
  if (isRetry && isStillPaid) return
  if (boughtMembershipId === undefined) throw refuse(400, 'This visit has to be paid')
  payFromWallet(world, visitBill(world, accountId), [boughtMembershipId])
  // Set only after the payment, so one that throws opens no retry window. Paid at 10:00, the door
  // can be retried until just before 10:05.
  lock.canRetryUntil = after(world.now(), RETRY_MINUTES * MINUTE)
}

import { MembershipTypes } from '@/api/enumerations/wire'
import type { KisiLock, LockPurchaseInfo } from '@/api/records/locks'
import type { CompatibleBoughtMembership } from '@/api/records/payments'

import { refuse } from '../http/refusal'
import { HOST } from './hosts'
import { type Bill, findMeansOfPayment, payFromWallet } from './memberships/wallet'
import { PLACE, PLACES } from './places'
import { MINUTE, after, iso } from './time'
import type { World } from './world'

export type StoredLock = KisiLock & {
  hostId: number
  /** Until then the last paid visit opens the door again. */
  canRetryUntil: Date | null
}

const VISIT = { visitTypeId: 1, visitTypeName: 'Open gym, one visit', priceInEventCredits: 1 }
const RETRY_MINUTES = 5

export const createLocks = (): StoredLock[] => {
  const dumbo = PLACES.find(({ id }) => id === PLACE.IRONLINE_DUMBO)?.gpsLocation
  const lock = { hostId: HOST.IRONLINE, canRetryUntil: null }
  return [
    { ...lock, id: 1, name: 'Dumbo, front door', visitTypes: [], geofence: null },
    { ...lock, id: 2, name: 'Dumbo, gym floor', visitTypes: [VISIT], geofence: null },
    {
      ...lock,
      id: 3,
      name: 'Dumbo, bike storage',
      visitTypes: [],
      geofence: dumbo ? { location: dumbo, radiusMeters: 150 } : null,
    },
  ]
}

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
  if (isRetry && isStillPaid) return
  if (boughtMembershipId === undefined) throw refuse(400, 'This visit has to be paid')
  payFromWallet(world, visitBill(world, accountId), [boughtMembershipId])
  lock.canRetryUntil = after(world.now(), RETRY_MINUTES * MINUTE)
}

/*
 * Serves the smaller features of a host: door locks, member keys, customer rankings and offers of
 * freed spots. Lock routes that name a lock resolve it with findLock before asking about payment
 * or opening it. Rankings and offers are matched to the requesting member, and the lists and the
 * latest offer to the host as well.
 */
import { decimal, flag, integer, nullable, oneOf, optional, record } from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import { found } from '../http/refusal'
import { hostApi } from '../http/routes'
import { purchaseInfo, unlock } from '../world/locks'
import type { World } from '../world/world'

/**
 * Host and id must both match, so the id of another host's lock counts as not found.
 */
const findLock = (world: World, hostId: number, id: number) =>
  found(
    world.locks.find(lock => lock.hostId === hostId && lock.id === id),
    'Lock',
  )

/**
 * The lock list copies out four named fields, so a field newly added to a lock does not reach the
 * client until it is named there too. A generated key is the host's id followed by the member's id
 * padded to six digits: host 12 and member 345 give "12000345". Longer member ids are not cut.
 * When no offer is in state 'notified', latestAttempt is an explicit null.
 */
export const hostExtraRoutes = [
  hostApi.get('kisi/locks', {}, ({ world, host }) =>
    world.locks
      .filter(({ hostId }) => hostId === host.id)
      .map(({ id, name, visitTypes, geofence }) => ({ id, name, visitTypes, geofence })),
  ),
  hostApi.get('kisi/locks/:lockId/visitPaymentMethods', {}, ({ world, member, host, ids }) =>
    purchaseInfo(world, findLock(world, host.id, ids.lockId), member.memberId),
  ),
  hostApi.post(
    'kisi/locks/:lockId/unlock',
    {
      body: record({
        location: optional(nullable(record({ latitude: decimal, longitude: decimal }))),
        visitPurchaseDetails: optional(
          record({ priceInEventCredits: decimal, boughtMembershipId: integer, openAreaVisitTypeId: integer }),
        ),
        isRetry: flag,
      }),
    },
    ({ world, member, host, ids, body }) =>
      unlock(world, findLock(world, host.id, ids.lockId), member.memberId, {
        boughtMembershipId: body.visitPurchaseDetails?.boughtMembershipId,
        isRetry: body.isRetry,
      }),
  ),

  hostApi.get('member-keys/generated', {}, ({ member, host }) => ({
    key: `${host.id}${String(member.memberId).padStart(6, '0')}`,
  })),

  hostApi.get(
    'customer-rankings',
    { query: { ...pageQuery, isActive: flag, sortBy: oneOf('activeFrom'), sortOrder: oneOf('ASC', 'DESC') } },
    ({ world, member, host, query }) => {
      // Filtering first yields a new array, so the in-place sort and reverse do not disturb
      // world.rankings. The dates are compared as text, which matches time order only while
      // activeFrom keeps a format such as ISO, with the year first and fixed widths.
      const rankings = world.rankings
        .filter(({ hostId, memberId }) => hostId === host.id && memberId === member.memberId)
        .filter(({ isActive }) => isActive === query.isActive)
        .sort((one, other) => one.activeFrom.localeCompare(other.activeFrom))
      // Sorting and reversing must precede toPage, otherwise only the order within a page would
      // change and not which rankings land on it.
      return toPage(query.sortOrder === 'DESC' ? rankings.reverse() : rankings, query)
    },
  ),
  hostApi.get('customer-rankings/:rankingId', {}, ({ world, member, ids }) =>
    found(
      world.rankings.find(({ id, memberId }) => id === ids.rankingId && memberId === member.memberId),
      'Ranking',
    ),
  ),

  hostApi.get('spotfiller-attempts/latest-active', {}, ({ world, member, host }) => ({
    latestAttempt:
      world.offers.find(
        offer =>
          offer.hostId === host.id && offer.memberId === member.memberId && offer.status === 'notified',
      ) ?? null,
  })),
  hostApi.get('spotfiller-attempts/:attemptId', {}, ({ world, member, ids }) =>
    found(
      world.offers.find(({ id, memberId }) => id === ids.attemptId && memberId === member.memberId),
      'Offer',
    ),
  ),
]

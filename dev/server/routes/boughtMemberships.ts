/*
 * Answers requests about memberships that have been bought: listing them, finding which means of
 * payment fit a purchase, and changing their renewal or contract. The compatibility routes gather
 * host, account, kind, price and credits and hand them to findMeansOfPayment, with buyForMemberId
 * taking the place of the requesting member when it is given. The routes for a membership, a
 * collection video and a product share one template with price 0 and 1 credit. Routes that act on
 * a single membership go through findBought and write to the shared world, so later requests see
 * the change.
 */
import { MemberBoughtMembershipsCancelRenewalDtoReasonType } from '@/api/enumerations/generated'
import { MembershipTypes } from '@/api/enumerations/wire'

import { flag, integer, listOf, oneOf, optional, record, text } from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import { signatureFields } from '../http/purchaseFields'
import { found, refuse } from '../http/refusal'
import { hostApi, memberApi } from '../http/routes'
import { CANCELLED_RENEWAL } from '../world/memberships/buyPlan'
import { findPlan } from '../world/memberships/plans'
import { findMeansOfPayment } from '../world/memberships/wallet'
import { findSession } from '../world/sessions/bookSession'
import type { World } from '../world/world'
import { attendeeFields } from './attendeeFields'

const ids = optional(listOf(integer))
const types = optional(listOf(oneOf(...Object.values(MembershipTypes))))

/**
 * Callers below assign to the object they get from here, so it has to be the one held in
 * world.boughtMemberships and not a copy.
 */
const findBought = (world: World, id: number) =>
  found(
    world.boughtMemberships.find(bought => bought.id === id),
    'Membership',
  )

/**
 * In the guest pass check a null guestUsageLimit counts as 0 and so gives no passes; with a limit
 * of 3, 2 used passes still count as active and 3 do not. The fixed paths are listed before
 * ':boughtId', so that a router taking the first match would not read 'session-compatible' as an
 * id.
 */
export const boughtMembershipRoutes = [
  hostApi.get('bought-memberships/guest-passes/exists', {}, ({ world, member, host }) => ({
    hasActiveGuestPassMemberships: world.boughtMemberships.some(
      bought =>
        bought.host.id === host.id &&
        bought.memberId === member.memberId &&
        bought.isGuestPassEnabled &&
        bought.usedGuestPasses < (bought.guestUsageLimit ?? 0),
    ),
  })),

  memberApi.get(
    'bought-memberships',
    {
      query: {
        ...pageQuery,
        types,
        hostIds: ids,
        childMemberIds: ids,
        offersOnly: optional(flag),
        order: optional(record({ createdAt: oneOf('ASC', 'DESC') })),
      },
    },
    ({ world, member, query }) => {
      // A membership is listed when its owner or somebody it is shared with is among these
      // accounts. For member 5 with childMemberIds [8], one owned by 3 and shared with 8 is
      // included.
      const accountIds = [member.memberId, ...(query.childMemberIds ?? [])]
      // Whether something is an offer is read from the plan, so the bought membership is matched
      // through the id of its plan.
      const offers = world.plans.filter(plan => plan.isOffer).map(plan => plan.id)
      const bought = world.boughtMemberships
        .filter(({ memberId, sharedWithMemberIds }) =>
          [memberId, ...sharedWithMemberIds].some(id => accountIds.includes(id)),
        )
        .filter(({ type }) => !query.types || query.types.includes(type))
        .filter(({ host }) => !query.hostIds || query.hostIds.includes(host.id))
        .filter(({ membership }) => !query.offersOnly || offers.includes(membership.id))
      // No dates are compared: the stored order serves as ascending. The filters above made a new
      // array, so reversing it in place leaves the world's list as it was.
      return toPage(query.order?.createdAt === 'DESC' ? bought.reverse() : bought, query)
    },
  ),
  memberApi.get(
    'bought-memberships/session-compatible',
    { query: { sessionId: integer, tickets: oneOf(1), buyForMemberId: optional(integer) } },
    ({ world, member, query }) => {
      const session = findSession(world, query.sessionId)
      // With memberships disabled the answer is an empty list and no means of payment are looked
      // up.
      if (session.rules.disableMemberships) return []
      return findMeansOfPayment(world, {
        hostId: session.hostId,
        accountId: query.buyForMemberId ?? member.memberId,
        kind: 'session',
        price: session.price,
        credits: session.credits,
        date: session.startsAt,
      })
    },
  ),
  memberApi.post(
    'bought-memberships/appointment-compatible',
    {
      body: record({
        appointmentServiceId: integer,
        appointmentDate: text,
        buyForMemberId: optional(integer),
        attendees: listOf(attendeeFields),
      }),
    },
    ({ world, member, body }) => {
      const service = found(
        world.appointmentServices.find(({ id }) => id === body.appointmentServiceId),
        'Service',
      )
      // An empty appointmentDate falls back to the world's current time, because new Date('')
      // would give an invalid date.
      return findMeansOfPayment(world, {
        hostId: service.hostId,
        accountId: body.buyForMemberId ?? member.memberId,
        kind: 'appointment',
        price: service.priceInCurrency,
        credits: service.priceInEventCredits,
        date: body.appointmentDate ? new Date(body.appointmentDate) : world.now(),
      })
    },
  ),
  ...(['membership', 'collection-video', 'product'] as const).map(item =>
    memberApi.get(
      `bought-memberships/${item}-compatible`,
      { query: { hostId: integer, buyForMemberId: optional(integer) } },
      ({ world, member, query }) =>
        findMeansOfPayment(world, {
          hostId: query.hostId,
          accountId: query.buyForMemberId ?? member.memberId,
          kind: item === 'collection-video' ? 'video' : item,
          price: 0,
          credits: 1,
          date: world.now(),
        }),
    ),
  ),
  memberApi.get('bought-memberships/:boughtId', {}, ({ world, ids: { boughtId } }) =>
    findBought(world, boughtId),
  ),
  memberApi.get(
    'bought-memberships/:boughtId/series-compatibility',
    { query: { sessionId: integer, numberOfTickets: integer } },
    ({ world, ids: { boughtId } }) => {
      const { usageLimitForSessions, scheduledRenew } = findBought(world, boughtId)
      // Renewal is tested first, so a membership that does not renew gets this answer even when it
      // also has a usage limit.
      if (!scheduledRenew) return { incompatibility: 'renewing-subscription-required' }
      // Only null, meaning no limit, is compatible. A limit of 1 and a limit of 100 both give
      // 'usage-limits-are-too-low', as the number of tickets is not compared.
      return { incompatibility: usageLimitForSessions === null ? null : 'usage-limits-are-too-low' }
    },
  ),
  memberApi.post(
    'bought-memberships/:boughtId/transfer',
    { body: record({ targetMembershipId: integer }) },
    ({ world, ids: { boughtId }, body }) => {
      const bought = findBought(world, boughtId)
      const target = findPlan(world, body.targetMembershipId)
      // The refusal comes before the assignments, so a refused transfer leaves the membership
      // unchanged.
      if (target.hostId !== bought.host.id) throw refuse(400, 'This membership belongs to another business')
      // The transfer only schedules the target plan and its price for the renewal; the plan the
      // member holds now is not touched here. Id and price must be set together, or the renewal
      // would pair one plan with the price of another.
      bought.scheduledRenewMembershipId = target.id
      bought.scheduledRenewPrice = target.price
    },
  ),
  memberApi.post(
    'bought-memberships/:boughtId/cancel-renewal',
    {
      body: record({
        reasonType: oneOf(...Object.values(MemberBoughtMembershipsCancelRenewalDtoReasonType)),
        reason: optional(text),
      }),
    },
    ({ world, ids: { boughtId } }) => {
      const bought = findBought(world, boughtId)
      // A membership still bound by its minimum number of renewals is refused before any field
      // changes.
      if (!bought.canBeCancelledDueToMinimumAutoRenews)
        throw refuse(400, 'The contract still binds this membership')
      // Object.assign copies the constant's fields onto the membership and leaves its other fields
      // alone. The copy is shallow, so a nested object in the constant would be shared between
      // cancelled memberships.
      Object.assign(bought, CANCELLED_RENEWAL)
    },
  ),
  memberApi.post(
    'memberships-contract-agreements',
    {
      body: record({
        boughtMembershipId: integer,
        signature: optional(text),
        handwrittenSignature: signatureFields.signature,
      }),
    },
    ({ world, member, body }) => {
      // Both flags and the agreement are set in one step, so a membership never shows as signed
      // without its document. A missing signature becomes the member's full name, such as "Ann
      // Lee", while an empty string is kept, because ?? replaces only null and undefined. A
      // missing drawing is stored as null.
      Object.assign(findBought(world, body.boughtMembershipId), {
        isContractAgreementSigned: true,
        isContractAgreementUpToDate: true,
        contractAgreement: {
          createdAt: world.now().toISOString(),
          document: {
            signature: body.signature ?? `${member.firstName} ${member.lastName}`,
            realSignature: body.handwrittenSignature ?? null,
          },
        },
      })
    },
  ),
]

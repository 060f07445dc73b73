/*
 * Lists a host's membership plans, answers questions about single plans and sells them for money
 * or for credits of memberships already held. Both purchase routes follow the same path: find the
 * plan, price it with pricePlan, remember the buyer's details with rememberBuyer, then finish in
 * purchasePlan. They differ in the body they accept and in the payment they pass on. The lists
 * share plansOf for filtering and toPage for paging.
 */
import { MembershipTypes, PaymentProcessor } from '@/api/enumerations/wire'

import {
  Mismatch,
  isRecord,
  type Field,
  instant,
  nullable,
  decimal,
  flag,
  integer,
  listOf,
  oneOf,
  optional,
  record,
  text,
} from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import {
  buyerFields,
  customQuestionAnswers,
  membershipFields,
  moneyFields,
  priceFields,
  processorField,
} from '../http/purchaseFields'
import { hostApi, memberApi } from '../http/routes'
import { checkAge } from '../world/ageRestriction'
import { findService } from '../world/appointments/reservations'
import { rememberBuyer } from '../world/buyer'
import { pricePlan } from '../world/memberships/planPrice'
import { findPlan, type Plan, toMembership } from '../world/memberships/plans'
import { type AutoBookedAppointment, purchasePlan } from '../world/memberships/purchasePlan'
import { creditsFor } from '../world/prices/taxes'
import { findSession } from '../world/sessions/bookSession'
import type { World } from '../world/world'

const ids = optional(listOf(integer))
const types = optional(listOf(oneOf(...Object.values(MembershipTypes))))

type PlanFilter = { types?: MembershipTypes[]; offersOnly?: boolean; autoRenewOnly?: boolean }

/**
 * A filter that is missing or false sets no limit: offersOnly false returns offers and ordinary
 * plans alike, and an empty filter returns every plan of the host.
 */
const plansOf = (world: World, hostId: number, filter: PlanFilter) =>
  world.plans
    .filter(plan => plan.hostId === hostId)
    .filter(plan => !filter.types || filter.types.includes(plan.type))
    .filter(plan => !filter.offersOnly || plan.isOffer)
    .filter(plan => !filter.autoRenewOnly || plan.autoRenew)

/** A plan on the host's list also says who of the family has it. */
const toListed = (world: World, accountIds: number[]) => (plan: Plan) => ({
  ...toMembership(plan),
  boughtMemberships: world.boughtMemberships
    .filter(bought => bought.membership.id === plan.id && accountIds.includes(bought.memberId))
    .map(({ id, memberId, sharedWithMemberIds, startDate, renewalCancelled }) => ({
      id,
      memberId,
      sharedWithMemberIds,
      startDate,
      renewalCancelled,
    })),
})

/**
 * Common to both kinds of appointment below. The add-on list is required, so no add-ons are sent
 * as an empty list.
 */
const appointmentPrice = {
  appointmentAddonIds: listOf(integer),
  attemptedPriceInCurrency: optional(decimal),
  appliedPriceRuleIds: ids,
}

const newReservation = record({
  ...appointmentPrice,
  type: oneOf('reservation'),
  appointmentBoardId: integer,
  appointmentServiceId: integer,
  appointmentStaffId: nullable(integer),
  appointmentVenueId: nullable(integer),
  startsAt: instant,
})

/**
 * Joining refers to a reservation that already exists, so board, service, staff, venue and start
 * are not asked for.
 */
const joinedReservation = record({
  ...appointmentPrice,
  type: oneOf('attendee'),
  appointmentReservationId: integer,
})

/**
 * Only the type 'attendee' selects the joining shape. Everything else, including a value that is
 * no record, goes to newReservation, which then reports what is wrong with it.
 */
const autoBookedAppointment: Field<AutoBookedAppointment> = (value, place) =>
  isRecord(value) && value.type === 'attendee'
    ? joinedReservation(value, place)
    : newReservation(value, place)

/**
 * Spread into the bodies of both purchase routes, so a field added here is accepted whether the
 * plan is paid with money or with credits.
 */
const purchaseFields = {
  ...buyerFields,
  ...priceFields,
  priceInCurrency: decimal,
  customQuestionAnswers,
  contractAgreementSignature: optional(text),
  autoBookSessionsWithMembership: optional(
    listOf(
      record({
        sessionId: integer,
        userSelectedDynamicPriceInCurrency: optional(decimal),
        attemptedPriceInCurrency: optional(decimal),
        loadDate: optional(text),
        appliedPriceRuleIds: ids,
        isWaitlistJoin: optional(flag),
      }),
    ),
  ),
  autoBookAppointmentsWithMembership: optional(listOf(autoBookedAppointment)),
}

/** A session or an appointment booked along with it has documents of its own. */
const toPurchased = (sent: {
  /**
   * toPurchased looks at whether a list was sent and not at its length, so even an empty array
   * makes isOther true; it is false only when both are missing.
   */
  autoBookSessionsWithMembership?: unknown[]
  autoBookAppointmentsWithMembership?: unknown[]
}) => ({
  isMembership: true,
  isOther: Boolean(sent.autoBookSessionsWithMembership ?? sent.autoBookAppointmentsWithMembership),
})

/**
 * The fixed paths 'appointment-featured', 'video-featured' and 'exists' stand before
 * ':membershipId', so that a router taking the first match would not read them as ids.
 */
export const membershipRoutes = [
  hostApi.get(
    'memberships',
    {
      query: {
        ...pageQuery,
        types,
        offersOnly: optional(flag),
        autoRenewOnly: optional(flag),
        childMemberIds: ids,
        sessionId: optional(integer),
      },
    },
    ({ world, member, host, query }) => {
      // These accounts decide which bought memberships are shown under each plan, not which plans
      // are listed.
      const accountIds = [member.memberId, ...(query.childMemberIds ?? [])]
      // The session is looked up only when an id was sent; otherwise the falsy value carries on
      // and the next line lists the plans as usual.
      const session = query.sessionId && findSession(world, query.sessionId)
      // A session that does not take memberships gives an empty page instead of an error.
      const plans = session && session.rules.disableMemberships ? [] : plansOf(world, host.id, query)
      return toPage(plans.map(toListed(world, accountIds)), query)
    },
  ),
  hostApi.get(
    'memberships/appointment-featured',
    { query: { ...pageQuery, appointmentServiceId: integer } },
    ({ world, host, query }) => {
      const { isMembershipPaymentDisabled } = findService(world, query.appointmentServiceId)
      // A service that cannot be paid with a membership features none, and otherwise the host's
      // plans appear unfiltered.
      return toPage(isMembershipPaymentDisabled ? [] : plansOf(world, host.id, {}).map(toMembership), query)
    },
  ),
  hostApi.get(
    'memberships/video-featured',
    { query: { ...pageQuery, videoId: integer } },
    ({ world, host, query }) =>
      toPage(
        plansOf(world, host.id, { types: [MembershipTypes.ON_DEMAND_SUBSCRIPTION] }).map(toMembership),
        query,
      ),
  ),
  hostApi.get(
    'memberships/exists',
    { query: { types, offersOnly: optional(flag) } },
    ({ world, host, query }) => plansOf(world, host.id, query).length > 0,
  ),
  memberApi.get(
    'memberships/:membershipId',
    { query: { buyForMemberId: optional(integer) } },
    ({ world, ids: { membershipId } }) => toMembership(findPlan(world, membershipId)),
  ),
  memberApi.get(
    'memberships/:membershipId/payment-plan',
    {},
    ({ world, ids: { membershipId } }) => findPlan(world, membershipId).paymentPlan ?? null,
  ),
  memberApi.get(
    'memberships/:membershipId/is-restricted',
    { query: { forMemberId: integer } },
    ({ world, member, ids: { membershipId }, query }) =>
      checkAge(findPlan(world, membershipId), member, query.forMemberId),
  ),
  memberApi.post(
    'memberships/:membershipId/pay',
    {
      body: record({
        ...purchaseFields,
        ...moneyFields,
        ...processorField,
        isPaymentPlanUsed: flag,
        isGift: oneOf(false),
        includesFreeTrial: flag,
        freeTrialPriceInCurrency: optional(decimal),
        applyDiscountToPaidTrial: optional(flag),
      }),
    },
    ({ world, member, ids: { membershipId }, body }) => {
      const plan = findPlan(world, membershipId)
      // Pricing and the trial check come before rememberBuyer, so a request refused at either step
      // leaves no buyer details behind.
      const price = pricePlan(plan, body)
      // A plan with a free trial needs a payment method up front even if nothing is due yet,
      // because its renewals will be charged. Yappy is the one processor exempt from this.
      if (plan.freeTrial && !body.paymentMethod && body.paymentProcessor !== PaymentProcessor.YAPPY) {
        throw new Mismatch('body.paymentMethod: a trial needs one for its renewals')
      }
      rememberBuyer(world, member, plan.hostId, body, toPurchased(body))
      // The order of the spreads matters: the computed price fields overwrite fields of the same
      // name sent by the client, and hostId is set last from the plan.
      return purchasePlan(world, member, plan, body, { ...body, ...price, hostId: plan.hostId })
    },
  ),
  memberApi.post(
    'memberships/:membershipId/membership-pay',
    { body: record({ ...purchaseFields, ...membershipFields }) },
    ({ world, member, ids: { membershipId }, body }) => {
      const plan = findPlan(world, membershipId)
      // This call passes an extra true, which the route for money leaves out.
      const price = pricePlan(plan, body, true)
      rememberBuyer(world, member, plan.hostId, body, toPurchased(body))
      // The price is turned into credits for the plan's host before it is charged to the
      // memberships named in boughtMembershipIds. Only these three values form the payment,
      // whereas the money route passes the whole body along.
      return purchasePlan(world, member, plan, body, {
        hostId: plan.hostId,
        price: creditsFor(world, plan.hostId, price),
        boughtMembershipIds: body.boughtMembershipIds,
      })
    },
  ),
]

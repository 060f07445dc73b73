/*
 * Turns a plan and the details of a purchase into the full record of what the member then owns.
 * The plan supplies the type, limits, credits and money, the usage counters start at zero, and the
 * details of the purchase are spread last, so they win over the defaults. Nothing is stored here;
 * that is left to the callers. The second export holds the fields to lay over such a record once
 * its renewal has ended.
 */
import dayjs from 'dayjs'

import { BoughtMembershipSubscriptionSeriesStatus, MembershipTypes } from '@/api/enumerations/wire'
import type { BoughtMembership } from '@/api/records/memberships'

import { iso } from '../time'
import { type Plan, toMembership } from './plans'

/**
 * Packages fail this test and get null for the series status and for both dates of the usage
 * period.
 */
const isSubscription = ({ type }: Plan) =>
  type === MembershipTypes.SUBSCRIPTION || type === MembershipTypes.ON_DEMAND_SUBSCRIPTION

/** What a member owns after buying a plan. */
export const buyPlan = (
  plan: Plan,
  purchase: { id: number; memberId: number; startsAt: Date } & Partial<BoughtMembership>,
): BoughtMembership => {
  // `startsAt` only serves to work out `startDate`, so it stays out of the fields that are spread
  // over the record.
  const { startsAt, ...own } = purchase
  const start = plan.startDate ?? iso(startsAt)
  // A fixed end date wins. Otherwise the duration is counted from `start`, and a plan without one
  // gets a single unit. An `endDate` in the purchase replaces that field alone: the scheduled
  // renewal and the usage period keep the value from here.
  const end =
    plan.endDate ??
    dayjs(start)
      .add(plan.duration ?? 1, plan.durationUnit)
      .toISOString()
  // `paid` counts in hundredths: a price of 18.5 becomes 1850, rounded because the product of a
  // decimal fraction can miss the whole number.
  return {
    membership: toMembership(plan),
    type: plan.type,
    host: { id: plan.hostId },
    hostId: plan.hostId,
    sharedWithMemberIds: [],
    isShared: false,
    startDate: start,
    endDate: end,
    membershipActivateOnFirstUse: false,
    renewalCancelled: false,
    isFreezed: false,
    scheduledFreeze: null,
    isComplementary: false,
    membershipAutoRenew: plan.autoRenew,
    scheduledRenew: plan.autoRenew ? { scheduledAt: end } : null,
    renewalsLeftUntilMax: null,
    boughtMembershipNumberInSeries: 1,
    numberOfBoughtMembershipsInSeries: 1,
    subscriptionSeriesStatus: isSubscription(plan) ? BoughtMembershipSubscriptionSeriesStatus.ACTIVE : null,
    scheduledRenewMembershipId: null,
    scheduledRenewPrice: plan.autoRenew ? plan.priceBeforeProration : null,
    canBeCancelledDueToMinimumAutoRenews: !plan.minimumAutoRenews,
    renewalsLeftUntilContractEnd: plan.minimumAutoRenews ?? null,
    classesLeft: plan.numberOfEvents,
    totalClasses: plan.numberOfEvents,
    moneyLeft: plan.money,
    moneyCreditsType: null,
    usedSessions: 0,
    usedAppointments: 0,
    combinedUsage: 0,
    usageLimitForSessions: plan.usageLimitForSessions,
    usageLimitForAppointments: plan.usageLimitForAppointments,
    combinedUsageLimit: plan.combinedUsageLimit,
    usageLimitStartDate: isSubscription(plan) ? start : null,
    usageLimitEndDate: isSubscription(plan) ? end : null,
    isGuestPassEnabled: plan.guestPasses !== undefined,
    guestUsageLimit: plan.guestPasses ?? null,
    usedGuestPasses: 0,
    paid: Math.round((plan.price ?? 0) * 100),
    isContractAgreementSigned: false,
    isContractAgreementUpToDate: plan.contractAgreement === null,
    contractAgreement: null,
    ...own,
  }
}

/** What changes when the member ends the renewal: the membership runs on until its last day. */
export const CANCELLED_RENEWAL = {
  renewalCancelled: true,
  subscriptionSeriesStatus: BoughtMembershipSubscriptionSeriesStatus.CANCELLED,
  scheduledRenew: null,
  scheduledRenewPrice: null,
  scheduledRenewMembershipId: null,
}

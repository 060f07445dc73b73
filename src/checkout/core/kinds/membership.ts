/*
 * Defines how a checkout treats a membership: its ids, where its record and the memberships that
 * can pay for it are read, whether an account may have it, and its description. The description is
 * made from the loaded record, but the price in it is only calculated on request, because it
 * depends on the chosen way to pay. A free trial shapes both the price and the ways to pay.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes, PriceTypes } from '@/api/enumerations/wire'
import { getMembershipCompatibleBoughtMemberships } from '@/api/operations/boughtMemberships'
import { getIsMembershipRestricted, getMembership } from '@/api/operations/memberships'
import {
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_MEMBERSHIP_COMPATIBLE,
  QUERY_MEMBER_MEMBERSHIP_IS_RESTRICTED,
  QUERY_MEMBER_MEMBERSHIPS,
} from '@/api/queries/queryKeys'
import type { Membership } from '@/api/records/memberships'
import type { BasePrice } from '@/checkout/core/price/priceTypes'

import { defineRecordRead, type Kind, type PriceInput, toRuleIds } from './kind'

/** In full, also where the first period costs only a part of it. */
const getRenewalPrice = ({ autoRenew, priceBeforeProration, price }: Membership) =>
  autoRenew ? (priceBeforeProration ?? price) : undefined

const getPrice = (plan: Membership, { paymentType }: PriceInput): BasePrice => {
  const isDynamic = plan.priceType === PriceTypes.DYNAMIC
  // Paying with a membership rules out the trial price, and the plan's own price applies.
  const isTrial = plan.freeTrial && paymentType !== PaymentType.MEMBERSHIP
  // A trial without an amount on a plan of 30 costs 0 now and 30 on renewal. A renewing plan with
  // a price of 12, and 30 before proration, costs 12 now and renews at 30. With neither trial nor
  // autoRenew there is no renewal price. A dynamic price carries no rule ids.
  return {
    // A trial without an amount is free.
    fixedPrice: isTrial ? (plan.paidTrialAmount ?? 0) : (plan.price ?? undefined),
    ...(isDynamic && {
      dynamicPriceMin: plan.minimumPrice ?? undefined,
      dynamicPriceMax: plan.maximumPrice ?? undefined,
    }),
    renewalPrice: (isTrial ? plan.price : getRenewalPrice(plan)) ?? undefined,
    priceRulesIds: isDynamic ? [] : toRuleIds(plan.priceRules),
  }
}

/**
 * A free trial can't be paid for with another membership, so that way is left out.
 */
const getWaysToPay = ({ freeTrial, type }: Membership) => {
  const { MEMBERSHIP, CARD, DIRECT_DEBIT, APPLE_OR_GOOGLE_PAY, YAPPY } = PaymentType
  return [
    ...(freeTrial ? [] : [MEMBERSHIP]),
    ...[CARD, DIRECT_DEBIT, YAPPY],
    // What is watched in the app is sold in the stores.
    ...(type === MembershipTypes.ON_DEMAND_SUBSCRIPTION ? [] : [APPLE_OR_GOOGLE_PAY]),
  ]
}

/** A subscription or a pack of credits. */
export const membership: Kind<typeof EntityType.MEMBERSHIP> = {
  isBooking: false,
  getIds: ({ id }) => ({ membershipId: id }),
  getRecordRead: ({ id: membershipId, buyForMemberId }) =>
    defineRecordRead(
      [QUERY_MEMBER_MEMBERSHIPS, { membershipId, buyForMemberId }],
      getMembership({ membershipId, buyForMemberId }),
      data => ({ type: EntityType.MEMBERSHIP, data }),
    ),
  getPayingMembershipsRead: ({ hostId, buyForMemberId }) => ({
    key: [QUERY_MEMBER_BOUGHT_MEMBERSHIPS_MEMBERSHIP_COMPATIBLE, { hostId, buyForMemberId }],
    fetcher: getMembershipCompatibleBoughtMemberships({ hostId, buyForMemberId }),
  }),
  // Without an id there is nothing to check, so there is no read.
  getRestrictionRead: ({ membershipId }, forMemberId) =>
    membershipId === undefined
      ? undefined
      : {
          key: [QUERY_MEMBER_MEMBERSHIP_IS_RESTRICTED, { membershipId, forMemberId }],
          fetcher: getIsMembershipRestricted(membershipId, forMemberId),
        },
  // Here isTrial follows the record alone, while the price also looks at the payment type.
  describe: record => ({
    name: record.name,
    pricedItem: { membershipId: record.id },
    getPrice: input => getPrice(record, input),
    waysToPay: getWaysToPay(record),
    isPriceProrated: Boolean(record.autoRenewOnDayInMonth) && record.priceBeforeProration !== record.price,
    isTrial: record.freeTrial,
    questions: record.customQuestions,
  }),
}

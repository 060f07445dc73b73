/*
 * Checks which progress, days or visits, is shown for a promotion criterion and the numbers the
 * host has set. Each row gives the criterion, required days, required visits and the expected
 * result.
 */
import { MobileV3MembersHostsCustomerRankingMemberExtendedDtoPromotionCriteria as PromotionCriteria } from '@/api/enumerations/generated'

import {
  shouldShowTenureCustomerRankingPromotion,
  shouldShowVisitsCustomerRankingPromotion,
} from './customerRankingPromotion'

const { NONE, VISITS_COUNT, TENURE_DAYS, VISITS_COUNT_OR_TENURE_DAYS } = PromotionCriteria

it.each([
  ['nothing', NONE, 30, 10, []],
  ['visits', VISITS_COUNT, 30, 10, ['visits']],
  ['days', TENURE_DAYS, 30, 10, ['days']],
  ['both', VISITS_COUNT_OR_TENURE_DAYS, 30, 10, ['days', 'visits']],
  ['days that the host has not set', VISITS_COUNT_OR_TENURE_DAYS, null, 10, ['visits']],
  ['visits that the host has not set', VISITS_COUNT, 30, null, []],
])(
  'shows the way to a promotion by %s',
  (_, promotionCriteria, promotionRequiredDays, promotionRequiredVisits, shown) => {
    // These three fields are all that the two checks read.
    const ranking = { promotionCriteria, promotionRequiredDays, promotionRequiredVisits }

    // Days are collected before visits, and toEqual minds the order, so the expected arrays must
    // list them the same way.
    expect([
      ...(shouldShowTenureCustomerRankingPromotion(ranking) ? ['days'] : []),
      ...(shouldShowVisitsCustomerRankingPromotion(ranking) ? ['visits'] : []),
    ]).toEqual(shown)
  },
)

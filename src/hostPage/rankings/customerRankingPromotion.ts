import dayjs from 'dayjs'

import { MobileV3MembersHostsCustomerRankingMemberExtendedDtoPromotionCriteria as PromotionCriteria } from '@/api/enumerations/generated'
import type { CustomerRankingMember } from '@/api/records/customerRankings'

type Promotion = Pick<
  CustomerRankingMember,
  'promotionCriteria' | 'promotionRequiredDays' | 'promotionRequiredVisits'
>

export const shouldShowAnyCustomerRankingPromotions = ({ promotionCriteria }: Promotion) =>
  promotionCriteria === PromotionCriteria.VISITS_COUNT_AND_TENURE_DAYS ||
  promotionCriteria === PromotionCriteria.VISITS_COUNT_OR_TENURE_DAYS

/** Days count, and it's known how many. */
export const shouldShowTenureCustomerRankingPromotion = (ranking: Promotion) =>
  (ranking.promotionCriteria === PromotionCriteria.TENURE_DAYS ||
    shouldShowAnyCustomerRankingPromotions(ranking)) &&
  typeof ranking.promotionRequiredDays === 'number'

/** Visits count, and it's known how many. */
export const shouldShowVisitsCustomerRankingPromotion = (ranking: Promotion) =>
  (ranking.promotionCriteria === PromotionCriteria.VISITS_COUNT ||
    shouldShowAnyCustomerRankingPromotions(ranking)) &&
  typeof ranking.promotionRequiredVisits === 'number'

/** Whole days for which the member has had the ranking. */
export const getDaysHeld = ({ activeFrom }: Pick<CustomerRankingMember, 'activeFrom'>, now = dayjs()) =>
  now.diff(activeFrom, 'day')

/** Of 1. Who needs nothing has all of it. */
export const getPromotionProgress = (actual: number, required?: number | null) =>
  required ? actual / required : 1

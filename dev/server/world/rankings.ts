/*
 * Builds the rankings that the demo member holds or held at one host, as sample data. Dates are
 * counted back from the `now` passed in, so the periods keep their length whenever the world is
 * created. Each entry starts from a shared base and overrides what differs.
 */
import { MobileV3MembersHostsCustomerRankingMemberExtendedDtoPromotionCriteria as PromotionCriteria } from '@/api/enumerations/generated'

import { HOST } from './hosts'
import { ACCOUNT } from './people'
import { DAY, after, iso } from './time'

export type Ranking = {
  id: number
  hostId: number
  memberId: number
  customerRankingName: string
  customerRankingCategoryName: string
  customerRankingColorHex: string | null
  customerRankingDescription: string | null
  isActive: boolean
  activeFrom: string
  /**
   * Null while the ranking is still held.
   */
  activeTo: string | null
  promotionCriteria: PromotionCriteria
  enableAutoPromotion: boolean
  /**
   * Null where the criteria don't count days, as for Early bird, which goes by visits alone.
   */
  promotionRequiredDays: number | null
  promotionRequiredVisits: number | null
  totalVisitsCount: number
}

export const createRankings = (now: Date): Ranking[] => {
  const daysAgo = (days: number) => iso(after(now, -days * DAY))
  // The base has no dates, name, colour or criteria, so each entry must give its own. It must be
  // spread first, or its values would overwrite theirs.
  const ranking = {
    hostId: HOST.IRONLINE,
    memberId: ACCOUNT.ROBIN,
    customerRankingCategoryName: 'Strength club',
    isActive: false,
    enableAutoPromotion: true,
    promotionRequiredDays: 90,
    promotionRequiredVisits: 40,
    totalVisitsCount: 27,
  }
  // Bronze ends 62 days ago, just when Silver begins, so one follows the other without a gap.
  // Early bird is in another category and runs beside Silver. Bronze takes `isActive: false` from
  // the base: the flag is set by hand, not derived from activeTo.
  return [
    {
      ...ranking,
      id: 1,
      customerRankingName: 'Silver plate',
      customerRankingColorHex: '#A8B2BD',
      customerRankingDescription: '<p>You squat your own weight and know your way around the racks.</p>',
      isActive: true,
      activeFrom: daysAgo(62),
      activeTo: null,
      promotionCriteria: PromotionCriteria.VISITS_COUNT_AND_TENURE_DAYS,
    },
    {
      ...ranking,
      id: 2,
      customerRankingName: 'Early bird',
      customerRankingCategoryName: 'Monthly challenge',
      customerRankingColorHex: '#F2A33A',
      customerRankingDescription: '<p>Ten classes before eight in the morning.</p>',
      isActive: true,
      activeFrom: daysAgo(12),
      activeTo: null,
      promotionCriteria: PromotionCriteria.VISITS_COUNT,
      promotionRequiredDays: null,
      promotionRequiredVisits: 10,
      totalVisitsCount: 4,
    },
    {
      ...ranking,
      id: 3,
      customerRankingName: 'Bronze plate',
      customerRankingColorHex: '#B07B4F',
      customerRankingDescription: null,
      activeFrom: daysAgo(240),
      activeTo: daysAgo(62),
      promotionCriteria: PromotionCriteria.TENURE_DAYS,
    },
  ]
}

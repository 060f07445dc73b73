import type { MobileV3MembersHostsCustomerRankingMemberExtendedDtoPromotionCriteria as PromotionCriteria } from '@/api/enumerations/generated'

/** A level, such as a belt, that the member holds or once held at a host. */
export type CustomerRankingMember = {
  id: number
  customerRankingName: string
  customerRankingCategoryName: string
  customerRankingColorHex: string | null
  /** Written by the host, with markup. */
  customerRankingDescription: string | null
  /** The member holds it now. */
  isActive: boolean
  activeFrom: string
  activeTo: string | null
  promotionCriteria: PromotionCriteria
  /** The member moves on by itself once the criteria are met. */
  enableAutoPromotion: boolean
  promotionRequiredDays?: number | null
  promotionRequiredVisits?: number | null
  totalVisitsCount: number
}

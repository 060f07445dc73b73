import type { MobileV3MembersHostsSpotfillerAttemptDtoStatus as SpotfillerAttemptStatus } from '@/api/enumerations/generated'

/** A last-minute place in a session that the host offers the member. */
export type SpotfillerAttempt = {
  id: number
  status: SpotfillerAttemptStatus
  sessionId: number
  /** Decimal texts, these three. */
  priceInCurrency: string
  priceInEventCredits: string
  discountValueInCurrency: string
}

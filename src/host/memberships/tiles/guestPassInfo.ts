import type { CompatibleBoughtMembership } from '@/api/records/payments'

/** The guests that a bought membership can still bring. */
export type CheckoutGuestPassInfo = {
  totalGuestCredits: number
  remainingGuestCredits: number
  remainingGuestTickets: number
  creditsPerGuest: number
  /** Only for people who are not yet customers of the host. */
  isNewCustomersOnly: boolean
}

export const getCheckoutMembershipGuestPassInfo = ({
  guestUsageData,
}: Pick<CompatibleBoughtMembership, 'guestUsageData'>): CheckoutGuestPassInfo | undefined => {
  if (!guestUsageData || guestUsageData.priceInEventCredits <= 0) return undefined

  const { guestCombinedUsageLimits, priceInEventCredits, isGuestPassNewCustomersOnly } = guestUsageData
  const { baseLimit, used } = guestCombinedUsageLimits
  const remainingGuestCredits = Math.max(baseLimit - used, 0)
  return {
    totalGuestCredits: baseLimit,
    remainingGuestCredits,
    remainingGuestTickets: Math.floor(remainingGuestCredits / priceInEventCredits),
    creditsPerGuest: priceInEventCredits,
    isNewCustomersOnly: isGuestPassNewCustomersOnly,
  }
}

/*
 * Turns the guest usage data of a bought membership into credit counts and a number of whole
 * guests.
 */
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
  // A price of zero or less ends here, so the division below never has a zero divisor.
  if (!guestUsageData || guestUsageData.priceInEventCredits <= 0) return undefined

  const { guestCombinedUsageLimits, priceInEventCredits, isGuestPassNewCustomersOnly } = guestUsageData
  const totalGuestCredits = guestCombinedUsageLimits?.baseLimit ?? 0
  // With a limit of 10, 8 used and a price of 3, 2 credits remain and floor(2 / 3) gives 0
  // tickets. With 5 used of 2, the -3 is raised to 0.
  const remainingGuestCredits = Math.max(totalGuestCredits - (guestCombinedUsageLimits?.used ?? 0), 0)
  return {
    totalGuestCredits,
    remainingGuestCredits,
    remainingGuestTickets: Math.floor(remainingGuestCredits / priceInEventCredits),
    creditsPerGuest: priceInEventCredits,
    isNewCustomersOnly: isGuestPassNewCustomersOnly,
  }
}

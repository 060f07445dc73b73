/*
 * Compares credits with a price after rounding both to whole coins, so that floating-point
 * remainders don't decide.
 */
import { MembershipTypes } from '@/api/enumerations/wire'
import { getMinorDigits } from '@shared/currency'

/**
 * Used whatever the currency: 1 credit against 1.4 is 100 against 140.
 */
const EVENT_CREDIT_DIGITS = 2

type CreditsUnit = { type?: MembershipTypes; currency?: string | null }

/** To the smallest coin: packs of 4.35 and 5.55 pay for 9.90. */
export const areCreditsEnough = (credits: number, price: number, { type, currency }: CreditsUnit = {}) => {
  const digits = type === MembershipTypes.PACKAGE_MONEY ? getMinorDigits(currency) : EVENT_CREDIT_DIGITS
  // With two digits 17.991 becomes 1799, so 17.99 covers it.
  const toCoins = (amount: number) => Math.round(amount * 10 ** digits)
  return toCoins(credits) >= toCoins(price)
}

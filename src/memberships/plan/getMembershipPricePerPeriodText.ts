/**
 * Joins a price and its period with a space, or gives the price alone.
 */
type PricePerPeriod = { priceText?: string | null; periodText?: string | null }

/** "€30 monthly"; nothing without a price. */
export const getMembershipPricePerPeriodText = ({ priceText, periodText }: PricePerPeriod) => {
  if (!priceText) return null
  return periodText ? `${priceText} ${periodText}` : priceText
}

/*
 * Chooses the amounts that the price summary shows, from prices already worked out; it does no
 * arithmetic itself. An amount of 0 becomes undefined, so that callers can test for undefined to
 * skip a line.
 */
import type { CheckoutContextValue } from '@/checkout/core/checkoutValue'
import { describeEntity } from '@/checkout/core/kinds/kinds'

type SummaryFacts = Pick<CheckoutContextValue, 'cart' | 'priceInfo' | 'derivedData'>

/** The lines of the price; what isn't there, or nothing, has none. */
type SummaryAmounts = {
  item: number
  /** The item's amount and the discount leave out the tax that the price contains. */
  isWithoutTax: boolean
  discount?: number
  tax?: number
  serviceFee?: number
  cardFee?: number
  total?: number
}

export const getSummaryAmounts = ({ cart, priceInfo, derivedData }: SummaryFacts): SummaryAmounts => {
  const { isSubscription, isPackageEvents, isPackageMoney, isMoneyPayment } = derivedData
  const { priceBase, priceBaseWithoutTaxes } = priceInfo

  // With a base of 60 and 50 without taxes, the item is 50 and marked; if both are 60, there is no
  // mark. A missing or zero net price falls back to the base.
  const amounts = {
    item: isPackageEvents ? (priceInfo.priceInEventCredits ?? 0) : priceBaseWithoutTaxes || priceBase,
    isWithoutTax: Boolean(priceBaseWithoutTaxes) && priceBaseWithoutTaxes !== priceBase,
  }
  // These cases end with the item alone, before any money line is added.
  if (isSubscription || isPackageEvents || describeEntity(cart.entity)?.isOnlyCardTaken) return amounts

  const isTaxed = isMoneyPayment || isPackageMoney
  return {
    ...amounts,
    discount: priceInfo.priceDiscountWithoutTaxes || priceInfo.priceDiscount || undefined,
    tax: (isTaxed && priceInfo.priceFinalTax) || undefined,
    serviceFee: (isTaxed && priceInfo.customerFeeInCurrency) || undefined,
    cardFee: (isTaxed && priceInfo.creditCardFeeInCurrency) || undefined,
    total: priceInfo.priceFinalWithFeesTaxesDiscount || undefined,
  }
}

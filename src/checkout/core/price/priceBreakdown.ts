import type { HostFees } from '@/api/records/hosts'
import type { Vat } from '@/api/records/vat'

type PriceBreakdownInput = {
  priceBase: number
  priceDiscount: number
  /** Missing where no tax is asked for, or its request failed. */
  priceVat?: Vat
  discountVat?: Vat
  fees?: HostFees
}

/** What the host's fees are asked for: the price with its tax, less the discount with its own. */
export const getPriceForFees = ({ priceBase, priceDiscount, priceVat, discountVat }: PriceBreakdownInput) =>
  (priceVat?.includingVat || priceBase) - (discountVat?.includingVat || priceDiscount)

/** What the member pays, and what of it is tax and fees. */
export const getPriceBreakdown = (input: PriceBreakdownInput) => {
  const { priceVat, discountVat, fees } = input
  const creditCardFeeInCurrency = Number(fees?.creditCardFeeInCurrency ?? 0)
  const customerFeeInCurrency = Number(fees?.customerFeeInCurrency ?? 0)

  return {
    priceBaseWithoutTaxes: priceVat?.excludingVat ?? 0,
    priceDiscountWithoutTaxes: discountVat?.excludingVat ?? 0,
    priceFinalTax: (priceVat?.vatAmount ?? 0) - (discountVat?.vatAmount ?? 0),
    taxRate: priceVat?.vatRateInPercent,
    creditCardFeeInCurrency,
    customerFeeInCurrency,
    priceFinalWithFeesTaxesDiscount: getPriceForFees(input) + creditCardFeeInCurrency + customerFeeInCurrency,
  }
}

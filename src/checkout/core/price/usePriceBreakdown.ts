/*
 * Adds tax and fees to one price in two rounds. The tax on the price and on the discount are read
 * side by side; the fees are asked for only once both are settled, because they are requested for
 * the amount with tax. When it is switched off it asks for nothing and gives the plain price less
 * the discount.
 */
import type { PaymentMethodTypes } from '@/api/enumerations/entities'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getHostMemberFees } from '@/api/operations/hosts'
import { calculateVat } from '@/api/operations/vat'
import {
  QUERY_HOST_DISCOUNT_VAT,
  QUERY_HOST_MEMBER_FEES,
  QUERY_HOST_PRICE_VAT,
} from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { PricedItem } from '@/api/records/vat'
import { toRequiredRead } from '@/checkout/core/requiredRead'

import { getPriceBreakdown, getPriceForFees } from './priceBreakdown'

type PriceBreakdownArgs = {
  isEnabled: boolean
  hostId: number
  priceBase: number
  priceDiscount: number
  /** Without one no fees are asked for. */
  paymentMethodType?: PaymentMethodTypes
  homeLocationId?: number
  item: PricedItem | undefined
}

/** A price with the taxes and fees that the server adds: without them it's less than what is charged. */
export const usePriceBreakdown = ({
  isEnabled,
  hostId,
  priceBase,
  priceDiscount,
  paymentMethodType,
  homeLocationId,
  item,
}: PriceBreakdownArgs) => {
  const { bareApi } = useApi()
  const isTaxed = isEnabled && item !== undefined
  const common = { hostId, homeLocationId, ...item }
  // Gives back a function, so nothing is sent until the query runs.
  const askVat = (price: number) => async () =>
    item && calculateVat(bareApi)({ hostId, homeLocationId, price, ...item })

  const isPriceTaxed = isTaxed && priceBase > 0
  const priceVat = usePlavernQuery(
    [QUERY_HOST_PRICE_VAT, { ...common, price: priceBase }],
    askVat(priceBase),
    { enabled: isPriceTaxed },
  )
  // Without a discount there is no tax to read for it, and getPriceForFees falls back on the plain
  // 0.
  const isDiscountTaxed = isTaxed && priceDiscount > 0
  const discountVat = usePlavernQuery(
    [QUERY_HOST_DISCOUNT_VAT, { ...common, priceDiscount }],
    askVat(priceDiscount),
    { enabled: isDiscountTaxed },
  )
  const taxReads = [toRequiredRead(priceVat, isPriceTaxed), toRequiredRead(discountVat, isDiscountTaxed)]
  // A refetch counts as not known even if older data is there: otherwise fees would be asked for
  // an amount about to change.
  const areTaxesKnown =
    taxReads.every(({ isKnown }) => isKnown) && !priceVat.isFetching && !discountVat.isFetching
  // A query that is off can still hold data from an earlier read, so the switch is checked here
  // again.
  const taxed = {
    priceBase,
    priceDiscount,
    priceVat: isEnabled ? priceVat.data : undefined,
    discountVat: isEnabled ? discountVat.data : undefined,
  }

  // A price of 100 that is 121 with tax, less a discount of 10 that is 12.10 with tax, gives
  // 108.90.
  const priceInCurrency = getPriceForFees(taxed)
  const areFeesAsked = isEnabled && paymentMethodType !== undefined && areTaxesKnown
  const fees = usePlavernQuery(
    [QUERY_HOST_MEMBER_FEES, { hostId, price: priceInCurrency, paymentMethodType }],
    getHostMemberFees({ hostId, paymentMethodType, priceInCurrency }),
    { enabled: areFeesAsked },
  )

  // Where nothing is due a missing fee holds nobody up.
  const feesRead = toRequiredRead(fees, areFeesAsked && priceInCurrency > 0)
  // The total is complete only when isPriceFetching is false; until then a missing tax or fee
  // simply isn't in it.
  return {
    ...getPriceBreakdown({ ...taxed, fees: areFeesAsked ? fees.data : undefined }),
    isPriceFetching: !areTaxesKnown || !feesRead.isKnown || fees.isFetching,
    isPriceFailed: [...taxReads, feesRead].some(({ isFailed }) => isFailed),
  }
}

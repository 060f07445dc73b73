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

/** A price with the taxes and fees that the server adds. A failed request leaves its part out, with a toast. */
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
  const askVat = (price: number) => async () =>
    item && calculateVat(bareApi)({ hostId, homeLocationId, price, ...item })

  const priceVat = usePlavernQuery(
    [QUERY_HOST_PRICE_VAT, { ...common, price: priceBase }],
    askVat(priceBase),
    {
      enabled: isTaxed && priceBase > 0,
      hasNoFace: true,
    },
  )
  const discountVat = usePlavernQuery(
    [QUERY_HOST_DISCOUNT_VAT, { ...common, priceDiscount }],
    askVat(priceDiscount),
    { enabled: isTaxed && priceDiscount > 0, hasNoFace: true },
  )
  const isTaxesFetching = priceVat.isFetching || discountVat.isFetching
  const taxed = {
    priceBase,
    priceDiscount,
    priceVat: isEnabled ? priceVat.data : undefined,
    discountVat: isEnabled ? discountVat.data : undefined,
  }

  const priceInCurrency = getPriceForFees(taxed)
  const areFeesAsked = isEnabled && paymentMethodType !== undefined && !isTaxesFetching
  const fees = usePlavernQuery(
    [QUERY_HOST_MEMBER_FEES, { hostId, price: priceInCurrency, paymentMethodType }],
    getHostMemberFees({ hostId, paymentMethodType, priceInCurrency }),
    { enabled: areFeesAsked, hasNoFace: true },
  )

  return {
    ...getPriceBreakdown({ ...taxed, fees: areFeesAsked ? fees.data : undefined }),
    isTaxesFetching,
    isFeesFetching: fees.isFetching,
  }
}

import { getMemberAddresses } from '@/api/operations/account'
import { QUERY_MEMBER_ADDRESSES } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { toRequiredRead } from '@/checkout/core/requiredRead'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'

/** Some hosts write invoices: these need an address, and the member may have saved none. */
export const useBillingAddress = () => {
  const isInvoiced = Boolean(useHostFeatureFlags().enableMoloniPaymentInvoices)
  const addresses = usePlavernQuery(QUERY_MEMBER_ADDRESSES, getMemberAddresses, { enabled: isInvoiced })
  return {
    isBillingAddressMissing: isInvoiced && addresses.data?.addresses.length === 0,
    addressesRead: toRequiredRead(addresses, isInvoiced),
  }
}

/*
 * Turns entered fields into a billing address; one empty string among the four is enough to give
 * undefined instead.
 */
import type { BillingAddress } from '@/api/records/payments'
import type { AddressState } from '@/checkout/core/checkoutValue'

type EnteredAddress = Pick<AddressState, keyof BillingAddress>

/** The address once all of it is entered. */
export const toFilledAddress = ({
  address,
  city,
  country,
  zipcode,
}: EnteredAddress): BillingAddress | undefined =>
  address && city && country && zipcode ? { address, city, country, zipcode } : undefined

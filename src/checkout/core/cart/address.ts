/*
 * Turns a partly entered address into form state with one setter for each field, and into a
 * complete address once no field is empty.
 */
import type { BillingAddress } from '@/api/records/payments'

/** As far as it's entered. */
export type Address = Partial<BillingAddress>

export type AddressState = Address & {
  setAddress: (address: string) => void
  setCity: (city: string) => void
  setZipCode: (zipCode: string) => void
  setCountry: (country: string) => void
}

/**
 * Holds no state itself: a setter passes on the whole address given here with one field replaced,
 * so the caller must store it and build the state anew.
 */
export const getAddressState = (address: Address, onChange: (address: Address) => void): AddressState => ({
  ...address,
  setAddress: text => onChange({ ...address, address: text }),
  setCity: city => onChange({ ...address, city }),
  setZipCode: zipcode => onChange({ ...address, zipcode }),
  setCountry: country => onChange({ ...address, country }),
})

/** The address once all of it is entered. */
export const toFilledAddress = ({ address, city, country, zipcode }: Address): BillingAddress | undefined =>
  address && city && country && zipcode ? { address, city, country, zipcode } : undefined

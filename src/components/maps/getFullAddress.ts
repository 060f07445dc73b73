import type { SessionLocationInfo } from '@/api/records/sessions'

type Place = Pick<SessionLocationInfo, 'locationName' | 'address' | 'zipCode' | 'city' | 'country'>

/** The known parts of an address in one line. */
export const getFullAddress = ({ locationName, address, zipCode, city, country }: Place) =>
  [locationName, address, zipCode, city, country].filter(Boolean).join(', ')

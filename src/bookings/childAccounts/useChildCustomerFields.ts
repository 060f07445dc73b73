/*
 * Loads the customer fields that the current host asks for a child, and keeps them fresh for five
 * minutes.
 */
import { getHostCustomerFields } from '@/api/operations/hosts'
import { QUERY_HOST_CUSTOMER_FIELDS } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

/** What the current host wants to know about a child. */
export const useChildCustomerFields = () => {
  const { hostId } = useHostContext()
  // Is in the key as well as in the request, so switching hosts does not show the former host's
  // fields.
  const query = { hostId, isChildOnly: true, preserveDateOfBirth: true }
  return usePlavernQuery([QUERY_HOST_CUSTOMER_FIELDS, query], getHostCustomerFields(query), {
    staleTime: STALE_TIME_5MIN,
  })
}

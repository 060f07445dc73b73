import { useEffect, useEffectEvent } from 'react'

import { usePrefetchUpcomingEvents } from '@/bookings/memberEvents/useUpcomingEvents'
import { IS_CORPORATE_APP } from '@/config/whitelabel'
import { useFetchMemberHosts } from '@/host/memberHosts/useFetchMemberHosts'

/** Asks for what Home shows first, while the signed-in app is still being rendered. */
export function HomeAhead() {
  const fetchHosts = useFetchMemberHosts()
  const prefetchBookings = usePrefetchUpcomingEvents()

  const ask = useEffectEvent(async () => {
    const hostIds = await fetchHosts()
    // In a corporate app the member's region may leave some of them out.
    if (hostIds.length > 0 && !IS_CORPORATE_APP) prefetchBookings(hostIds)
  })

  useEffect(() => {
    // Home itself says what failed.
    ask().catch(() => undefined)
  }, [])

  return null
}

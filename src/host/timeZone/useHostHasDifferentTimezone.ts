import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'

import { getUtcOffset, isKnownTimezone } from './formatTimezone'

/** Whether the clocks at the host and on the device differ now. */
export const useHostHasDifferentTimezone = () => {
  const { host } = useHost()
  const { defaultTimezone } = useHostContext()

  if (!host?.timeZone || !isKnownTimezone(host.timeZone)) return false
  return getUtcOffset(host.timeZone) !== getUtcOffset(defaultTimezone)
}

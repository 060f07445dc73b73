import dayjs from 'dayjs'
import { type PropsWithChildren, useState } from 'react'

import { HostContext, type HostContextValue } from './HostContext'

type HostContextProviderProps = PropsWithChildren<
  Pick<HostContextValue, 'hostId' | 'hostNameOverride' | 'hostProfilePictureOverride'>
>

/** The host that a stack of screens is about. The chosen time zone goes with the visit. */
export function HostContextProvider({ children, hostId, ...tapped }: HostContextProviderProps) {
  // Its own bookings lead to the host again, and name it by its id alone.
  const [overrides] = useState(tapped)
  const [defaultTimezone] = useState(() => dayjs.tz.guess())
  const [timezone, setTimezone] = useState(defaultTimezone)

  return (
    <HostContext value={{ hostId, ...overrides, timezone, setTimezone, defaultTimezone }}>
      {children}
    </HostContext>
  )
}

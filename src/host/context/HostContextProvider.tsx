import dayjs from 'dayjs'
import { type PropsWithChildren, useState } from 'react'

import { HostContext, type HostContextValue } from './HostContext'

type HostContextProviderProps = PropsWithChildren<
  Pick<HostContextValue, 'hostId' | 'hostNameOverride' | 'hostProfilePictureOverride'>
>

/** The host that a stack of screens is about. The chosen time zone goes with the visit. */
export function HostContextProvider({ children, ...host }: HostContextProviderProps) {
  const [defaultTimezone] = useState(() => dayjs.tz.guess())
  const [timezone, setTimezone] = useState(defaultTimezone)

  return <HostContext value={{ ...host, timezone, setTimezone, defaultTimezone }}>{children}</HostContext>
}

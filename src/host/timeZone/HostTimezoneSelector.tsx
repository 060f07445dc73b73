import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'
import { OptionTabs } from '@ui/selects/OptionTabs'

import { formatTimezone } from './formatTimezone'
import { useHostHasDifferentTimezone } from './useHostHasDifferentTimezone'

interface HostTimezoneSelectorProps {
  value?: string
  /** Without it the choice holds for everything that the host's screens show. */
  onChange?: (timezone: string) => void
}

/** Offers the device's and the host's time zone, where their clocks differ. */
export function HostTimezoneSelector({ value, onChange }: HostTimezoneSelectorProps) {
  const { host } = useHost()
  const { timezone, setTimezone, defaultTimezone } = useHostContext()
  const isDifferent = useHostHasDifferentTimezone()

  if (!isDifferent || !host?.timeZone) return null
  return (
    <OptionTabs
      equalWidths
      options={[defaultTimezone, host.timeZone].map(zone => ({
        value: zone,
        label: formatTimezone({ timezone: zone }),
      }))}
      selectedOptionValue={value ?? timezone}
      onPress={onChange ?? setTimezone}
    />
  )
}

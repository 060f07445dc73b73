/*
 * Lists the weekly lessons of a semester in the viewer's zone. The host's zone says how to read
 * the stored hours, the context's zone how to show them. No moment is passed, so the current week
 * counts.
 */
import { DAY_FORMAT, TIME_FORMAT } from '@/api/core/dateFormats'
import type { SemesterOccurrence } from '@/api/records/sessions'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'
import { isKnownTimezone } from '@/host/timeZone/formatTimezone'
import { useHostTranslation } from '@/host/wording/useHostTranslation'

import { getSemesterOccurrences } from './getSemesterOccurrences'
import { ScheduleSection } from './ScheduleSection'

export function SemesterScheduleSection({ occurrences }: { occurrences: SemesterOccurrence[] }) {
  const { t } = useHostTranslation()
  const { host } = useHost()
  const { timezone, defaultTimezone } = useHostContext()
  // A missing or unknown zone gives way to the default one, since converting with an unknown zone
  // name would throw.
  const hostTimezone = host?.timeZone && isKnownTimezone(host.timeZone) ? host.timeZone : defaultTimezone

  return (
    <ScheduleSection
      title={t('Semester Schedule', { wording: ['semester'] })}
      lines={getSemesterOccurrences({ occurrences, hostTimezone, timezone }).map(({ id, startsAt }) => ({
        key: id,
        text: `${startsAt.format(DAY_FORMAT).toLocaleUpperCase()} • ${startsAt.format(TIME_FORMAT)}`,
      }))}
    />
  )
}

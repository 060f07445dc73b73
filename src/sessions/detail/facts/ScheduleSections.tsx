/*
 * Lists the dates of a course or of a semester under a title. Both exported sections turn their
 * dates into lines of text with a key, and ScheduleSection draws them in the order given. The
 * semester's dates first pass through getSemesterOccurrences, which gets the host's time zone and
 * that of the context.
 */
import dayjs from 'dayjs'

import { DATE_FORMAT, DAY_FORMAT, TIME_FORMAT } from '@/api/core/dateFormats'
import type { BasicSession, SemesterOccurrence } from '@/api/records/sessions'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'
import { isKnownTimezone } from '@/host/timeZone/formatTimezone'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { TitledSection } from '@ui/cards/TitledSection'
import { Text } from '@ui/text/Text'

import { getSemesterOccurrences } from './getSemesterOccurrences'

export function CourseScheduleSection({ courseClasses }: Pick<BasicSession, 'courseClasses'>) {
  const { t } = useHostTranslation()

  return (
    <ScheduleSection
      title={t('Course Schedule', { wording: ['course'] })}
      lines={courseClasses.map(({ startsAt }) => ({
        key: startsAt,
        text: `${dayjs(startsAt).format(DATE_FORMAT)} • ${dayjs(startsAt).format(TIME_FORMAT)}`,
      }))}
    />
  )
}

export function SemesterScheduleSection({ occurrences }: { occurrences: SemesterOccurrence[] }) {
  const { t } = useHostTranslation()
  const { host } = useHost()
  const { timezone, defaultTimezone } = useHostContext()
  // A time zone name that isn't known is never passed on. The default takes its place, as it does
  // while there is no host or the host has no zone.
  const hostTimezone = host?.timeZone && isKnownTimezone(host.timeZone) ? host.timeZone : defaultTimezone

  // Only the day is put in capitals; the time keeps its format.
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

interface ScheduleSectionProps {
  title: string
  /**
   * Keys must be unique within a list: semester lines use the occurrence's id, course lines their
   * start.
   */
  lines: { key: string | number; text: string }[]
}

function ScheduleSection({ title, lines }: ScheduleSectionProps) {
  return (
    <TitledSection title={title}>
      {lines.map(({ key, text }) => (
        <Text key={key} variant="footnote">
          {text}
        </Text>
      ))}
    </TitledSection>
  )
}

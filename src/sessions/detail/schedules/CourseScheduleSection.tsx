/*
 * Lists the classes of a course, one line each with date and time, in the order in which the
 * record gives them.
 */
import dayjs from 'dayjs'

import { DATE_FORMAT, TIME_FORMAT } from '@/api/core/dateFormats'
import type { BasicSession } from '@/api/records/sessions'
import { useHostTranslation } from '@/host/wording/useHostTranslation'

import { ScheduleSection } from './ScheduleSection'

export function CourseScheduleSection({ courseClasses }: Pick<BasicSession, 'courseClasses'>) {
  const { t } = useHostTranslation()

  // The start also serves as the key, so it has to differ between the classes of a course.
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

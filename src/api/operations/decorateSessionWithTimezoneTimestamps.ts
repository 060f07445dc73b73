import dayjs from 'dayjs'

import '@/i18n/dates'

import type { WithTimezoneDates } from '@/api/records/sessions'

type DecorateSessionArgs<Timed> = {
  session: Timed
  /** Without one, the device's time zone counts. */
  timezone?: string
}

/** Adds the session's start and end on the clock of the chosen time zone. */
export const decorateSessionWithTimezoneTimestamps = <Timed extends { startsAt: string; endsAt: string }>({
  session,
  timezone,
}: DecorateSessionArgs<Timed>): WithTimezoneDates<Timed> => {
  const toTimezone = (instant: string) => (timezone ? dayjs(instant).tz(timezone) : dayjs(instant))

  return {
    ...session,
    startsAtInTimezoneDate: toTimezone(session.startsAt),
    endsAtInTimezoneDate: toTimezone(session.endsAt),
  }
}

/*
 * Extends the one dayjs instance that the app shares, purely as a side effect of being imported.
 * The imported localDates patches `format` before the plugins below wrap it, so it receives
 * patterns they have already expanded.
 */
import dayjs from 'dayjs'
import advancedFormat from 'dayjs/plugin/advancedFormat'
import duration from 'dayjs/plugin/duration'
import isSameOrAfter from 'dayjs/plugin/isSameOrAfter'
import localizedFormat from 'dayjs/plugin/localizedFormat'
import relativeTime from 'dayjs/plugin/relativeTime'
import timezone from 'dayjs/plugin/timezone'
import utc from 'dayjs/plugin/utc'
import weekday from 'dayjs/plugin/weekday'

import './localDates'
import './timeZoneDates'

// Comes before timezone, which relies on the UTC methods added here.
dayjs.extend(utc)
dayjs.extend(timezone)
dayjs.extend(weekday)
dayjs.extend(isSameOrAfter)
dayjs.extend(advancedFormat)
dayjs.extend(relativeTime)
dayjs.extend(duration)
dayjs.extend(localizedFormat)

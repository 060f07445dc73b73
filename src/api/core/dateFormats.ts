/** A day, as the server takes and gives it. */
export const API_DATE_FORMAT = 'YYYY-MM-DD'
/** The Z is literal: convert the time to UTC before formatting it. */
export const API_DATE_TIME_FORMAT = 'YYYY-MM-DDTHH:mm:ss.SSS[Z]'
export const API_DATE_TIME_WITH_TIMEZONE_FORMAT = 'YYYY-MM-DDTHH:mm:ssZ'

export const MONTH_YEAR_FORMAT = 'MM/YY'
export const DAY_FORMAT = 'ddd'
export const DAY_FORMAT_MIN = 'dd'
export const MONTH_DAY_FORMAT_NO_ORDINALS = 'MMM D'
export const MONTH_DAY_FORMAT_LONG = 'ddd, D MMM'
export const MONTH_SHORT_FORMAT = 'MMM'
export const MONTH_YEAR_FORMAT_LONG = 'MMM YYYY'

// These read differently in each language: dayjs takes them from the locale in use.
export const TIME_FORMAT = 'LT'
export const DATE_FORMAT_SIMPLE = 'l'
export const DATE_FORMAT = 'll'
export const DATE_TIME_FORMAT = 'lll'
export const DATE_TIME_FORMAT_LONG = 'llll'
export const DATE_TIME_FORMAT_NO_YEAR = 'ddd, D MMM, LT'

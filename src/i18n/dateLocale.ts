import dayjs from 'dayjs'

import type { EnabledLocale } from './locales'
import { isEnabledLocale } from './locales'

const loaders: Record<Exclude<EnabledLocale, 'en'>, () => Promise<unknown>> = {
  es: () => import('dayjs/locale/es'),
  fr: () => import('dayjs/locale/fr'),
  it: () => import('dayjs/locale/it'),
  de: () => import('dayjs/locale/de'),
}

/** Names of months and weekdays, the first day of the week and the date formats follow the shown language. */
export const setDateLocale = async (language: string) => {
  const locale = isEnabledLocale(language) ? language : 'en'
  if (locale !== 'en') await loaders[locale]()
  dayjs.locale(locale)
}

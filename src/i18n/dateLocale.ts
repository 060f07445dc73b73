import type { EnabledLocale } from './locales'

const loaders: Record<Exclude<EnabledLocale, 'en'>, () => Promise<unknown>> = {
  es: () => import('dayjs/locale/es'),
  fr: () => import('dayjs/locale/fr'),
  it: () => import('dayjs/locale/it'),
  de: () => import('dayjs/locale/de'),
}

/** Brings a language's names of months and weekdays, its first day of the week and its date formats. */
export const loadDateLocale = async (language: EnabledLocale) => {
  if (language !== 'en') await loaders[language]()
}

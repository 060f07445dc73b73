import type { TFunction } from 'i18next'

import { Locales } from '@/i18n/locales'

const names: Record<Locales, string> = {
  en: 'English',
  es: 'Spanish',
  fr: 'French',
  it: 'Italian',
  cs: 'Czech',
  pt: 'Portuguese',
  de: 'German',
  nl: 'Dutch',
  sv: 'Swedish',
}

/** Names a language in the current one; nothing for a code that isn't ours. */
export const formatLanguageCode = (code: string, t: TFunction) => {
  const locale = Object.values(Locales).find(known => known === code)
  return locale && t(names[locale])
}

import { loadCode } from '@shared/loadCode'
import type { BackendModule } from 'i18next'

import { loadDateLocale } from './dateLocale'
import type { EnabledLocale } from './locales'
import { isEnabledLocale } from './locales'
import { getOwnTexts } from './ownTexts'

export type TranslationTable = Record<string, string>

type Loader = () => Promise<{ default: TranslationTable }>

// English is part of the first bundle: every other language falls back to it.
const loaders: Record<Exclude<EnabledLocale, 'en'>, Loader> = {
  es: () => import('./locales/es.json'),
  fr: () => import('./locales/fr.json'),
  it: () => import('./locales/it.json'),
  de: () => import('./locales/de.json'),
}

/** Hands a language's table to i18next when that language is detected or chosen. */
export const translationBackend: BackendModule = {
  type: 'backend',
  init: () => undefined,
  read: (language, _namespace, callback) => {
    if (!isEnabledLocale(language) || language === 'en') return callback(null, {})
    const load = () => Promise.all([loaders[language](), loadDateLocale(language)])
    loadCode(load).then(
      ([table]) => callback(null, { ...table.default, ...getOwnTexts(language) }),
      failure => callback(failure, null),
    )
  },
}

import dayjs from 'dayjs'
import i18next from 'i18next'
import { initReactI18next } from 'react-i18next'

import { setPageLanguage } from '@/platform/locale/locale'

import './pluralRules'
import './dates'
import { languageDetector } from './languageDetector'
import { defaultLocale, enabledLocales } from './locales'
import english from './locales/en.json'
import { getOwnTexts } from './ownTexts'
import { placeholderFormat } from './placeholderFormat'
import { translationBackend } from './translations'

// Before any screen hears of the new language: what it renders then has its dates in that language.
i18next.on('languageChanged', language => {
  dayjs.locale(language)
  setPageLanguage(language)
})

/** Settles once the detector has read the stored choice, and the table of that language is there. */
export const textsReady = i18next
  .use(initReactI18next)
  .use(translationBackend)
  .use(languageDetector)
  .use(placeholderFormat)
  .init({
    resources: { en: { default: { ...english, ...getOwnTexts('en') } } },
    partialBundledLanguages: true,
    fallbackLng: defaultLocale,
    supportedLngs: [...enabledLocales],
    // Without it another one is loaded first, from the same table.
    ns: 'default',
    defaultNS: 'default',
    fallbackNS: 'default',
    // Keys are English texts: their dots and colons are ordinary characters.
    keySeparator: false,
    nsSeparator: false,
    interpolation: { escapeValue: false, alwaysFormat: true },
    returnNull: false,
    showSupportNotice: false,
  })

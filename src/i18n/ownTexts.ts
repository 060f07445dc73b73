import type { EnabledLocale } from './locales'
import texts from './ownTexts.json'

/** Texts that the shared translation tables lack or count wrongly, in one language. */
export const getOwnTexts = (locale: EnabledLocale) =>
  Object.fromEntries(Object.entries(texts).map(([key, translations]) => [key, translations[locale]]))

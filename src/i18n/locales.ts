export const Locales = {
  EN: 'en',
  ES: 'es',
  FR: 'fr',
  IT: 'it',
  CS: 'cs',
  PT: 'pt',
  SV: 'sv',
  NL: 'nl',
  DE: 'de',
} as const
export type Locales = (typeof Locales)[keyof typeof Locales]

/** The languages a member can choose, in the order of the settings' list. */
export const enabledLocales = [Locales.EN, Locales.ES, Locales.FR, Locales.DE, Locales.IT] as const
export type EnabledLocale = (typeof enabledLocales)[number]

export const defaultLocale = Locales.EN

export const isEnabledLocale = (code: string | null | undefined): code is EnabledLocale =>
  enabledLocales.some(locale => locale === code)

import type { LanguageDetectorAsyncModule } from 'i18next'

import { getDeviceLocale } from '@/platform/locale/locale'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

import { defaultLocale, isEnabledLocale } from './locales'

/** The device's language, read once: a change of it takes effect at the next start. */
const deviceLocale = getDeviceLocale().language.replace('_', '-')

const supportedDeviceLocale = isEnabledLocale(deviceLocale) ? deviceLocale : defaultLocale

/**
 * Answers the member's stored choice, else the device's language. A choice stays stored only while it
 * differs from what the device would show anyway, so that a member who picks the device's own language
 * follows the device again.
 */
export const languageDetector: LanguageDetectorAsyncModule = {
  type: 'languageDetector',
  async: true,
  detect: async () => {
    // The app waits for the answer: a store that can't be read holds no choice.
    const stored = await storage.read(StorageKey.USER_LOCALE).catch(() => undefined)
    return isEnabledLocale(stored) ? stored : supportedDeviceLocale
  },
  cacheUserLanguage: async language => {
    if (language === supportedDeviceLocale) await storage.remove(StorageKey.USER_LOCALE)
    else await storage.write(StorageKey.USER_LOCALE, language)
  },
}

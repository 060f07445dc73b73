import { getDeviceLocale } from '@/platform/locale/locale'

/** The device's language, read once: a change of it takes effect at the next start. */
export const deviceLocale = getDeviceLocale().language.replace('_', '-')

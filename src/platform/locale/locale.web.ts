/*
 * Derives language, country and units from the browser's first preferred language.
 */
import type { DeviceLocale, MeasurementSystem } from './types'

const COUNTRIES_WITH_MILES = ['US', 'LR', 'MM']

const getBrowserLocale = () => {
  const first = globalThis.navigator?.languages?.[0]
  // From "en-AU" comes the region "AU"; a bare "en" has none, so the country is empty and the
  // units are metric.
  return new Intl.Locale(first ?? 'en')
}

export const getDeviceLocale = (): DeviceLocale => {
  const { language, region } = getBrowserLocale()
  return { language, countryCode: region ?? '' }
}

export const setPageLanguage = (language: string) => {
  if (globalThis.document) document.documentElement.lang = language
}

export const getMeasurementSystem = (): MeasurementSystem => {
  const region = getBrowserLocale().region ?? ''
  if (region === 'GB') return 'uk'
  return COUNTRIES_WITH_MILES.includes(region) ? 'us' : 'metric'
}

import { getLocales } from 'expo-localization'

import type { DeviceLocale, MeasurementSystem } from './types'

export const getDeviceLocale = (): DeviceLocale => {
  const [first] = getLocales()
  return { language: first?.languageCode ?? '', countryCode: first?.regionCode ?? '' }
}

/** Only a page says which language its texts are in. */
export const setPageLanguage = (_language: string): void => undefined

export const getMeasurementSystem = (): MeasurementSystem => getLocales()[0]?.measurementSystem ?? 'metric'

import { getLocales } from 'expo-localization'

import type { DeviceLocale, MeasurementSystem } from './types'

export const getDeviceLocale = (): DeviceLocale => {
  const [first] = getLocales()
  return { language: first?.languageCode ?? '', countryCode: first?.regionCode ?? '' }
}

export const getMeasurementSystem = (): MeasurementSystem => getLocales()[0]?.measurementSystem ?? 'metric'

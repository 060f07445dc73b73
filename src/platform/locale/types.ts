export type DeviceLocale = {
  /** Language code, such as "en"; empty when the device reports none. */
  language: string
  countryCode: string
}

export type MeasurementSystem = 'metric' | 'us' | 'uk'

import { AsYouType, getCountries, getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/min'
import type { CountryCode, PhoneNumber } from 'libphonenumber-js/min'

import countryNames from './countryNames.json'

export interface PhoneEntry {
  /** Not known before the numbering rules are there. */
  country?: CountryCode
  /** The number as the field shows it. */
  text: string
  /** The same with its calling code and without anything but digits: "+12133734253". */
  value: string
}

const DEFAULT_COUNTRY = 'US'

export const getSupportedCountry = (code: string | null | undefined): CountryCode =>
  code && isSupportedCountry(code) ? code : DEFAULT_COUNTRY

/** A text that is still being corrected stays as it was typed. */
export const enterNumber = (typed: string, country: CountryCode, isCorrection = false): PhoneEntry => {
  const typing = new AsYouType(country)
  const formatted = typing.input(typed)
  const number = typing.getNumber()

  // Pasted or filled in with its calling code: shown like one typed for that country.
  if (typed.startsWith('+') && number?.isPossible()) {
    return {
      country: getCountryOf(number, country),
      text: number.formatNational(),
      value: number.number,
    }
  }
  return { country, text: isCorrection ? typed : formatted, value: typing.getNumberValue() ?? '' }
}

/** Several countries may share a calling code: the chosen one stays, else it is the largest. */
const getCountryOf = (number: PhoneNumber, chosen: CountryCode) => {
  const countries = number.getPossibleCountries()
  return countries.includes(chosen) ? chosen : (countries[0] ?? chosen)
}

export const getCallingCode = (country: CountryCode) => `+${getCountryCallingCode(country)}`

export interface Country {
  code: CountryCode
  name: string
  callingCode: string
}

// Phones cannot name countries themselves. The order is that of the names in the table.
const NAME_LANGUAGES = ['en', 'es', 'fr', 'it', 'de']

export const getCountryName = (country: CountryCode, language: string) => {
  const names: string[] = countryNames[country]
  return names[NAME_LANGUAGES.indexOf(language)] ?? names[0] ?? country
}

export const listCountries = (language: string): Country[] => {
  // Phones would make a new one for each `localeCompare`.
  const { compare } = new Intl.Collator(language)
  return getCountries()
    .map(code => ({ code, name: getCountryName(code, language), callingCode: getCallingCode(code) }))
    .sort((a, b) => compare(a.name, b.name))
}

/** Finds a country by the beginning of a word of its name or by its calling code. */
export const findCountries = (countries: Country[], search: string) => {
  const sought = simplify(search.trim())
  return countries.filter(
    ({ name, callingCode }) =>
      ` ${simplify(name)}`.includes(` ${sought}`) ||
      callingCode.startsWith(sought) ||
      callingCode.slice(1).startsWith(sought),
  )
}

/** Without capitals and accents. */
const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()

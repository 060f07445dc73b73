/*
 * Makes up a person from a number by walking two lists of names, which needs no storage and no
 * chance.
 */
import type { Account } from './people'
import { PICTURES } from './pictures'

const FIRST_NAMES = [
  'Alex',
  'Bea',
  'Carlos',
  'Dina',
  'Emil',
  'Farah',
  'Gus',
  'Hana',
  'Ivo',
  'Jada',
  'Kofi',
  'Liv',
]
const LAST_NAMES = ['Moss', 'Adler', 'Reyes', 'Okafor', 'Lund', 'Park', 'Silva']

/** Somebody who trains here, always the same for the same number. */
export const stranger = (number: number): Account => {
  // Twelve first and seven last names share no divisor, so a full name comes back only after 84
  // numbers. 85 is named like 1, but has its own id.
  const firstName = FIRST_NAMES[number % FIRST_NAMES.length] ?? ''
  const lastName = LAST_NAMES[number % LAST_NAMES.length] ?? ''
  return { id: 9000 + number, firstName, lastName, pictureUrl: PICTURES.portrait(`${firstName} ${lastName}`) }
}

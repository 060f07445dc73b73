import type { Account } from '../people'
import { PICTURES } from '../pictures'
import type { World } from '../world'
import { findBooking } from './bookings'
import type { StoredSession } from './storedSession'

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
  const firstName = FIRST_NAMES[number % FIRST_NAMES.length] ?? ''
  const lastName = LAST_NAMES[number % LAST_NAMES.length] ?? ''
  return { id: 9000 + number, firstName, lastName, pictureUrl: PICTURES.portrait(`${firstName} ${lastName}`) }
}

export const participantsOf = (world: World, session: StoredSession, accounts: Account[]): Account[] => [
  ...accounts.filter(account => findBooking(world, session, account.id)),
  ...Array.from({ length: session.othersBooked }, (_, index) => stranger(session.id + index)),
]

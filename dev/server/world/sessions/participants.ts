/*
 * Lists who comes: the given accounts with a place of their own, then one stranger for each of
 * `othersBooked`, numbered from the session id.
 */
import type { Account } from '../people'
import { stranger } from '../strangers'
import type { World } from '../world'
import { findBooking } from './bookings'
import type { StoredSession } from './storedSession'

export const participantsOf = (world: World, session: StoredSession, accounts: Account[]): Account[] => [
  ...accounts.filter(account => findBooking(world, session, account.id)),
  ...Array.from({ length: session.othersBooked }, (_, index) => stranger(session.id + index)),
]

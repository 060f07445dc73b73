/*
 * Runs findMissingClasses over a table of passwords and requirements, and compares the classes it
 * reports as missing.
 */
import { findMissingClasses } from './characterClasses'

const all = { numbers: true, lowercase: true, uppercase: true, symbols: true }

it.each([
  ['nothing is required', 'a', undefined, []],
  ['all are there', 'aB1-', all, []],
  ['some are missing, in the order of the message', 'abc', all, ['numbers', 'uppercase', 'symbols']],
  ['accented letters and a blank count for none', 'éÉ 1', all, ['lowercase', 'uppercase', 'symbols']],
  ['only the required ones count', 'abc', { numbers: true, uppercase: false }, ['numbers']],
])('%s', (_, password, required, missing) => {
  // Compares arrays in order, so a changed order of the classes can fail here too.
  expect(findMissingClasses(password, required)).toEqual(missing)
})

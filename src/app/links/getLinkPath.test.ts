/*
 * Pins down which short paths become checkout paths: extra segments and queries are dropped, and a
 * zero, absent or non-numeric id gives undefined.
 */
import { getLinkPath } from './getLinkPath'

it.each([
  ['s/12', 'checkout/session/12'],
  ['m/7', 'checkout/membership/7'],
  ['s/12/more', 'checkout/session/12'],
  ['s/12?utm_source=mail', 'checkout/session/12'],
  ['s/0', undefined],
  ['s/abc', undefined],
  ['s/12abc', undefined],
  ['s/', undefined],
  ['x/12', undefined],
  ['reset-password', undefined],
])('%s is short for %s', (path, linkPath) => expect(getLinkPath(path)).toBe(linkPath))

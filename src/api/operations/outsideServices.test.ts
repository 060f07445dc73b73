/*
 * Checks that a version is found amid other markup, in either kind of quotes and with two or three
 * closing brackets, and that words in its place give undefined.
 */
import { findVersionInStorePage } from './outsideServices'

it.each([
  ['[1],[[["1.2.3"]],[2]]', '1.2.3'],
  ["[[['10.4']]],", '10.4'],
  ['[[["Varies with device"]]],', undefined],
])('reads the version in a store page that holds %s', (page, version) => {
  expect(findVersionInStorePage(`<html>${page}</html>`)).toBe(version)
})

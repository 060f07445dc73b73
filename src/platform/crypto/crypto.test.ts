/*
 * Checks the base64 pair against Node's Buffer, reading each text as Latin-1, one byte per
 * character, and checks the shape of random identifiers.
 */
import { decodeBase64, encodeBase64 } from './base64'
import { randomUuid } from './randomUuid'

it.each(['', 'a', 'ab', 'abc', 'client:secret', '\u0000\u00ff\u0080'])('encodes and decodes %j', text => {
  const encoded = Buffer.from(text, 'latin1').toString('base64')
  expect(encodeBase64(text)).toBe(encoded)
  expect(decodeBase64(encoded)).toBe(text)
})

it('makes identifiers of version 4', () => {
  expect(randomUuid()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/)
})

/*
 * Checks two things about signatures: which of them count as given, and what SVG path data a
 * stroke yields. For the latter a stroke first goes through the dot adjustment, then through the
 * string builder.
 */
import { adjustSinglePointPath, generatePathSvgString, isSignatureValid } from './signature'

const stroke = { points: [{ x: 10, y: 20.5 }] }

it.each([
  ['no name and no drawing', { name: null, handwritten: null }, false],
  ['a name of blanks', { name: '  ', handwritten: null }, false],
  ['a typed name', { name: ' Robin Vale ', handwritten: null }, true],
  ['a drawing without strokes', { name: null, handwritten: { paths: [] } }, false],
  ['one stroke', { name: null, handwritten: { paths: [stroke] } }, true],
])('a signature with %s counts: %s', (_, signature, isValid) => {
  expect(isSignatureValid(signature)).toBe(isValid)
})

it('draws a tap as a dot, and a line as it is', () => {
  // A browser tells the place of a tap twice.
  for (const tap of [stroke, { points: [...stroke.points, ...stroke.points] }]) {
    // The point 10,20.5 is widened by 0.5 to each side: x runs from 9.5 to 10.5, y from 20 to 21.
    expect(generatePathSvgString(adjustSinglePointPath(tap))).toBe('M9.5,20 L10.5,20 L10.5,20 L10.5,21')
  }
  // Its second point differs from the first, so the path passes through unchanged.
  const line = { points: [...stroke.points, { x: 1, y: 2 }] }
  expect(generatePathSvgString(adjustSinglePointPath(line))).toBe('M10,20.5 L1,2')
})

/** A number from 0 to 1. */
export type Random = () => number

/** The same name always gives the same numbers. */
export const randomFrom = (name: string): Random => {
  // "A" gives 7 * 8191 + 65 = 57402. Taking the remainder at each letter keeps the products small
  // enough to be exact.
  let state = [...name].reduce((sum, letter) => (sum * 8191 + letter.charCodeAt(0)) % 2147483647, 7)
  // The state stays below the divisor, so a result never reaches 1 and can be scaled to an index.
  return () => (state = (state * 48271) % 2147483647) / 2147483647
}

export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

/**
 * Indexes start at 0: a count of 4 draws 0 to 3.
 */
export const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('')

/**
 * Positions and radius are rounded, so callers may pass fractions: a radius of 16.8 becomes 17.
 */
export const circle = (x: number, y: number, radius: number, colour: string, opacity = 1) =>
  `<circle cx="${Math.round(x)}" cy="${Math.round(y)}" r="${Math.round(radius)}" fill="${colour}" fill-opacity="${opacity}"/>`

/**
 * The stroke lies half inside and half outside the radius: radius 56 with width 24 covers 44 to
 * 68.
 */
export const ring = (x: number, y: number, radius: number, colour: string, width: number, opacity = 1) =>
  `<circle cx="${Math.round(x)}" cy="${Math.round(y)}" r="${Math.round(radius)}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}"/>`

/**
 * Nothing is rounded here, unlike in `circle`; a `round` of 0 gives square corners.
 */
export const box = (x: number, y: number, width: number, height: number, colour: string, round = 8) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${colour}"/>`

export const area = (path: string, colour: string) => `<path d="${path}" fill="${colour}"/>`

/** A round-ended stroke: limbs, strings, steam. */
export const line = (path: string, colour: string, width: number, opacity = 1) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"/>`

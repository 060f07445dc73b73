/**
 * Converts between byte strings and base64, three bytes to four characters and back.
 */
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/'

/** The standard `btoa`, for script runtimes that lack it: one character is one byte. */
export const encodeBase64 = (text: string): string => {
  const bytes = Array.from({ length: text.length }, (_, index) => text.charCodeAt(index))
  if (bytes.some(byte => byte > 0xff)) throw new Error('Only characters up to U+00FF can be encoded')

  let encoded = ''
  for (let start = 0; start < bytes.length; start += 3) {
    // "Ma" is 77 and 97, whose bits split into 19, 22 and 4, giving "TWE=". A missing byte counts
    // as 0 in the group and shows as "=" in the text.
    const [first = 0, second, third] = bytes.slice(start, start + 3)
    const group = (first << 16) | ((second ?? 0) << 8) | (third ?? 0)
    encoded += ALPHABET.charAt(group >> 18) + ALPHABET.charAt((group >> 12) & 63)
    encoded += second === undefined ? '=' : ALPHABET.charAt((group >> 6) & 63)
    encoded += third === undefined ? '=' : ALPHABET.charAt(group & 63)
  }
  return encoded
}

/** The standard `atob`, for script runtimes that lack it. */
export const decodeBase64 = (encoded: string): string => {
  const compact = encoded.replace(/[\t\n\f\r ]/g, '')
  // Padding may be absent, but it's removed only when the length is a multiple of 4; a "=" left
  // over fails the next check. So does a single digit left over, whose 6 bits can't fill a byte.
  const digits = compact.length % 4 === 0 ? compact.replace(/={1,2}$/, '') : compact
  if (digits.length % 4 === 1 || /[^A-Za-z0-9+/]/.test(digits)) throw new Error('Not a base64 text')

  let decoded = ''
  let bits = 0
  let bitCount = 0
  for (const digit of digits) {
    // The mask cuts off bits already written out; at most 12 are still needed. Leftover bits at
    // the end are dropped, as the last 2 of "TWE=".
    bits = ((bits << 6) | ALPHABET.indexOf(digit)) & 0xffff
    bitCount += 6
    if (bitCount >= 8) {
      bitCount -= 8
      decoded += String.fromCharCode((bits >> bitCount) & 0xff)
    }
  }
  return decoded
}

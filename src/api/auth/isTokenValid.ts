/** A token this close to its end might run out on the way to the server. */
const MARGIN_MS = 30_000

const ISO_DATE_TIME = /^\d{4}-\d{2}-\d{2}[T ]\d{2}:\d{2}/

export const isTokenValid = (expiresAt: unknown): boolean =>
  typeof expiresAt === 'string' &&
  ISO_DATE_TIME.test(expiresAt) &&
  Date.parse(expiresAt) - MARGIN_MS >= Date.now()

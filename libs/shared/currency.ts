/** For hosts whose record names no currency. */
export const DEFAULT_CURRENCY = 'USD'

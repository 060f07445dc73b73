// How long, in milliseconds, fetched data counts as fresh. Without a stale time it's stale at once.
export const STALE_TIME_1MIN = 60_000
export const STALE_TIME_5MIN = 300_000
export const STALE_TIME_15MIN = 900_000
export const STALE_TIME_1HOUR = 3_600_000
export const STALE_TIME_INFINITE = Infinity

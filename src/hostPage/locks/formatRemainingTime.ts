/**
 * Writes seconds as minutes and two-digit seconds: 65 becomes "1:05".
 */
const SECONDS_PER_MINUTE = 60

/** 75 seconds are "1:15". */
export const formatRemainingTime = (seconds: number) =>
  `${Math.floor(seconds / SECONDS_PER_MINUTE)}:${String(seconds % SECONDS_PER_MINUTE).padStart(2, '0')}`

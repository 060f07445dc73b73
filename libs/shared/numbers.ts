/** Rounds to two decimals, halves up. */
export const roundNumber = (value: number) => Math.round(value * 100) / 100

/** Scores are kept with a decimal point: charts and leaderboards count nothing behind a comma. */
export const toKeptScore = (typed: string) => typed.replaceAll(',', '.')

export const getDecimalSeparator = (language: string) => new Intl.NumberFormat(language).format(1.1).charAt(1)

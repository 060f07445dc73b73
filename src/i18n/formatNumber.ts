import i18next from 'i18next'

/** A number with the decimal sign of the app's language; thousands stay together. */
export const formatNumber = (value: number, language = i18next.language) =>
  Number.isInteger(value)
    ? String(value)
    : value.toLocaleString(language, { useGrouping: false, maximumFractionDigits: 4 })

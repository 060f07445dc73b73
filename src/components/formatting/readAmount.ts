/** A typed amount of money, with a decimal point or comma; nothing for a text that is none. */
export const readAmount = (text: string): number | undefined => {
  const typed = text.trim()
  // Nobody can tell whether "1,000" is one or a thousand.
  if (!/\d/.test(typed) || !isAmountInProgress(typed)) return undefined
  return Number(typed.replace(',', '.'))
}

/** What may stand in a field for an amount while it's being typed. */
export const isAmountInProgress = (text: string) => /^\d*(?:[.,]\d{0,2})?$/.test(text)

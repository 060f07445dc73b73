/** A typed amount of money, with a decimal point or comma; nothing for a text that is none. */
export const readAmount = (text: string): number | undefined => {
  const amount = Number(text.trim().replace(',', '.'))
  return text.trim() === '' || Number.isNaN(amount) ? undefined : amount
}

/** What may stand in a field for an amount while it's being typed. */
export const isAmountInProgress = (text: string) => /^\d*(?:[.,]\d{0,2})?$/.test(text)

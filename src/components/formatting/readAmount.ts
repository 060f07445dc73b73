import { getMinorDigits } from '@shared/currency'

/** A typed amount of money, with a decimal point or comma; nothing for a text that is none. */
export const readAmount = (text: string, currency?: string | null): number | undefined => {
  const typed = text.trim()
  // Nobody can tell whether "1,000" is one or a thousand.
  if (!/\d/.test(typed) || !isAmountInProgress(typed, currency)) return undefined
  return Number(typed.replace(',', '.'))
}

/** What may stand in a field for an amount while it's being typed: as many decimals as the currency has. */
export const isAmountInProgress = (text: string, currency?: string | null) => {
  const [whole = '', decimals, ...rest] = text.split(/[.,]/)
  const digits = getMinorDigits(currency)
  return (
    /^\d*$/.test(whole + (decimals ?? '')) &&
    rest.length === 0 &&
    (decimals === undefined || (digits > 0 && decimals.length <= digits))
  )
}

const MOST = 1_000_000

/** What is wrong with the amount; nothing when it can be paid in. */
export const getAmountError = (amount: number) => {
  if (!Number.isInteger(amount)) return 'Amount has to be an integer'
  return amount < 1 || amount > MOST ? 'Invalid amount' : undefined
}

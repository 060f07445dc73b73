import { Mismatch } from '../../http/fields'
import { roundMoney } from '../memberships/wallet'

const HALF_A_CENT = 0.005

/** A price that isn't the server's own is the app's fault: the member was shown another one. */
export const checkPrice = (name: string, sent: number | undefined, own: number) => {
  if (sent !== undefined && Math.abs(sent - own) < HALF_A_CENT) return
  throw new Mismatch(`body.${name}: the price is ${roundMoney(own)}, got ${sent ?? 'nothing'}`)
}

export const checkPriceRules = (sent: number[] | undefined, own: { id: number }[]) => {
  const ids = own.map(({ id }) => id)
  if (sent?.length === ids.length && ids.every(id => sent.includes(id))) return
  throw new Mismatch(`body.appliedPriceRuleIds: expected [${ids.join()}], got [${sent?.join() ?? ''}]`)
}

/** The amount that the member chose, between the two bounds. */
export const checkChosenPrice = (
  chosen: number | undefined,
  bounds: { min: number | null; max: number | null } | undefined,
) => {
  const isRight = bounds
    ? chosen !== undefined && chosen >= (bounds.min ?? 0) && chosen <= (bounds.max ?? Infinity)
    : chosen === undefined
  if (isRight) return
  const wanted = bounds ? `an amount from ${bounds.min} to ${bounds.max}` : 'none'
  throw new Mismatch(`body.userSelectedDynamicPriceInCurrency: expected ${wanted}, got ${chosen ?? 'none'}`)
}

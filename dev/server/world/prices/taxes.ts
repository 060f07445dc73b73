import { PaymentMethodTypes } from '@/api/enumerations/entities'

import { rulesOf } from '../hosts'
import { roundMoney } from '../memberships/wallet'
import type { World } from '../world'

/** The tax in an amount, or on top of it where the host's prices come without. */
export const taxOf = (world: World, hostId: number, amount: number) => {
  const { vatInPercent, isTaxAdded } = rulesOf(world, hostId)
  const factor = 1 + vatInPercent / 100
  const includingVat = isTaxAdded ? roundMoney(amount * factor) : amount
  const excludingVat = isTaxAdded ? amount : roundMoney(amount / factor)
  return {
    includingVat,
    excludingVat,
    vatAmount: roundMoney(includingVat - excludingVat),
    vatRateInPercent: vatInPercent,
  }
}

export const cardFeeOf = (world: World, hostId: number, amount: number) => {
  const { cardFeeInPercent, cardFeeInCurrency } = rulesOf(world, hostId)
  return amount > 0 ? roundMoney((amount * cardFeeInPercent) / 100 + cardFeeInCurrency) : 0
}

export type Price = {
  /** After discount, without added tax and fees: as purchases send it. */
  price: number
  discount?: number
}

const withTax = (world: World, hostId: number, { price, discount = 0 }: Price) =>
  taxOf(world, hostId, price + discount).includingVat - taxOf(world, hostId, discount).includingVat

/** What is charged in the end. */
export const totalOf = (world: World, hostId: number, price: Price, paidBy?: PaymentMethodTypes) => {
  const amount = withTax(world, hostId, price)
  const fee = paidBy === PaymentMethodTypes.CARD ? cardFeeOf(world, hostId, amount) : 0
  return roundMoney(amount + fee)
}

/** Money credits carry no tax, except where the host takes it from them too. */
export const creditsFor = (world: World, hostId: number, price: Price) => {
  const host = world.hosts.find(({ id }) => id === hostId)
  const isTaxed = host?.taxSettings?.isVatAppliedToMoneyCreditPurchases
  return roundMoney(isTaxed ? withTax(world, hostId, price) : price.price)
}

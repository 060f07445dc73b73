import { PaymentMethodTypes } from '@/api/enumerations/entities'
import { PaymentStatus } from '@/api/enumerations/payments'
import { PaymentProcessor, ResponseStatus } from '@/api/enumerations/wire'
import type { PaymentResponse, PaymentTransactionStatus, SentPaymentMethod } from '@/api/records/payments'

import { found, refuse } from '../http/refusal'
import type { World } from './world'

type Purchased = { id: number }

export type Transaction = {
  id: number
  price: number
  status: PaymentStatus
  /** It settles after so many questions about it; one that waits for the member's answer never does by itself. */
  questionsLeft: number
  items: Purchased[]
  complete: () => Purchased[]
}

export type Payment = {
  price: number
  paymentMethod?: SentPaymentMethod
  paymentProcessor?: PaymentProcessor
}

/** The last digits of a card decide what its bank does. */
const CARD_ENDING = { DECLINED: '0002', ASKS_THE_MEMBER: '3155' }

const QUESTIONS_UNTIL_SETTLED = 2

/** Takes a payment. `complete` makes what was bought, now or once the money is there. */
export const pay = <Item extends Purchased>(
  world: World,
  { price, paymentMethod, paymentProcessor }: Payment,
  complete: () => Item[],
): PaymentResponse<Item> => {
  const isYappy = paymentProcessor === PaymentProcessor.YAPPY
  const isFree = price === 0 || (!paymentMethod && !isYappy)
  const cardId = paymentMethod && 'id' in paymentMethod ? (paymentMethod.id ?? '') : ''
  if (cardId.endsWith(CARD_ENDING.DECLINED)) throw refuse(402, 'Your card was declined.')

  if (isYappy || cardId.endsWith(CARD_ENDING.ASKS_THE_MEMBER)) {
    const { id } = openTransaction(world, price, complete, Infinity)
    return {
      status: isYappy
        ? ResponseStatus.REDIRECT_TO_EXTERNAL_CHECKOUT_STATUS
        : ResponseStatus.REDIRECT_RESPONSE_STATUS,
      payload: { redirectToUrl: `/pay/${id}`, paymentTransactionId: id },
    }
  }
  if (isFree || (paymentMethod?.type === PaymentMethodTypes.CARD && cardId)) {
    const [item] = complete()
    return { status: ResponseStatus.SUCCESS_RESPONSE_STATUS, payload: item }
  }
  // The device confirms wallets and bank accounts itself.
  const { id } = openTransaction(world, price, complete, QUESTIONS_UNTIL_SETTLED)
  return {
    status: ResponseStatus.REQUIRES_PAYMENT_METHOD_STATUS,
    payload: { clientSecret: `pi_${id}_secret_local`, paymentTransactionId: id },
  }
}

const openTransaction = (world: World, price: number, complete: () => Purchased[], questionsLeft: number) => {
  const transaction: Transaction = {
    id: world.newId(),
    price,
    status: PaymentStatus.PENDING,
    questionsLeft,
    items: [],
    complete,
  }
  world.transactions.push(transaction)
  return transaction
}

const findTransaction = (world: World, id: number) =>
  found(
    world.transactions.find(transaction => transaction.id === id),
    'Payment',
  )

export const askForTransaction = (world: World, id: number): PaymentTransactionStatus => {
  const transaction = findTransaction(world, id)
  transaction.questionsLeft -= 1
  if (transaction.questionsLeft <= 0) settle(world, id, true)
  const { status, items } = transaction
  return { status, items, purchasedItemsCount: items.length }
}

export const settle = (world: World, id: number, isPaid: boolean) => {
  const transaction = findTransaction(world, id)
  if (transaction.status !== PaymentStatus.PENDING) return transaction
  transaction.status = isPaid ? PaymentStatus.SUCCEEDED : PaymentStatus.FAILED
  if (isPaid) transaction.items = transaction.complete()
  return transaction
}

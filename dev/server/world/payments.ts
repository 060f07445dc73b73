import { PaymentMethodTypes } from '@/api/enumerations/entities'
import { PaymentStatus } from '@/api/enumerations/payments'
import { PaymentProcessor, ResponseStatus } from '@/api/enumerations/wire'
import type { PaymentResponse, PaymentTransactionStatus, SentPaymentMethod } from '@/api/records/payments'

import { Mismatch } from '../http/fields'
import { Refusal, found, refuse } from '../http/refusal'
import { rulesOf } from './hosts'
import { paymentAccountsOf } from './paymentAccounts'
import { type Price, totalOf } from './prices/taxes'
import type { PlayedPayment, Purchased, Transaction } from './transactions'
import type { World } from './world'

export type Payment = Price & {
  hostId: number
  paymentMethod?: SentPaymentMethod
  paymentProcessor?: PaymentProcessor
  stripeConnectedAccountId?: number
  /** Nothing comes on top. */
  isWithoutExtras?: boolean
}

const { SUCCESS_RESPONSE_STATUS, REDIRECT_RESPONSE_STATUS, REQUIRES_PAYMENT_METHOD_STATUS } = ResponseStatus
const { REDIRECT_TO_EXTERNAL_CHECKOUT_STATUS } = ResponseStatus

/** The last digits of a card decide what its bank does. */
const PLAYED_BY_CARDS: Record<string, PlayedPayment> = {
  '0002': { answer: 'declined' },
  // Asks the member on a page of its own, and waits for the answer there.
  '3155': { answer: REDIRECT_RESPONSE_STATUS, questions: Infinity },
  '3220': { answer: REQUIRES_PAYMENT_METHOD_STATUS },
  '0341': { answer: REQUIRES_PAYMENT_METHOD_STATUS, outcome: PaymentStatus.FAILED },
}

const playUsually = ({ price, paymentMethod, paymentProcessor }: Payment): PlayedPayment => {
  if (paymentProcessor === PaymentProcessor.YAPPY) {
    return { answer: REDIRECT_TO_EXTERNAL_CHECKOUT_STATUS, questions: Infinity }
  }
  if (!paymentMethod) return {}
  const cardId = 'id' in paymentMethod ? (paymentMethod.id ?? '') : ''
  const played = PLAYED_BY_CARDS[cardId.slice(-4)]
  if (played) return played
  // The device confirms wallets and bank accounts itself.
  const isConfirmed = price === 0 || (paymentMethod.type === PaymentMethodTypes.CARD && cardId)
  return isConfirmed ? {} : { answer: REQUIRES_PAYMENT_METHOD_STATUS }
}

/** Takes a payment. `complete` makes what was bought, now or once the money is there. */
export const pay = <Item extends Purchased>(
  world: World,
  payment: Payment,
  complete: () => Item[],
): PaymentResponse<Item> => {
  checkMeans(world, payment)
  const { hostId, price, paymentMethod, paymentProcessor } = payment
  const hasMeans = paymentMethod !== undefined || paymentProcessor === PaymentProcessor.YAPPY
  const total = payment.isWithoutExtras ? price : totalOf(world, hostId, payment, paymentMethod?.type)
  const completePaid = () => {
    // Nobody pays for what can't be had.
    const bought = complete()
    if (hasMeans && total > 0) world.receipts.push({ hostId, price, total })
    return bought
  }

  // What costs nothing and names no card never reaches a bank.
  const played = hasMeans ? world.playedPayments.shift() : undefined
  const { answer = SUCCESS_RESPONSE_STATUS, ...course } = played ?? playUsually(payment)
  if (answer === 'declined') throw refuse(402, 'Your card was declined.')
  if (answer === SUCCESS_RESPONSE_STATUS) return { status: answer, payload: completePaid()[0] }

  const { id } = openTransaction(world, total, course, completePaid)
  if (answer === REQUIRES_PAYMENT_METHOD_STATUS) {
    return { status: answer, payload: { clientSecret: `pi_${id}_secret_local`, paymentTransactionId: id } }
  }
  return { status: answer, payload: { redirectToUrl: `/pay/${id}`, paymentTransactionId: id } }
}

/** A payment that no bank could take is the app's fault. */
const checkMeans = (world: World, payment: Payment) => {
  const { hostId, price, paymentMethod, paymentProcessor, stripeConnectedAccountId: accountId } = payment
  const type = paymentProcessor === PaymentProcessor.YAPPY ? PaymentMethodTypes.YAPPY : paymentMethod?.type
  if (!type) {
    if (price > 0) throw new Mismatch(`body.paymentMethod: ${price} to pay, and nothing to pay it with`)
    return
  }
  if (!rulesOf(world, hostId).paymentMethods.includes(type)) {
    throw new Mismatch(`body.paymentMethod: this host takes no ${type}`)
  }
  if (paymentMethod && price > 0 && !paymentAccountsOf(world, hostId).some(({ id }) => id === accountId)) {
    throw new Mismatch(`body.stripeConnectedAccountId: ${accountId} is no account of this host`)
  }
}

const openTransaction = (
  world: World,
  total: number,
  {
    outcome = PaymentStatus.SUCCEEDED,
    questions = 1,
    meanwhile = PaymentStatus.PENDING,
  }: Omit<PlayedPayment, 'answer'>,
  complete: () => Purchased[],
) => {
  const transaction: Transaction = {
    id: world.newId(),
    total,
    status: meanwhile,
    outcome,
    questionsLeft: questions,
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
  if (transaction.questionsLeft <= 0) settle(world, id, transaction.outcome)
  transaction.questionsLeft -= 1
  const { status, items } = transaction
  return { status, items, purchasedItemsCount: items.length }
}

/** Without the money nothing is handed over; what is still unpaid or on its way is booked all the same. */
const HANDS_OVER: PaymentStatus[] = [PaymentStatus.SUCCEEDED, PaymentStatus.PENDING, PaymentStatus.UNPAID]

export const settle = (world: World, id: number, outcome: PaymentStatus) => {
  const transaction = findTransaction(world, id)
  const isOpen =
    transaction.status === PaymentStatus.PENDING || transaction.status === PaymentStatus.INCOMPLETE
  if (!isOpen || transaction.items.length > 0) return
  try {
    if (HANDS_OVER.includes(outcome)) transaction.items = transaction.complete()
    transaction.status = outcome
  } catch (error) {
    if (!(error instanceof Refusal)) throw error
    // It was there when the member pressed, and is gone: no money is taken.
    transaction.status = PaymentStatus.FAILED
  }
}

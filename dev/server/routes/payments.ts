import { PurchaseTypes } from '@/api/enumerations/payments'

import { decimal, integer, oneOf, optional, record } from '../http/fields'
import { found } from '../http/refusal'
import { memberApi, pageApi, rootApi } from '../http/routes'
import { rulesOf } from '../world/hosts'
import { roundMoney } from '../world/memberships/wallet'
import { askForTransaction, settle } from '../world/payments'

const id = optional(integer)

const page = (title: string, content: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{font:18px system-ui;display:grid;place-items:center;min-height:90vh;text-align:center}a{display:block;margin:16px;padding:14px 32px;border-radius:12px;background:#6360e1;color:#fff;text-decoration:none}a+a{background:#eee;color:#222}</style>
<main><h1>${title}</h1>${content}</main>`

export const paymentRoutes = [
  memberApi.get(
    'payment-transactions/:transactionId',
    { query: { purchaseType: oneOf(...Object.values(PurchaseTypes)) } },
    ({ world, ids }) => askForTransaction(world, ids.transactionId),
  ),
  rootApi.post(
    'api/vat/calculate',
    {
      body: record({
        price: decimal,
        hostId: integer,
        homeLocationId: id,
        sessionId: id,
        appointmentServiceId: id,
        membershipId: id,
        videoId: id,
        courseId: id,
        productId: id,
      }),
    },
    ({ body: { price, hostId } }) => {
      const { vatInPercent } = rulesOf({ id: hostId })
      // The hosts' prices include the tax.
      const excludingVat = roundMoney(price / (1 + vatInPercent / 100))
      return {
        includingVat: price,
        excludingVat,
        vatAmount: roundMoney(price - excludingVat),
        vatRateInPercent: vatInPercent,
      }
    },
  ),

  // Where the bank or an outside checkout asks the member.
  pageApi.get('pay/:transactionId', {}, ({ world, ids }) => {
    const transaction = found(
      world.transactions.find(({ id: transactionId }) => transactionId === ids.transactionId),
      'Payment',
    )
    return page(
      'Confirm your payment',
      `<p>${transaction.price.toFixed(2)}</p>
<a href="/pay/${transaction.id}/confirmed">Confirm</a><a href="/pay/${transaction.id}/declined">Decline</a>`,
    )
  }),
  pageApi.get('pay/:transactionId/:answer', {}, ({ world, ids }) => {
    settle(world, ids.transactionId, ids.answer === 'confirmed')
    return page(
      `Payment ${ids.answer === 'confirmed' ? 'confirmed' : 'declined'}`,
      '<p>You can return to the app.</p>',
    )
  }),
]

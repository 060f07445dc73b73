/*
 * Shows a payment to the member and records the answer. The first page finds the transaction in
 * world and links to the second route, which settles it as succeeded or failed; the app can ask
 * for the same transaction by id. A separate route works out tax for a price and host.
 */
import { PaymentStatus, PurchaseTypes } from '@/api/enumerations/payments'

import { decimal, flag, integer, oneOf, optional, record } from '../http/fields'
import { found } from '../http/refusal'
import { memberApi, pageApi, rootApi } from '../http/routes'
import { askForTransaction, settle } from '../world/payments'
import { taxOf } from '../world/prices/taxes'

/**
 * The tax route accepts these item ids but reads only hostId and price.
 */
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
        isGiftCard: optional(flag),
      }),
    },
    ({ world, body }) => taxOf(world, body.hostId, body.price),
  ),

  // Where the bank or an outside checkout asks the member.
  pageApi.get('pay/:transactionId', {}, ({ world, ids }) => {
    // The inner id is renamed to keep it apart from the module's id field.
    const transaction = found(
      world.transactions.find(({ id: transactionId }) => transactionId === ids.transactionId),
      'Payment',
    )
    // The total is shown with two decimals, so 12.5 reads 12.50. The last part of each link
    // becomes the answer in the route below.
    return page(
      'Confirm your payment',
      `<p>${transaction.total.toFixed(2)}</p>
<a href="/pay/${transaction.id}/confirmed">Confirm</a><a href="/pay/${transaction.id}/declined">Decline</a>`,
    )
  }),
  pageApi.get('pay/:transactionId/:answer', {}, ({ world, ids }) => {
    // Anything but the exact word confirmed settles the payment as failed.
    const isConfirmed = ids.answer === 'confirmed'
    settle(world, ids.transactionId, isConfirmed ? PaymentStatus.SUCCEEDED : PaymentStatus.FAILED)
    return page(`Payment ${isConfirmed ? 'confirmed' : 'declined'}`, '<p>You can return to the app.</p>')
  }),
]

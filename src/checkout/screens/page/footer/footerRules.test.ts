/*
 * Checks which action getPayAction picks when several conditions hold at once, with rows that fix
 * the precedence of its checks.
 */
import { PaymentType } from '@/api/enumerations/entities'
import type { CheckoutContextValue } from '@/checkout/core/checkoutValue'
import { appointmentOf, sessionOf } from '@/checkout/core/testing/entities'

import { getPayAction } from './footerRules'

const { CARD, PAY_LATER } = PaymentType
const keepsCard = appointmentOf({ selectedService: { isCardOnFileRequired: true } })

// Each row's cart is spread last, so it replaces the default session and card. The last row is
// free and paid later, yet expects "now".
it.each([
  ['now', {}, {}],
  ['for-free', { isFreeBooking: true }, {}],
  ['join-waitlist', { isFreeBooking: true, isWaitlistJoin: true }, {}],
  ['pay-later', {}, { paymentType: PAY_LATER }],
  ['now', { isFreeBooking: true }, { entity: keepsCard, paymentType: PAY_LATER }],
])('the button says %s for %j', (action, derivedData, cart) =>
  expect(
    getPayAction(
      { derivedData, cart: { entity: sessionOf({}), paymentType: CARD, ...cart } } as CheckoutContextValue,
      false,
    ),
  ).toBe(action),
)

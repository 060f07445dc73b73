import { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { MemberCard } from '@/api/records/cards'

import { HOST } from './hosts'
import { ACCOUNT } from './people'

export type SavedCard = MemberCard & {
  memberId: number
  /** The payment provider's id. Its last digits are the card's; month and year may stand before them. */
  paymentMethodId: string
}

export type OpenSetup = { id: string; paymentMethodId: string }

/** The last day of the month that was typed, or else of a month to come. */
const expiryOf = (paymentMethodId: string, now: Date) => {
  const [, month, year] = /_(\d\d)(\d\d)_\d{4}$/.exec(paymentMethodId) ?? []
  return month
    ? new Date(Date.UTC(2000 + Number(year), Number(month), 0))
    : new Date(Date.UTC(now.getUTCFullYear() + 2, 7, 31))
}

export const toCard = (
  id: number,
  memberId: number,
  hostId: number,
  paymentMethodId: string,
  now: Date,
): SavedCard => ({
  id,
  memberId,
  host: { id: hostId },
  paymentMethodId,
  paymentMethodType: paymentMethodId.startsWith('pm_ach')
    ? PaymentMethodTypes.ACH_DIRECT_DEBIT
    : PaymentMethodTypes.CARD,
  last4: /\d{4}$/.exec(paymentMethodId)?.[0] ?? '4242',
  // Bank accounts have no last day.
  expiresAt: paymentMethodId.startsWith('pm_ach') ? null : expiryOf(paymentMethodId, now).toISOString(),
})

export const createCards = (now: Date): SavedCard[] => [
  toCard(901, ACCOUNT.ROBIN, HOST.HARBOUR_YOGA, 'pm_visa_4242', now),
  toCard(902, ACCOUNT.ROBIN, HOST.IRONLINE, 'pm_visa_4242', now),
  toCard(903, ACCOUNT.ROBIN, HOST.IRONLINE, 'pm_ach_6789', now),
  // This card's bank asks the member to confirm each payment.
  toCard(904, ACCOUNT.ROBIN, HOST.KLANGWERK, 'pm_visa_3155', now),
  ...Object.values(HOST).map(hostId => toCard(910 + hostId, ACCOUNT.KIM, hostId, 'pm_visa_4242', now)),
]

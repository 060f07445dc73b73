import { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { MemberCard, SetupIntent } from '@/api/records/cards'
import type { Host, LatestPaymentMethod } from '@/api/records/hosts'

import { found } from '../http/refusal'
import { HOST } from './hosts'
import { ACCOUNT, type Member } from './people'
import type { World } from './world'

export type SavedCard = MemberCard & {
  memberId: number
  /** The payment provider's id. Its last digits are the card's; month and year may stand before them. */
  paymentMethodId: string
}

export type OpenSetup = { id: string; paymentMethodId: string }

const NEW_CARD = 'pm_visa_4242'

/** The last day of the month that was typed, or else of a month to come. */
const expiryOf = (paymentMethodId: string, now: Date) => {
  const [, month, year] = /_(\d\d)(\d\d)_\d{4}$/.exec(paymentMethodId) ?? []
  return month
    ? new Date(Date.UTC(2000 + Number(year), Number(month), 0))
    : new Date(Date.UTC(now.getUTCFullYear() + 2, 7, 31))
}

const toCard = (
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

export const cardsOf = (world: World, member: Member, hostIds: number[] | undefined): MemberCard[] =>
  world.cards
    .filter(card => card.memberId === member.memberId && (!hostIds || hostIds.includes(card.host.id)))
    .map(({ memberId, paymentMethodId, ...card }) => card)

export const latestCard = (
  world: World,
  member: Member,
  host: Host,
  type: PaymentMethodTypes,
): LatestPaymentMethod | null => {
  // A new card replaces the old one of its kind.
  const card = world.cards.find(
    ({ memberId, host: { id }, paymentMethodType }) =>
      memberId === member.memberId && id === host.id && paymentMethodType === type,
  )
  return card ? { paymentMethod: card.paymentMethodId, last4: card.last4, expiresAt: card.expiresAt } : null
}

/** Hosts where a membership will renew and no card is there to pay for it. */
export const hostsWithoutCard = (world: World, member: Member, hostIds: number[] | undefined) =>
  world.hosts
    .filter(host => !hostIds || hostIds.includes(host.id))
    .filter(host =>
      world.boughtMemberships.some(
        bought =>
          bought.memberId === member.memberId && bought.host.id === host.id && bought.scheduledRenew !== null,
      ),
    )
    .filter(host => !world.cards.some(card => card.memberId === member.memberId && card.host.id === host.id))
    .map(host => ({ hostId: host.id, hostName: host.name }))

/** The first half of saving a card; the payment SDK confirms it before the second. */
export const openSetup = (world: World, stripeAccountId: string, paymentMethodId = NEW_CARD): SetupIntent => {
  const id = `seti_${world.newId()}`
  world.cardSetups.push({ id, paymentMethodId })
  return { clientSecret: `${id}_secret_local`, stripeAccountId, setupIntentId: id }
}

/** What the payment service learns of the card in the field, month and year as "1231". */
export const typeCard = (world: World, setupIntentId: string, expiry: string) => {
  const setup = found(
    world.cardSetups.find(({ id }) => id === setupIntentId),
    'Card setup',
  )
  setup.paymentMethodId = `pm_visa_${expiry}_4242`
}

export const saveCard = (world: World, member: Member, setupIntentId: string, hostIds: number[]) => {
  const setup = found(
    world.cardSetups.find(({ id }) => id === setupIntentId),
    'Card setup',
  )
  for (const hostId of hostIds) {
    world.cards = world.cards.filter(
      card =>
        card.memberId !== member.memberId ||
        card.host.id !== hostId ||
        card.paymentMethodType !== PaymentMethodTypes.CARD,
    )
    world.cards.push(toCard(world.newId(), member.memberId, hostId, setup.paymentMethodId, world.now()))
  }
}

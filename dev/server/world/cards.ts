import { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { MemberCard, SetupIntent } from '@/api/records/cards'
import type { Host, LatestPaymentMethod } from '@/api/records/hosts'

import { found } from '../http/refusal'
import { toCard } from './createCards'
import type { Member } from './people'
import type { World } from './world'

const NEW_CARD = 'pm_visa_4242'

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

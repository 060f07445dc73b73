/*
 * Checks getWayOut row by row against one base input: a full session with id 7 at host 3, without
 * featured memberships and not a waitlist join. Each row gives a title, the fields that differ
 * from that base, and the expected way out.
 */
import { EntityType, RestrictionType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { appointmentOf, membershipOf, sessionOf } from '@/checkout/core/testing/entities'

import { getWayOut, type WayOut } from './waysOut'

const session = sessionOf({ id: 7 })
/**
 * The data can stay empty because a gift card's web path is built from the host's id: hostId 3
 * gives '/gcc/3'.
 */
const giftCard: CheckoutEntity = { type: EntityType.GIFT_CARD, data: {} }

it.each<[string, Partial<Parameters<typeof getWayOut>[0]>, WayOut | undefined]>([
  ['other classes, when one is full', {}, 'other-sessions'],
  ['other memberships', { entity: membershipOf({ id: 7 }) }, 'other-memberships'],
  ['nothing for an appointment', { entity: appointmentOf({}) }, undefined],
  [
    'the memberships above, when one is needed',
    { restriction: RestrictionType.REQUIRED_MEMBERSHIP_RESTRICTION, hasFeaturedMemberships: true },
    'featured-memberships',
  ],
  [
    'other classes, when it would only be the waitlist',
    {
      restriction: RestrictionType.REQUIRED_MEMBERSHIP_RESTRICTION,
      hasFeaturedMemberships: true,
      isWaitlistJoin: true,
    },
    'other-sessions',
  ],
  [
    'the web page, when the app has no way to pay',
    { restriction: RestrictionType.NO_AVAILABLE_PAYMENT_METHOD },
    { webPath: '/s/7' },
  ],
  [
    "the host's page for gift cards",
    { restriction: RestrictionType.NO_AVAILABLE_PAYMENT_METHOD, entity: giftCard },
    { webPath: '/gcc/3' },
  ],
  [
    'nothing without a card account',
    { restriction: RestrictionType.CARD_REQUIRED_BUT_NOT_AVAILABLE },
    undefined,
  ],
])('offers %s', (_, restricted, wayOut) => {
  // The row's fields are spread last so that they replace the base values. toEqual compares by
  // content, which the freshly built { webPath } objects need.
  expect(
    getWayOut({
      restriction: RestrictionType.SESSION_FULL,
      entity: session,
      hostId: 3,
      hasFeaturedMemberships: false,
      isWaitlistJoin: false,
      ...restricted,
    }),
  ).toEqual(wayOut)
})

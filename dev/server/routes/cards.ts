/*
 * Lists a member's saved cards and runs the steps that add one. A client first opens a setup,
 * either plain or for an existing payment method on a connected account, and later sends its
 * setupIntentId back to have the card saved for one or more hosts. The setup lives in the shared
 * world between those requests.
 */
import { integer, listOf, optional, record, text } from '../http/fields'
import { memberApi, pageApi } from '../http/routes'
import { cardsOf, hostsWithoutCard, openSetup, saveCard, typeCard } from '../world/cards'

const hosts = { hostIds: optional(listOf(integer)) }

/**
 * Both saving routes end in saveCard: the one for a single host wraps its id in a list, so hostId
 * 4 arrives as [4]. The typed card is reported by setup id, which ties it to the setup opened
 * earlier.
 */
export const cardRoutes = [
  memberApi.get('member-cards', { query: hosts }, ({ world, member, query }) =>
    cardsOf(world, member, query.hostIds),
  ),
  memberApi.get('member-cards/missing-info', { query: hosts }, ({ world, member, query }) =>
    hostsWithoutCard(world, member, query.hostIds),
  ),
  memberApi.post('stripe/setup-intents/create', { body: record({}) }, ({ world }) =>
    openSetup(world, 'acct_platform'),
  ),
  memberApi.post(
    'stripe/setup-intents/create-for-existing-payment-method',
    {
      body: record({
        stripeConnectedAccount: text,
        stripeConnectedAccountId: integer,
        hostId: integer,
        paymentMethodId: text,
      }),
    },
    ({ world, body }) => openSetup(world, body.stripeConnectedAccount, body.paymentMethodId),
  ),
  memberApi.post(
    'stripe/setup-intents/add-member-card',
    { body: record({ hostIds: listOf(integer), setupIntentId: text }) },
    ({ world, member, body }) => saveCard(world, member, body.setupIntentId, body.hostIds),
  ),
  memberApi.post(
    'stripe/setup-intents/save-card',
    { body: record({ stripeConnectedAccountId: integer, setupIntentId: text, hostId: integer }) },
    ({ world, member, body }) => saveCard(world, member, body.setupIntentId, [body.hostId]),
  ),
  // The browser's app plays the payment service, and tells what was typed.
  pageApi.get('typed-cards/:setup/:expiry', {}, ({ world, ids }) => typeCard(world, ids.setup, ids.expiry)),
]

import { simulated } from '../simulation'
import { fieldReader, getRefusal } from './simulatedCard'
import type { Payments } from './types'

const INCOMPLETE = 'Card details not complete'

const LOCAL_SECRET = '_secret_local'

/** The local server lists a card with the date that was typed; no other one has such secrets. */
const tellLocalServer = async (clientSecret: string, expiry: string) => {
  if (!clientSecret.endsWith(LOCAL_SECRET)) return
  const setupId = clientSecret.slice(0, -LOCAL_SECRET.length)
  await fetch(`/typed-cards/${setupId}/${expiry.replace('/', '')}`)
}

/** Played: a test chooses the outcome by the number of the card, and by the simulation's `payments`. */
export const payments: Payments = {
  initialise: async () => undefined,
  confirmCardSetup: async ({ clientSecret, paymentMethodId }) => {
    // Saved cards were accepted before.
    if (paymentMethodId) return {}
    const card = fieldReader.read()
    const refusal = card ? getRefusal(card.number) : INCOMPLETE
    if (card && !refusal) await tellLocalServer(clientSecret, card.expiry)
    return { refusal }
  },
  createCard: async () => {
    const card = fieldReader.read()
    if (!card) return { refusal: INCOMPLETE }

    const last4 = card.number.slice(-4)
    const [expiryMonth = 0, year = 0] = card.expiry.split('/').map(Number)
    const id = `pm_simulated_${card.expiry.replace('/', '')}_${last4}`
    return { card: { id, last4, expiryMonth, expiryYear: 2000 + year } }
  },
  isPlatformPaySupported: async () => simulated('payments').isPlatformPaySetUp,
  confirmPayment: async () => {
    switch (simulated('payments').confirmation) {
      case 'paid':
        return { status: 'confirmed' }
      case 'cancelled':
        return { status: 'cancelled', message: 'The payment has been canceled' }
      case 'declined':
        return { status: 'refused', message: 'Your payment was declined.' }
    }
  },
  openPage: async address => {
    const page = window.open(address, '_blank')
    if (!page) throw new Error('The browser has blocked the page')
    page.opener = null
  },
  followReturnLinks: () => () => undefined,
}

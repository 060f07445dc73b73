import { simulated } from '../simulation'
import { fieldReader, getRefusal } from './simulatedCard'
import type { Payments } from './types'

const INCOMPLETE = 'Card details not complete'

/** Played: a test chooses the outcome by the number of the card, and by the simulation's `payments`. */
export const payments: Payments = {
  initialise: async () => undefined,
  confirmCardSetup: async ({ paymentMethodId }) => {
    // Saved cards were accepted before.
    if (paymentMethodId) return {}
    const card = fieldReader.read()
    return { refusal: card ? getRefusal(card.number) : INCOMPLETE }
  },
  createCard: async () => {
    const card = fieldReader.read()
    if (!card) return { refusal: INCOMPLETE }

    const last4 = card.number.slice(-4)
    const [expiryMonth = 0, year = 0] = card.expiry.split('/').map(Number)
    return { card: { id: `pm_simulated_${last4}`, last4, expiryMonth, expiryYear: 2000 + year } }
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

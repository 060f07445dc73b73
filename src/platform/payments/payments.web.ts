import { fieldReader, getRefusal } from './simulatedCard'
import type { Payments } from './types'

/** Played: a test chooses the outcome by the number of the card. */
export const payments: Payments = {
  initialise: async () => undefined,
  confirmCardSetup: async ({ paymentMethodId }) => {
    // Saved cards were accepted before.
    if (paymentMethodId) return {}
    const cardNumber = fieldReader.read()
    return { refusal: cardNumber ? getRefusal(cardNumber) : 'Card details not complete' }
  },
  followReturnLinks: () => () => undefined,
}

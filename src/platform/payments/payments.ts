import { confirmSetupIntent, handleURLCallback, initStripe } from '@stripe/stripe-react-native'
import { Linking } from 'react-native'

import type { Payments } from './types'

export const payments: Payments = {
  initialise: ({ publishableKey, accountId, urlScheme }) =>
    initStripe({ publishableKey, stripeAccountId: accountId, urlScheme }),
  confirmCardSetup: async ({ clientSecret, email, paymentMethodId }) => {
    const billingDetails = { email }
    const { error } = await confirmSetupIntent(
      clientSecret,
      paymentMethodId
        ? { paymentMethodType: 'Card', paymentMethodData: { paymentMethodId, billingDetails } }
        : { paymentMethodType: 'Card', paymentMethodData: { billingDetails } },
    )
    return { refusal: error?.message }
  },
  followReturnLinks: () => {
    const subscription = Linking.addEventListener('url', ({ url }) => void handleURLCallback(url))
    return () => subscription.remove()
  },
}

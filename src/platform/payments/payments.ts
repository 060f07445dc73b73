/*
 * Carries out payments through Stripe's React Native library. initialise has to run first, since
 * it gives Stripe the key and account that the other calls work with. confirmPayment chooses the
 * way by payment.method, and each way ends in toOutcome. Errors that Stripe returns become values
 * here, an outcome or a refusal, so callers must look at the result and not only catch.
 */
import {
  collectBankAccountForPayment,
  confirmPayment,
  confirmPlatformPayPayment,
  confirmSetupIntent,
  createPaymentMethod,
  handleURLCallback,
  initStripe,
  isPlatformPaySupported,
  PaymentIntent,
  PlatformPay,
} from '@stripe/stripe-react-native'
import { Linking } from 'react-native'

import type { PaymentOutcome, Payments, PaymentToConfirm } from './types'

/**
 * Keeps a member who closed the payment sheet apart from a payment that failed: the code
 * "Canceled" gives cancelled, any other code refused.
 */
const toOutcome = (error?: { code: string; message: string }): PaymentOutcome => {
  if (!error) return { status: 'confirmed' }
  return { status: error.code === 'Canceled' ? 'cancelled' : 'refused', message: error.message }
}

const confirmBy = async (clientSecret: string, params: PaymentIntent.ConfirmParams) =>
  toOutcome((await confirmPayment(clientSecret, params)).error)

/**
 * Picks the one kind of payment with this method from the union, so each helper sees just the
 * fields of its own kind.
 */
type Via<Method> = Extract<PaymentToConfirm, { method: Method }>

/**
 * Passes the settings of both wallets at once. The label and amount are shown as the single item
 * of the Apple Pay sheet.
 */
const confirmPlatformPay = async (clientSecret: string, payment: Via<'platform-pay'>) => {
  const { amount, label, merchantName, merchantCountryCode, currencyCode } = payment
  const { error } = await confirmPlatformPayPayment(clientSecret, {
    applePay: {
      cartItems: [{ label, amount, paymentType: PlatformPay.PaymentType.Immediate }],
      merchantCountryCode,
      currencyCode,
    },
    googlePay: { testEnv: false, merchantName, merchantCountryCode, currencyCode },
  })
  return toOutcome(error)
}

/**
 * Takes two steps: the member first chooses a bank account, then the payment is confirmed with it.
 */
const confirmAch = async (clientSecret: string, { name, email }: Via<'ach-direct-debit'>) => {
  const { error, paymentIntent } = await collectBankAccountForPayment(clientSecret, {
    paymentMethodType: 'USBankAccount',
    paymentMethodData: { billingDetails: { name, email } },
  })
  // RequiresConfirmation means that an account was collected, so the second step can follow.
  // Otherwise the outcome is read from the first step's error.
  return paymentIntent?.status === PaymentIntent.Status.RequiresConfirmation
    ? confirmBy(clientSecret, { paymentMethodType: 'USBankAccount' })
    : toOutcome(error)
}

export const payments: Payments = {
  initialise: ({ publishableKey, accountId, urlScheme, merchantId }) =>
    initStripe({ publishableKey, stripeAccountId: accountId, urlScheme, merchantIdentifier: merchantId }),
  confirmCardSetup: async ({ clientSecret, email, paymentMethodId }) => {
    const billingDetails = { email }
    // With an id the saved card is set up; without one Stripe takes the card from its card field
    // on the screen.
    const { error } = await confirmSetupIntent(
      clientSecret,
      paymentMethodId
        ? { paymentMethodType: 'Card', paymentMethodData: { paymentMethodId, billingDetails } }
        : { paymentMethodType: 'Card', paymentMethodData: { billingDetails } },
    )
    // An undefined refusal means success.
    return { refusal: error?.message }
  },
  createCard: async billingDetails => {
    const { error, paymentMethod } = await createPaymentMethod({
      paymentMethodType: 'Card',
      paymentMethodData: { billingDetails },
    })
    // Returning here also tells TypeScript that paymentMethod exists below.
    if (error) return { refusal: error.message }
    const { last4, expMonth, expYear } = paymentMethod.Card
    return {
      card: {
        id: paymentMethod.id,
        last4: last4 ?? '',
        expiryMonth: expMonth ?? 0,
        expiryYear: expYear ?? 0,
      },
    }
  },
  // Asks about the same Google Pay environment that confirmPlatformPay uses; the two must change
  // together.
  isPlatformPaySupported: () => isPlatformPaySupported({ googlePay: { testEnv: false } }),
  confirmPayment: (clientSecret, payment) => {
    // Each case returns, so a new kind of payment needs its own case here.
    switch (payment.method) {
      case 'card': {
        const { paymentMethodId } = payment
        return confirmBy(clientSecret, { paymentMethodType: 'Card', paymentMethodData: { paymentMethodId } })
      }
      case 'platform-pay':
        return confirmPlatformPay(clientSecret, payment)
      case 'becs':
        return confirmBy(clientSecret, {
          paymentMethodType: 'AuBecsDebit',
          paymentMethodData: { formDetails: payment.details },
        })
      case 'ach-direct-debit':
        return confirmAch(clientSecret, payment)
      case 'ideal': {
        const { name, email } = payment
        return confirmBy(clientSecret, {
          paymentMethodType: 'Ideal',
          paymentMethodData: { billingDetails: { name, email } },
        })
      }
    }
  },
  // Resolves once the page is opened, not when the member is done there.
  openPage: async address => void (await Linking.openURL(address)),
  // Stripe needs the links that lead back from a bank's page to finish a payment begun there. The
  // returned function ends the listening.
  followReturnLinks: () => {
    const subscription = Linking.addEventListener('url', ({ url }) => void handleURLCallback(url))
    return () => subscription.remove()
  },
}

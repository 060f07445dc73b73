import { buildConfig } from '@/config/buildConfig'
import { payments } from '@/platform/payments/payments'

/** What follows is paid to this connected account. */
export const initialisePayments = (accountId?: string) =>
  payments.initialise({
    publishableKey: buildConfig.STRIPE_PUBLISH_KEY,
    accountId,
    urlScheme: buildConfig.APP_SCHEME,
    merchantId: buildConfig.APPLE_PAY_MERCHANT_ID || undefined,
  })

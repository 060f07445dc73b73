import type { PaymentMethodTypes } from '@/api/enumerations/entities'

/** A payment method saved at one host. */
export type MemberCard = {
  id: number
  host: { id: number }
  paymentMethodType: PaymentMethodTypes
  last4: string | null
  expiresAt: string | null
}

/** A host where a membership renews and no card is saved. */
export type MissingCardInfo = { hostId: number; hostName: string }

export type SetupIntent = {
  /** For the payment SDK alone: never show, log or store it. */
  clientSecret: string
  /** The connected account that the SDK must be set up for. */
  stripeAccountId: string
  setupIntentId: string
}

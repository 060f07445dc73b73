import type { BillingAddress, CustomerFieldAnswers, SentPaymentMethod } from './payments'

/** A value that the host offers. */
export type GiftCardChoice = {
  id: number
  /** A decimal text. */
  value: string
}

export type GiftCard = { id: number; code: string }

export type PayGiftCardRequest = {
  /** Both amounts are decimal texts, unlike in every other purchase. */
  priceInCurrency: string
  valueInCurrency: string
  discountCode?: string
  homeLocationId?: number
  shouldSendEmailToRecipient: boolean
  recipientFirstName?: string
  recipientLastName?: string
  recipientEmail?: string
  customMessage?: string
  sendEmailToRecipientAt?: string
  stripeConnectedAccountId?: number
  customerFields: CustomerFieldAnswers
  billingAddress?: BillingAddress
  paymentMethod?: SentPaymentMethod
}

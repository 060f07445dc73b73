import type { PaymentInDoubt } from '@/api/clients/paymentsInDoubt'

/** What the confirmation can't read from the cart. */
export type ConfirmationParams = {
  isOnWaitlist?: boolean
  /** Nobody knows yet whether it is paid. */
  isProcessing?: boolean
  /** It was in doubt when this checkout opened, which may sell something else. */
  earlierPurchase?: Pick<PaymentInDoubt, 'name' | 'details'>
  /** Of a session, guests included. */
  numberOfTickets?: number

  // Of a booked appointment.
  startsAt?: string
  durationInMinutes?: number
  location?: string
  zoomLink?: string
  zoomPassword?: string
  additionalNote?: string

  // Of a gift card.
  giftCardCode?: string
  shouldSendEmailToRecipient?: boolean
  recipientFirstName?: string
  /** None when it goes out at once. */
  scheduleAt?: string
}

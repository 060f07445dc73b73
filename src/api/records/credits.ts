import type { SentCard } from './payments'

/** The member's balance at a host. */
export type AccountCredits = {
  totalAccountMoneyCreditsInCurrency: number
  /** A number of events, in spite of its name. */
  totalAccountEventCreditsInCurrency: number
}

export type CreditRechargeRequest = {
  amount: number
  /** With the card's display data, unlike the pay calls. */
  paymentMethod: SentCard & { cardData: { last4?: string | null; expiresAt?: string | null } }
  /** The member account topped up, when it isn't the member's own. */
  forMemberId?: number
}

import type { PaymentStatus } from '@/api/enumerations/payments'
import type { ResponseStatus } from '@/api/enumerations/wire'

export type Purchased = { id: number }

/** What a payment does, as a test wants it. */
export type PlayedPayment = {
  /** The pay call is refused, done at once, or leaves a step to the member: a page to open or the device. */
  answer?: 'declined' | ResponseStatus
  /** How the transaction ends, "succeeded" unless told. */
  outcome?: PaymentStatus
  /** How many questions about it get `meanwhile` first, 1 unless told. */
  questions?: number
  meanwhile?: typeof PaymentStatus.PENDING | typeof PaymentStatus.INCOMPLETE
}

export type Transaction = {
  id: number
  /** With added tax and fees. */
  total: number
  status: PaymentStatus
  outcome: PaymentStatus
  /** It settles after so many questions about it; one that waits for the member's answer never does by itself. */
  questionsLeft: number
  items: Purchased[]
  complete: () => Purchased[]
}

/** Money that a host got. */
export type Receipt = { hostId: number; price: number; total: number }

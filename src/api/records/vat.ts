/** The one thing whose tax is asked for. */
export type PricedItem =
  | { sessionId: number }
  | { appointmentServiceId: number }
  | { membershipId: number }
  | { videoId: number }
  | { courseId: number }
  | { productId: number }
  | { isGiftCard: true }

export type VatRequest = PricedItem & {
  price: number
  hostId: number
  homeLocationId?: number
}

/** A missing amount is 0. */
export type Vat = {
  includingVat?: number
  excludingVat?: number
  vatAmount?: number
  vatRateInPercent?: number
}

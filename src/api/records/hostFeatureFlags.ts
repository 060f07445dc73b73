/** An absent flag counts as off. */
export type HostFeatureFlags = {
  /** The host counts as one without card payment. */
  enableHideStripe?: boolean
  /** Promotional and real money are told apart in money packs. */
  enableNonTaxableMoneyCredits?: boolean
  /** Purchases need a billing address. */
  enableMoloniPaymentInvoices?: boolean
  /** Contracts state their minimum number of renewals. */
  enableClickToCancel?: boolean
}

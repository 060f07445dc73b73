import type { StyleProp, ViewStyle } from 'react-native'

export type PaymentSettings = {
  publishableKey: string
  /** The connected account that owns what comes next; the platform's own without it. */
  accountId?: string
  /** Brings the member back from the page of a bank. */
  urlScheme: string
  /** For Apple Pay. */
  merchantId?: string
}

export type CardSetup = {
  clientSecret: string
  email: string
  /** A saved card. Without it the one in the field on screen is meant. */
  paymentMethodId?: string
}

/** All that the app ever learns of a card: its digits stay with the payment service. */
export type NewCard = { id: string; last4: string; expiryMonth: number; expiryYear: number }

export type BecsDetails = { accountNumber: string; bsbNumber: string; email: string; name: string }

type Payer = { name: string; email: string }

/** What the member still has to agree to on the device. */
export type PaymentToConfirm =
  | { method: 'card'; paymentMethodId: string }
  | {
      method: 'platform-pay'
      /** Decimal text, in the currency. */
      amount: string
      /** What Apple Pay names beside the amount. */
      label: string
      merchantName: string
      merchantCountryCode: string
      currencyCode: string
    }
  | { method: 'becs'; details: BecsDetails }
  | ({ method: 'ach-direct-debit' } & Payer)
  | ({ method: 'ideal' } & Payer)

/** The service's own words, where it has some, are meant for the member. */
export type PaymentOutcome =
  { status: 'confirmed' } | { status: 'cancelled'; message: string } | { status: 'refused'; message: string }

export type Payments = {
  initialise: (settings: PaymentSettings) => Promise<void>
  /** Answers with the service's message when it refuses the card. */
  confirmCardSetup: (setup: CardSetup) => Promise<{ refusal?: string }>
  /** Of the card in the field on screen. */
  createCard: (owner: { email: string }) => Promise<{ card: NewCard } | { refusal: string }>
  /** Whether Apple Pay or Google Pay is set up on this device. */
  isPlatformPaySupported: () => Promise<boolean>
  confirmPayment: (clientSecret: string, payment: PaymentToConfirm) => Promise<PaymentOutcome>
  /** The page on which the member pays elsewhere, or the app that stands for it. Fails when none opens. */
  openPage: (address: string) => Promise<void>
  /** Hands over the links with which a bank's page returns. Gives back how to stop. */
  followReturnLinks: () => () => void
}

export type EnteredCard = { isValid: boolean }

type FieldLook = {
  backgroundColor?: string
  borderColor?: string
  borderWidth?: number
  borderRadius?: number
  fontSize?: number
  placeholderColor?: string
}

export interface CardFieldProps {
  style?: StyleProp<ViewStyle>
  cardStyle?: FieldLook & { textColor?: string; fontFamily?: string; cursorColor?: string }
  disabled?: boolean
  onCardChange: (card: EnteredCard) => void
  onBlur?: () => void
}

export interface BecsFormProps {
  /** Who takes the money. */
  companyName: string
  style?: StyleProp<ViewStyle>
  formStyle?: FieldLook & { textColor?: string; textErrorColor?: string }
  /** Nothing while a part of it is missing or looks wrong. */
  onChange: (details?: BecsDetails) => void
}

export interface PlatformPayButtonProps {
  type: 'buy' | 'book'
  style?: StyleProp<ViewStyle>
  isDisabled?: boolean
  onPress: () => void
}

import type { StyleProp, ViewStyle } from 'react-native'

export type PaymentSettings = {
  publishableKey: string
  /** The connected account that owns what comes next; the platform's own without it. */
  accountId?: string
  /** Brings the member back from the page of a bank. */
  urlScheme: string
}

export type CardSetup = {
  clientSecret: string
  email: string
  /** A saved card. Without it the one in the field on screen is meant. */
  paymentMethodId?: string
}

export type Payments = {
  initialise: (settings: PaymentSettings) => Promise<void>
  /** Answers with the service's message when it refuses the card. */
  confirmCardSetup: (setup: CardSetup) => Promise<{ refusal?: string }>
  /** Hands over the links with which a bank's page returns. Gives back how to stop. */
  followReturnLinks: () => () => void
}

/** All that the app ever learns of a card: its digits stay with the payment service. */
export type EnteredCard = { isValid: boolean }

export interface CardFieldProps {
  style?: StyleProp<ViewStyle>
  cardStyle?: {
    backgroundColor?: string
    borderColor?: string
    borderWidth?: number
    borderRadius?: number
    fontFamily?: string
    fontSize?: number
    placeholderColor?: string
    cursorColor?: string
  }
  disabled?: boolean
  onCardChange: (card: EnteredCard) => void
  onBlur?: () => void
}

/*
 * Translates the app's button type and isDisabled into Stripe's props; both follow the spread, so
 * they win over it.
 */
import { PlatformPay, PlatformPayButton as StripePlatformPayButton } from '@stripe/stripe-react-native'

import type { PlatformPayButtonProps } from './types'

const TYPES = { buy: PlatformPay.ButtonType.Buy, book: PlatformPay.ButtonType.Book }

export function PlatformPayButton({ type, isDisabled, ...button }: PlatformPayButtonProps) {
  return <StripePlatformPayButton {...button} type={TYPES[type]} disabled={isDisabled} />
}

/*
 * Wraps Stripe's card field and reduces its report to isValid, which needs the complete flag and
 * all three parts to be "Valid".
 */
import { CardField as StripeCardField } from '@stripe/stripe-react-native'

import type { CardFieldProps } from './types'

export function CardField({ onCardChange, ...field }: CardFieldProps) {
  return (
    <StripeCardField
      autofocus
      {...field}
      onCardChange={({ complete, validNumber, validExpiryDate, validCVC }) =>
        onCardChange({
          isValid: complete && [validNumber, validExpiryDate, validCVC].every(part => part === 'Valid'),
        })
      }
    />
  )
}

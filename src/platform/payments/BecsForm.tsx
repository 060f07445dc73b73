import { AuBECSDebitForm } from '@stripe/stripe-react-native'

import type { BecsFormProps } from './types'

export function BecsForm({ onChange, ...form }: BecsFormProps) {
  return (
    <AuBECSDebitForm
      {...form}
      // An iPhone reports empty texts once the form isn't complete any more.
      onComplete={details => onChange(Object.values(details).every(Boolean) ? details : undefined)}
    />
  )
}

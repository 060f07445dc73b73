import { AuBECSDebitForm } from '@stripe/stripe-react-native'

import type { BecsFormProps } from './types'

export function BecsForm(form: BecsFormProps) {
  return <AuBECSDebitForm {...form} />
}

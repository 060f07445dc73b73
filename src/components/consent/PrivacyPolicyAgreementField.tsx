/*
 * Ties the agreement switch to a field of the surrounding react-hook-form form, which
 * `useController` finds through context. An unset value counts as not agreed.
 */
import { type RegisterOptions, useController } from 'react-hook-form'

import { PrivacyPolicyAgreement } from './PrivacyPolicyAgreement'

interface PrivacyPolicyAgreementFieldProps {
  name: string
  rules?: Pick<RegisterOptions, 'required' | 'validate'>
  defaultValue?: boolean
}

export function PrivacyPolicyAgreementField(props: PrivacyPolicyAgreementFieldProps) {
  const { field } = useController(props)

  return <PrivacyPolicyAgreement value={Boolean(field.value)} onValueChange={field.onChange} />
}

/*
 * Loads the password requirements for sign-up and turns them into form rules.
 */
import { useQuery } from '@tanstack/react-query'

import { getSignUpPasswordStrengthRequirements } from '@/api/auth/authOperations'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { QUERY_SIGN_UP_PASSWORD_STRENGTH_REQUIREMENTS } from '@/api/queries/queryKeys'

import { usePasswordStrengthValidationRules } from './usePasswordStrengthValidationRules'

export const useSignUpPasswordStrengthValidationRules = () => {
  const { bareApi } = useApi()
  const { data, isLoading } = useQuery({
    queryKey: [QUERY_SIGN_UP_PASSWORD_STRENGTH_REQUIREMENTS],
    queryFn: getSignUpPasswordStrengthRequirements(bareApi),
  })
  // While loading and after a failure there is no data, so these are the fallback rules. The
  // caller needs isLoading to know that stricter ones may follow.
  const rules = usePasswordStrengthValidationRules(data?.requirements)

  return { isLoading, rules }
}

/*
 * Fetches the password requirements that apply to one email and reset code and turns them into
 * validation rules for the form.
 */
import { useQuery } from '@tanstack/react-query'

import { getResetPasswordStrengthRequirements } from '@/api/auth/authOperations'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { QUERY_RESET_PASSWORD_STRENGTH_REQUIREMENTS } from '@/api/queries/queryKeys'
import { usePasswordStrengthValidationRules } from '@/auth/newPassword/usePasswordStrengthValidationRules'

export const useResetPasswordStrengthValidationRules = (email: string, code: string) => {
  const { bareApi } = useApi()
  // Both values are in the key, so another code gets a fetch of its own.
  const { data, isLoading } = useQuery({
    queryKey: [QUERY_RESET_PASSWORD_STRENGTH_REQUIREMENTS, email, code],
    queryFn: () => getResetPasswordStrengthRequirements(bareApi)({ email, code }),
  })
  // The requirements are undefined until the fetch succeeds.
  const rules = usePasswordStrengthValidationRules(data?.requirements)

  return { isLoading, rules }
}

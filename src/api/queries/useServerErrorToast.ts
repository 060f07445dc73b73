import { useToast } from '@ui/toast/toastContext'

import { readErrorBody } from '@/api/core/errors'

import { getFailureText } from './failureText'

/**
 * Tells the member what the server said, and gives a function that takes it back. Says nothing when no answer
 * came, or one without a record.
 */
export const useServerErrorToast = () => {
  const { showError } = useToast()

  return (failure: unknown) => (readErrorBody(failure) ? showError(getFailureText(failure)) : undefined)
}

import { useToast } from '@ui/toast/toastContext'

import { readErrorBody } from '@/api/core/errors'

const FALLBACK_TEXT = 'Something went wrong. Please try again later.'

/** Tells the member what the server said. Says nothing when no answer came, or one without a record. */
export const useServerErrorToast = () => {
  const { showError } = useToast()

  return (failure: unknown) => {
    const body = readErrorBody(failure)
    if (body) showError(String(body.error || body.message || FALLBACK_TEXT))
  }
}

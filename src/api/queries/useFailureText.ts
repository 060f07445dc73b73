import { useTranslation } from 'react-i18next'

import { readErrorBody } from '@/api/core/errors'

/** What the server said about a failed request; words of our own when it said nothing. */
export const useFailureText = () => {
  const { t } = useTranslation()

  return (failure: unknown): string => {
    const body = readErrorBody(failure)
    return String(body?.error || body?.message || t('Something went wrong. Please try again later.'))
  }
}

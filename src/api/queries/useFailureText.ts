import { useTranslation } from 'react-i18next'

import { LostAnswer } from '@/api/clients/keyedCall'
import { readErrorBody } from '@/api/core/errors'

/** What the server said about a failed request; words of our own when it said nothing. */
export const useFailureText = () => {
  const { t } = useTranslation()

  return (failure: unknown): string => {
    if (failure instanceof LostAnswer) {
      return t('We don’t know yet whether that went through. Please try again. Nothing will be done twice.')
    }
    const body = readErrorBody(failure)
    const words = [body?.error, body?.message].find(word => typeof word === 'string' && word !== '')
    return words === undefined ? t('Something went wrong. Please try again later.') : String(words)
  }
}

import { t } from 'i18next'

import { LostAnswer } from '@/api/clients/keyedCall'
import { readErrorBody } from '@/api/core/errors'

/**
 * What the server said about a failed request; words of our own when it said nothing. No hook: reads would all wait
 * for another language, for a text that only a failure needs.
 */
export const getFailureText = (failure: unknown): string => {
  if (failure instanceof LostAnswer) {
    return t('We don’t know yet whether that went through. Please try again. Nothing will be done twice.')
  }
  const body = readErrorBody(failure)
  const words = [body?.error, body?.message].find(word => typeof word === 'string' && word.trim() !== '')
  return words === undefined ? t('Something went wrong. Please try again later.') : String(words)
}

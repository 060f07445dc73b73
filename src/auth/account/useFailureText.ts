import { useTranslation } from 'react-i18next'

import { readErrorBody } from '@/api/core/errors'

import { SignInRefusal } from './SignInRefusal'

/** Words for a failed request, also for one that got no answer. */
export const useFailureText = () => {
  const { t } = useTranslation()

  return (failure: unknown): string => {
    const body = readErrorBody(failure)
    const told = failure instanceof SignInRefusal ? failure.message : body?.error || body?.message
    return told ? String(told) : t('Something went wrong. Please try again later.')
  }
}

/*
 * Runs either of the requests that lead to a child account, with one common ending. The caller
 * supplies the operation and the success text; a failure is turned into a translated reason, and
 * the screen stays open for another try.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { readErrorBody } from '@/api/core/errors'
import type { Fetcher } from '@/api/core/request'
import { QUERY_MEMBER_CHILDREN } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import { useToast } from '@ui/toast/toastContext'

/**
 * From the server's error type to a translation key. A new type also needs its own comparison in
 * `getRefusalText`, or it gets the default text.
 */
const refusals = {
  'member-not-found': 'host.childCreation.error.notFound.text',
  'email-exists': 'host.childCreation.error.emailExists.text',
} as const

/** Why the server takes no such child account. */
const getRefusalText = (failure: unknown) => {
  const error = readErrorBody(failure)?.error
  // The body's shape is not certain, so it is narrowed step by step. A missing error or one that
  // is plain text gives undefined, and with it the default text.
  const type = typeof error === 'object' && error !== null && 'type' in error ? error.type : undefined
  return type === 'member-not-found' || type === 'email-exists'
    ? refusals[type]
    : 'host.childCreation.error.default.text'
}

/** Asks for a child account and leads back once it is there. */
export const useAddChild = <Request>(
  operation: (request: Request) => Fetcher<unknown>,
  { successText }: { successText: string },
) => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { showToast, showError } = useToast()
  const invalidateQueries = useInvalidateQueries()

  return useSingleMutation(operation, {
    onSuccess: () => {
      showToast({ text: successText })
      void invalidateQueries(QUERY_MEMBER_CHILDREN)
      // Who has left meanwhile would leave the screen below as well.
      if (navigation.isFocused()) navigation.goBack()
    },
    onError: failure => showError(t(getRefusalText(failure))),
  })
}

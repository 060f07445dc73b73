import { isCancel } from 'axios'
import { useRef } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { withIdempotenceKey } from '@/api/clients/withIdempotenceKey'
import { readErrorBody } from '@/api/core/errors'
import { ResponseStatus } from '@/api/enumerations/wire'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import type { PaymentResponse } from '@/api/records/payments'
import { randomUuid } from '@/platform/crypto/randomUuid'

import type { PayCall } from './purchase'

/** The server may have taken the money: nobody can read what it answered. */
export class LostAnswer extends Error {}

const KNOWN_ANSWERS: readonly unknown[] = Object.values(ResponseStatus)

const readAnswer = (answer?: PaymentResponse) => {
  if (!KNOWN_ANSWERS.includes(answer?.status)) throw new LostAnswer('Invalid payment response')
}

const readFailure = (failure: unknown): never => {
  throw isCancel(failure) || readErrorBody(failure)
    ? failure
    : new LostAnswer('No payment response', { cause: failure })
}

type SentCall = { operation: unknown; request: string; key: string }

/**
 * Sends a pay call. The same one again after a lost answer goes out under the key of the first, so that the
 * server does nothing twice.
 */
export const useKeyedCall = () => {
  const { authenticatedApi } = useApi()
  const { user } = useAuth()
  const unanswered = useRef<SentCall>(undefined)

  return async ({ operation, request: body, send }: PayCall) => {
    const last = unanswered.current
    const request = JSON.stringify(body)
    const isSentAgain = last !== undefined && last.operation === operation && last.request === request
    const key = isSentAgain ? last.key : randomUuid()
    unanswered.current = { operation, request, key }

    const answer = await withIdempotenceKey(
      send,
      key,
    )({ api: authenticatedApi, user }).catch(failure => {
      if (readErrorBody(failure)) unanswered.current = undefined
      return readFailure(failure)
    })
    readAnswer(answer)
    unanswered.current = undefined
    return answer
  }
}

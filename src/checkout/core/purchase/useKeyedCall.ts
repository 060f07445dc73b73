import { isCancel } from 'axios'
import { useId } from 'react'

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

type SentCall = Pick<PayCall, 'operation' | 'send'> & {
  memberId: number
  /** In which it was sent. */
  checkout: string
  choices: string
  key: string
  sentAt: number
}

/** What the member buys. The device's place is no choice: it changes between two presses with the network. */
const readChoices = (request: object) =>
  JSON.stringify(request, (name, value: unknown) => (name === 'customerLocation' ? undefined : value))

/** So long afterwards the same purchase in another checkout is meant as a new one. */
const MEANT_AS_THE_SAME_MS = 10 * 60_000

/** Also those of checkouts that the member has left: buying the same right afterwards must not buy it twice. */
let unanswered: SentCall[] = []

const findUnanswered = ({
  operation,
  choices,
  memberId,
  checkout,
}: Omit<SentCall, 'send' | 'key' | 'sentAt'>) =>
  unanswered.find(
    call =>
      call.operation === operation &&
      call.choices === choices &&
      call.memberId === memberId &&
      (call.checkout === checkout || Date.now() - call.sentAt < MEANT_AS_THE_SAME_MS),
  )

/**
 * Sends a pay call. The same one again after a lost answer goes out under the key of the first, so that the
 * server does nothing twice.
 */
export const useKeyedCall = () => {
  const { authenticatedApi } = useApi()
  const { user } = useAuth()
  const checkout = useId()

  return async ({ operation, request, send }: PayCall) => {
    const purchase = { operation, choices: readChoices(request), memberId: user.memberId, checkout }
    const earlier = findUnanswered(purchase)
    const call = {
      ...purchase,
      send: earlier?.send ?? send,
      key: earlier?.key ?? randomUuid(),
      sentAt: Date.now(),
    }
    unanswered = [...unanswered.filter(other => other !== earlier), call]
    const forget = () => {
      unanswered = unanswered.filter(other => other !== call)
    }

    const answer = await withIdempotenceKey(
      call.send,
      call.key,
    )({ api: authenticatedApi, user }).catch(failure => {
      if (readErrorBody(failure)) forget()
      return readFailure(failure)
    })
    readAnswer(answer)
    forget()
    return answer
  }
}

import { type AxiosInstance, isCancel } from 'axios'

import { isClient4xxError, isGatewayError, isServer5xxError, readStatus } from '@/api/core/errors'
import { randomUuid } from '@/platform/crypto/randomUuid'

import { withIdempotenceKey } from './withIdempotenceKey'

/** Nobody knows whether the server has done it: there was no answer, or none that tells. */
export class LostAnswer extends Error {}

/** Refused by the way there, and not by what decides. */
const UNDECIDED_STATUSES = [401, 408, 429]

/** All that it takes to send a call again. */
export type SentCall = { key: string; path: string; body: unknown }

export type KeyedCall<Result> = (api: AxiosInstance) => Promise<Result>

export type KeyedCallOptions = {
  key?: string
  /** It was sent before, and nobody knows what became of it. */
  isInDoubt?: boolean
  /** No fault of the server ends it: the money may have been taken, and the next call would take it again. */
  isPayment?: boolean
  onSend?: (call: SentCall) => void
}

/**
 * A change that must not be made twice. However often it is sent, it goes out as the very same call under the same
 * key, and fails with a `LostAnswer` until there is a yes or a no.
 */
export const createKeyedCall = <Result>(
  send: KeyedCall<Result>,
  { key = randomUuid(), isInDoubt = false, isPayment = false, onSend }: KeyedCallOptions = {},
): KeyedCall<Result> => {
  let lastStatus: number | undefined

  const isNo = (failure: unknown) => {
    const status = readStatus(failure)
    // The server's own answer to this key, given twice: else nothing could ever be done after it.
    const isRepeated = status === lastStatus
    // A first call can't be in conflict with itself.
    if (status === 409) return !isInDoubt || isRepeated
    if (isClient4xxError(failure)) return !UNDECIDED_STATUSES.includes(status)
    return !isPayment && isServer5xxError(failure) && !isGatewayError(failure) && isRepeated
  }

  return async api => {
    try {
      return await send(
        withIdempotenceKey(api, key, { isPayment, onPost: call => onSend?.({ key, ...call }) }),
      )
    } catch (failure) {
      // A cancelled call was never sent.
      if (isNo(failure) || (isCancel(failure) && !isInDoubt)) throw failure
      isInDoubt = true
      lastStatus = readStatus(failure)
      throw new LostAnswer('Nobody knows what became of it', { cause: failure })
    }
  }
}

/** The same payment once more, after its own screen is gone. */
export const restorePayment = ({ key, path, body }: SentCall): KeyedCall<unknown> =>
  createKeyedCall(async api => (await api.post<unknown>(path, body)).data, {
    key,
    isInDoubt: true,
    isPayment: true,
  })

/*
 * Repeats an async call while it fails with an axios error whose code is listed below, with a
 * growing pause between attempts. Any other failure goes straight to the caller.
 */
import { isAxiosError } from 'axios'

const LOST_CONNECTION_CODES = ['ETIMEDOUT', 'ECONNABORTED', 'ERR_NETWORK', 'EAI_AGAIN', 'EAI_NONAME']

/** Before the second, third and fourth attempt. */
const DELAYS_MS = [500, 1000, 2000]

const isLostConnection = (failure: unknown) =>
  isAxiosError(failure) && LOST_CONNECTION_CODES.includes(failure.code ?? '')

const sleep = (duration: number) => new Promise(resolve => setTimeout(resolve, duration))

export const retryOnLostConnection = async <Result>(
  attempt: () => Promise<Result>,
  [delay, ...laterDelays] = DELAYS_MS,
): Promise<Result> => {
  try {
    // Without `await` a rejection would leave the function past the catch below.
    return await attempt()
  } catch (failure) {
    // Each round drops one delay, so the fourth failure finds none left and is thrown as it is.
    if (delay === undefined || !isLostConnection(failure)) throw failure
    await sleep(delay)
    return retryOnLostConnection(attempt, laterDelays)
  }
}

/*
 * Drives one keyed call through a list of failures and checks after each attempt whether the
 * caller is told "in doubt" (a `LostAnswer`) or "refused" (the failure itself). All attempts of a
 * row share one call, because its verdict depends on what came before.
 */
import { AxiosError, type AxiosInstance, type AxiosResponse, CanceledError } from 'axios'

import { createKeyedCall, type KeyedCallOptions, LostAnswer } from './keyedCall'

const answered = (status: number) =>
  new AxiosError('Refused', undefined, undefined, undefined, {
    status,
    data: { error: 'No' },
  } as AxiosResponse)

const LOST = new AxiosError('Network Error')
const BROKEN = new TypeError('no items')
const UNSENT = new CanceledError()

/** What each of these tries, one after the other, ends in. */
const tryAll = async (failures: Error[], options?: KeyedCallOptions) => {
  // A copy, since `shift()` empties it and the rows keep their own arrays.
  const left = [...failures]
  const send = createKeyedCall(async () => {
    throw left.shift()
  }, options)
  const ends: string[] = []
  while (left.length > 0) {
    await send({} as AxiosInstance).catch(failure =>
      ends.push(failure instanceof LostAnswer ? 'in doubt' : 'refused'),
    )
  }
  return ends
}

// Each row holds a name, the failures in order, the expected ends and the options. With lost, 409,
// 409 the first 409 differs from the status remembered before it and stays in doubt; the second
// equals it and counts as a no. In the same way 500 twice ends the call, while 500 and then 501
// doesn't.
it.each<[string, Error[], string[], KeyedCallOptions?]>([
  ['a refusal', [answered(400)], ['refused']],
  ['a login that ended and a full queue', [401, 429].map(answered), Array(2).fill('in doubt')],
  ['a conflict at once', [answered(409)], ['refused']],
  [
    'a conflict with the call whose answer was lost, until it comes twice',
    [LOST, answered(409), answered(409)],
    ['in doubt', 'in doubt', 'refused'],
  ],
  ['a lost answer, then a refusal', [LOST, answered(402)], ['in doubt', 'refused']],
  ['the same fault of the server twice', [answered(500), answered(500)], ['in doubt', 'refused']],
  [
    'a fault of the server during a payment, however often',
    Array(3).fill(answered(500)),
    Array(3).fill('in doubt'),
    { isPayment: true },
  ],
  ['two faults of the server', [answered(500), answered(501)], ['in doubt', 'in doubt']],
  ['a gateway that hears nothing, however often', Array(3).fill(answered(504)), Array(3).fill('in doubt')],
  ['an answer that nobody can read', [BROKEN], ['in doubt']],
  ['what was never sent', [UNSENT], ['refused']],
  ['what was sent once, and not again', [LOST, UNSENT], ['in doubt', 'in doubt']],
])('%s', async (_, failures, ends, options = {}) => expect(await tryAll(failures, options)).toEqual(ends))

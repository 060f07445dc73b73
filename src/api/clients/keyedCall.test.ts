import { AxiosError, type AxiosInstance, type AxiosResponse, CanceledError } from 'axios'

import { createKeyedCall, LostAnswer } from './keyedCall'

const answered = (status: number) =>
  new AxiosError('Refused', undefined, undefined, undefined, {
    status,
    data: { error: 'No' },
  } as AxiosResponse)

const LOST = new AxiosError('Network Error')
const BROKEN = new TypeError('no items')
const UNSENT = new CanceledError()

/** What each of these tries, one after the other, ends in. */
const tryAll = async (failures: Error[]) => {
  const left = [...failures]
  const send = createKeyedCall(async () => {
    throw left.shift()
  })
  const ends: string[] = []
  while (left.length > 0) {
    await send({} as AxiosInstance).catch(failure =>
      ends.push(failure instanceof LostAnswer ? 'in doubt' : 'refused'),
    )
  }
  return ends
}

it.each<[string, Error[], string[]]>([
  ['a refusal', [answered(400)], ['refused']],
  [
    'a login that ended, a conflict and a full queue',
    [401, 409, 429].map(answered),
    Array(3).fill('in doubt'),
  ],
  ['a lost answer, then a refusal', [LOST, answered(402)], ['in doubt', 'refused']],
  ['the same fault of the server twice', [answered(500), answered(500)], ['in doubt', 'refused']],
  ['two faults of the server', [answered(500), answered(501)], ['in doubt', 'in doubt']],
  ['a gateway that hears nothing, however often', Array(3).fill(answered(504)), Array(3).fill('in doubt')],
  ['an answer that nobody can read', [BROKEN], ['in doubt']],
  ['what was never sent', [UNSENT], ['refused']],
  ['what was sent once, and not again', [LOST, UNSENT], ['in doubt', 'in doubt']],
])('%s', async (_, failures, ends) => expect(await tryAll(failures)).toEqual(ends))

/*
 * Checks when `onlyOnce` repeats a change under its old idempotence key and when under a new one.
 * The fake server keeps each key once, so the length of `sent` is the number of changes made.
 */
import { AxiosError, type AxiosInstance } from 'axios'

import { onlyOnce } from './onlyOnce'

it('makes a change anew that a later one has undone meanwhile', async () => {
  const sent: string[] = []
  let isLost = false
  const api = {
    post: async (path: string, plan: string, { idempotenceKey }: { idempotenceKey: string }) => {
      // The server does nothing twice.
      if (!sent.includes(idempotenceKey)) sent.push(idempotenceKey)
      // Thrown after the key is kept: the change is done and only its answer is lost.
      if (isLost) throw new AxiosError('Network Error')
    },
  } as unknown as AxiosInstance
  const changePlan = onlyOnce(
    ({ id, plan }: { id: number; plan: string }) =>
      (context: { api: AxiosInstance }) =>
        context.api.post(`plans/${id}`, plan),
    undefined,
    ({ id }) => id,
  )

  isLost = true
  await expect(changePlan({ id: 1, plan: 'A' })({ api })).rejects.toThrow()
  isLost = false
  await changePlan({ id: 2, plan: 'B' })({ api })
  await changePlan({ id: 1, plan: 'A' })({ api })
  // Three calls, two keys: the change of id 2 undoes nothing of id 1, so plan A goes again under
  // its first key.
  expect(sent).toHaveLength(2)

  isLost = true
  await expect(changePlan({ id: 1, plan: 'B' })({ api })).rejects.toThrow()
  isLost = false
  await changePlan({ id: 1, plan: 'A' })({ api })
  await changePlan({ id: 1, plan: 'B' })({ api })
  // Three more: B, then A, then B under a new key, because A has replaced it.
  expect(sent).toHaveLength(5)

  isLost = true
  await expect(changePlan({ id: 1, plan: 'C' })({ api })).rejects.toThrow()
  await expect(changePlan({ id: 1, plan: 'D' })({ api })).rejects.toThrow()
  isLost = false
  await changePlan({ id: 1, plan: 'C' })({ api })
  // C needs a new key although D's answer was lost, since D may have been done.
  expect(sent).toHaveLength(8)
})

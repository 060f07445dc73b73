/*
 * Checks the store of payments in doubt through its exported methods. Both tests share the
 * module's one list, so the second `keep(4)` replaces the entry the first test left at that place.
 */
import { type PaymentInDoubt, paymentsInDoubt } from './paymentsInDoubt'

const MEMBER = 101
const call = { key: 'k1', path: 'pay', body: { address: 'Main Street 1' } }

const keep = (hostId: number, details: Partial<PaymentInDoubt> = {}) => {
  const place = { memberId: MEMBER, hostId, kind: 'purchase' as const }
  paymentsInDoubt.keep({ ...place, name: 'Yoga', sentAt: Date.now(), call, ...details })
  return place
}

// Host 2 is never asked about, host 3 starts on another day and host 4 has no start. Host 1 goes
// although its text has milliseconds, since the instants are compared.
it('forgets the payment for a place that was given back, and none that a bank may still take', () => {
  const places = [
    keep(1, { startsAt: '2026-03-05T12:00:00.000Z' }),
    keep(2, { startsAt: '2026-03-05T12:00:00.000Z' }),
    keep(3, { startsAt: '2026-03-06T12:00:00.000Z' }),
    keep(4),
  ]
  for (const hostId of [1, 3, 4]) {
    paymentsInDoubt.forgetBooking({ memberId: MEMBER, hostId }, '2026-03-05T12:00:00Z')
  }
  expect(places.filter(paymentsInDoubt.find).map(({ hostId }) => hostId)).toEqual([2, 3, 4])
})

it('leaves only the name after a day, and after the member has signed out', async () => {
  // 25 hours is past the 24 that a call is kept.
  const old = keep(4, { sentAt: Date.now() - 25 * 60 * 60_000 })
  const recent = keep(5)
  expect(paymentsInDoubt.find(old)).toMatchObject({ name: 'Yoga' })
  expect(paymentsInDoubt.find(old)?.call).toBeUndefined()
  expect(paymentsInDoubt.find(recent)?.call).toEqual(call)

  await paymentsInDoubt.removeCalls()
  expect(paymentsInDoubt.find(recent)).toMatchObject({ name: 'Yoga' })
  expect(paymentsInDoubt.find(recent)?.call).toBeUndefined()
})

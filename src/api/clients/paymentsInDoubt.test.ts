import { paymentsInDoubt } from './paymentsInDoubt'

const MEMBER = 101

it('forgets the payment for a place that was given back, and none that a bank may still take', () => {
  const startsAt = {
    'class/1': '2026-03-05T12:00:00.000Z',
    'class/2': '2026-03-06T12:00:00.000Z',
    'gift-card/50': undefined,
  }
  for (const [thing, start] of Object.entries(startsAt)) {
    paymentsInDoubt.keep({ memberId: MEMBER, thing, startsAt: start, sentAt: Date.now() })
  }

  paymentsInDoubt.forgetBooking(MEMBER, '2026-03-05T12:00:00Z')
  const kept = Object.keys(startsAt).filter(thing => paymentsInDoubt.find(MEMBER, thing))
  expect(kept).toEqual(['class/2', 'gift-card/50'])
})

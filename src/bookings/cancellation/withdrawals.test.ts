/*
 * Checks which rows `listWithdrawals` offers for different mixes of bookings and waitlist places.
 * Each case gives the entries and the expected rows, written as short texts of name, kind, id and
 * distinction.
 */
import type { CancellableMember } from './cancellableMember'
import { listWithdrawals } from './withdrawals'

const robin = { id: 1, firstName: 'Robin', lastName: 'Hale', pictureUrl: null }
/**
 * Differs from Robin by id, which is what the count per person goes by.
 */
const mila = { ...robin, id: 2, firstName: 'Mila' }

it.each<[string, CancellableMember[], string[]]>([
  [
    'one row for each person',
    [
      { member: robin, sessionBookingId: 5 },
      { member: mila, sessionBookingWaitlistId: 6 },
    ],
    ['Robin session-booking 5', 'Mila session-waitlist 6'],
  ],
  [
    'a booking before a waitlist place of the same person',
    [{ member: robin, sessionBookingId: 5, sessionBookingWaitlistId: 6 }],
    ['Robin session-booking 5 in-person', 'Robin session-waitlist 6 waitlist'],
  ],
  [
    'both halves of a hybrid class',
    [
      { member: robin, sessionBookingId: 5, isOnline: false },
      { member: robin, sessionBookingId: 7, isOnline: true },
    ],
    ['Robin session-booking 5 in-person', 'Robin session-booking 7 online'],
  ],
  [
    'an appointment that both go to',
    [
      { member: robin, appointmentReservationId: 8 },
      { member: mila, appointmentReservationId: 8 },
    ],
    ['Robin appointment 8', 'Mila appointment 8'],
  ],
])('offers %s', (_, entries, rows) => {
  const withdrawals = listWithdrawals(entries)

  // Two people can share an id: appointment 8 must give `1-appointment-8` and `2-appointment-8`.
  expect(new Set(withdrawals.map(({ key }) => key)).size).toBe(withdrawals.length)
  // `filter(Boolean)` drops a missing distinction, so a row that ends with the id also proves that
  // none was set.
  expect(
    withdrawals.map(({ member, kind, id, distinction }) =>
      [member.firstName, kind, id, distinction].filter(Boolean).join(' '),
    ),
  ).toEqual(rows)
})
